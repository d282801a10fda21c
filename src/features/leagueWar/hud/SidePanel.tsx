import { Box, Component, type NodeProps, type Ref, stopTweens, tween, type Vec2 } from '#engine';

/** Seconds. */
export const SLIDE = 0.5;
const HOME: Vec2 = { x: 0, y: 0 };

/** What stands at an edge of the screen, and makes way for the move controls. */
export class SidePanel extends Component {
  /** Where it is out of sight. */
  away = HOME;

  slide(isAway: boolean): void {
    const { node } = this;
    stopTweens(node);
    node.active = true;
    tween(node)
      .to(SLIDE, isAway ? this.away : HOME, 'backInOut')
      .call(() => (node.active = !isAway))
      .start();
  }

  jumpHome(): void {
    stopTweens(this.node);
    this.node.active = true;
    this.node.position = HOME;
  }
}

/** A point that is held to the screen's edges. Its children are held to that point, and slide with it. */
export const Side = ({ away, bind, children, ...props }: NodeProps & { away: Vec2; bind: Ref<SidePanel> }) => (
  <Box width={0} height={0} {...props}>
    <Box width={0} height={0} add={<SidePanel bind={bind} away={away} />}>
      {children}
    </Box>
  </Box>
);
