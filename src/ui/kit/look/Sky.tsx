import { piece } from '#art/pieces';
import { Component, Fill, Sprite } from '#engine';

/** Carries its node over its parent from left to right, again and again. */
export class Drift extends Component {
  /** Seconds for one crossing. */
  seconds = 60;
  /** The share of the way that lies behind it. */
  share = 0;

  override get isOrnament(): boolean {
    return true;
  }

  protected override update(seconds: number): void {
    const { node } = this;
    this.share = (this.share + seconds / this.seconds) % 1;
    node.x = (this.share - 0.5) * (node.parent!.width + node.width * node.scaleX);
  }
}

/** Clouds and cranes that cross the sky of a landscape. */
export const Sky = () => (
  <Fill name="Sky">
    <Sprite path={piece.sky.cloud} top={150} opacity={200} add={<Drift seconds={95} share={0.2} />} />
    <Sprite path={piece.sky.cranes} top={400} scale={0.8} add={<Drift seconds={34} share={0.3} />} />
    <Sprite path={piece.sky.cloud} top={300} scale={1.4} opacity={220} add={<Drift seconds={70} share={0.75} />} />
  </Fill>
);
