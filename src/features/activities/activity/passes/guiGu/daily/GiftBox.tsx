import { goldBeams } from '#art/goldBeams';
import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { Box, Button, Component, type Label, type Node, prefab, Sprite, tween } from '#engine';
import { Badge, CostRow, Text } from '#ui/kit/look';
import { art } from '../art';

export type BoxState = 'LOCK' | 'OPEN' | 'RECEIVED';

const DARK = 0x535353;
const SECONDS_A_TURN = 14;

/** How large a box is while it is shut, and once it is taken. */
const SCALES = { day: [1, 0.7], final: [1.5, 1] };

/** A box on the trail: that of a day, or the final one, which is larger and never dark. */
export class GiftBox extends Component {
  button!: Button;
  glow!: Node;
  picture!: Sprite;
  lockNode!: Node;
  dot!: Node;
  receivedNode!: Node;
  caption!: Label;

  show(state: BoxState, caption: string, kind: keyof typeof SCALES): void {
    const isTaken = state === 'RECEIVED';
    const isDay = kind === 'day';
    this.picture.picture = isTaken ? art.openBox() : art.shutBox();
    this.picture.node.scale = SCALES[kind][Number(isTaken)];
    this.picture.tint = isDay && state !== 'OPEN' ? DARK : color.white;
    this.glow.scale = SCALES[kind][0];
    this.glow.active = state === 'OPEN';
    this.dot.active = state === 'OPEN';
    this.lockNode.active = isDay && state === 'LOCK';
    this.receivedNode.active = isTaken;
    this.caption.text = caption;
  }

  protected override start(): void {
    tween(this.glow).by(SECONDS_A_TURN, { angle: 360 }).repeat().start();
  }
}

export const giftBox = prefab(GiftBox, f => (
  <Box width={130} height={130} add={<Button bind={f.button} />}>
    <Sprite bindNode={f.glow} picture={goldBeams()} width={190} height={190} />
    <Sprite bind={f.picture} width={100} height={100} />
    <Sprite name="Locked" bindNode={f.lockNode} path={piece.mark.lock_gold} width={36} />
    <Sprite name="Received" bindNode={f.receivedNode} path={piece.mark.check} width={44} />
    <Badge name="Ready" bindNode={f.dot} right={8} top={12} />
    <CostRow height={30} padding={[0, 16, 2, 16]} centerX={0} bottom={-18}>
      <Text name="Caption" bind={f.caption} size="small" tone="light" bold={true} wrap={false} />
    </CostRow>
  </Box>
));
