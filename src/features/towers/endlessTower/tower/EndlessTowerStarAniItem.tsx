import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { Box, Component, type Node, Particles, prefab, Sprite, tween } from '#engine';

const SECONDS = { grow: 0.4, fly: 1, fade: 0.3 };

/** A star that appears in the middle of its parent and flies to the badge. */
export class EndlessTowerStarAniItem extends Component {
  playAni(target: Node, onArrived: () => void): void {
    const { node } = this;
    const { x, y } = node.parent!.toLocal(target.toWorld({ x: 0, y: 0 }));
    node.scale = 0;
    tween(node)
      .to(SECONDS.grow, { scale: 3 }, 'backOut')
      .to(SECONDS.fly, { x, y, scale: 0.6 }, 'quadOut')
      .call(onArrived)
      .to(SECONDS.fade, { scale: 1.6, opacity: 0 })
      .call(() => node.destroy())
      .start();
  }
}

export const starAniItem = prefab(EndlessTowerStarAniItem, () => (
  <Box name="FlyingStar" width={0} height={0}>
    <Particles
      rate={40}
      life={[0.3, 0.6]}
      speed={[10, 50]}
      size={[6, 1]}
      color={color.goldLight}
      glow={true}
      auto={true}
    />
    <Sprite path={piece.mark.star} width={48} height={48} />
  </Box>
));
