import { Box, Button, Component, prefab } from '#engine';
import { SpineKit } from '#ui/kit/effect/SpineKit';

/** From the plainest to the finest. */
export type ChestKind = 'hui' | 'lan' | 'jin';

/** A chest to be tapped: shut, shaking while it can be claimed, or open. */
export class Chest extends Component {
  box!: SpineKit;

  show(kind: ChestKind, { isReached, isClaimed }: { isReached: boolean; isClaimed?: boolean }): void {
    const shut = isReached ? 'keling' : 'close';
    const animation = `${kind}-${isClaimed ? 'openjingtai' : shut}`;
    if (this.box.animation !== animation) this.box.animation = animation;
  }

  get isShaking(): boolean {
    return this.box.animation.endsWith('keling');
  }

  /** Until the next `show`. */
  swingOpen(kind: ChestKind): void {
    this.box.animation = `${kind}-open`;
  }
}

export const chest = prefab(Chest, f => (
  <Box width={76} height={76} add={<Button />}>
    <SpineKit bind={f.box} path="spine/ui/box_renwu" isLoop={true} scale={0.75} floating={true} />
  </Box>
));
