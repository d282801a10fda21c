import { color } from '#art/theme';
import { Box, Component, type Label, prefab, Sprite, tween, type Vec2 } from '#engine';
import { Title } from '#ui/kit/look';

const SHRINK_SECONDS = 0.1;
const FLYING_SCALE = 0.7;
const REST_SECONDS = 0.1;

export const signOf = (icon: string | null): string => `ui/functionOpen/icon_${icon ?? ''}`;

/** The sign and the name of a function that has opened. */
export class SystemFlyNode extends Component {
  icon!: Sprite;
  title!: Label;

  setIconData(icon: string | null, title: string): void {
    this.icon.path = signOf(icon);
    this.title.text = title;
  }

  /** Flies from its parent's middle to a place there, and is gone. */
  async fly(target: Vec2, seconds: number): Promise<void> {
    const { node } = this;
    node.position = { x: 0, y: 0 };
    await tween(node)
      .to(SHRINK_SECONDS, { scale: FLYING_SCALE })
      .to(seconds, { x: target.x, y: target.y }, 'sineInOut')
      .delay(REST_SECONDS)
      .start().finished;
    node.destroy();
  }
}

export const systemFlyNode = prefab(SystemFlyNode, f => (
  <Box width={170} height={164}>
    <Sprite bind={f.icon} width={116} height={116} y={18} />
    <Title
      bind={f.title}
      size="heading"
      tone="white"
      outlineColor={color.nightDeep}
      outlineWidth={5}
      width={168}
      height={38}
      y={-60}
      align="center"
      wrap={false}
      overflow="shrink"
    />
  </Box>
));
