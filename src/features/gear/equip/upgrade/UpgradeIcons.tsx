import { piece as picture } from '#art/pieces';
import { Box, Component, Nested, type Node, prefab, Sprite, tween } from '#engine';
import { RoleEquipInfo } from '#roles/records';
import { playOnce } from '#ui/kit/effect';
import { FUSION } from '../../shared/effects';
import { type LargePiece, largePiece } from '../views/LargePiece';

const APART = 122;
const SCALE = 0.66;
/** The middle of the two, from their feet. */
const MIDDLE = 74;
/** Seconds until the two have met, and from then until the light is gone. */
const MEET = 0.5;
const FUSE = 1.2;
/** Seconds after their meeting at which the new piece shows in the light. */
const REVEAL = 0.8;

/** A piece beside what it will become; at the last step it stands alone. */
export class UpgradeIcons extends Component {
  current!: LargePiece;
  arrow!: Node;
  next!: LargePiece;
  upgradeSpine!: Node;

  updateView(piece: RoleEquipInfo): void {
    const nextId = piece.getNextUpgradeInfo()?.id();
    this.current.updateView(piece);
    this.current.node.x = nextId ? -APART : 0;
    this.arrow.opacity = nextId ? 255 : 0;
    this.next.node.active = nextId !== undefined;
    this.next.node.x = APART;
    if (!nextId) return;
    const preview = Object.assign(new RoleEquipInfo(piece), { id: nextId });
    this.next.updateView(preview, { isUpgradePreview: true });
  }

  /** The two melt into the upgraded piece. */
  merge(upgraded: RoleEquipInfo, onRevealed: () => void, onDone: () => void): void {
    for (const { node } of [this.current, this.next]) tween(node).to(MEET, { x: 0 }).start();
    tween(this.arrow)
      .to(MEET, { opacity: 0 })
      .call(() => playOnce(this.upgradeSpine, FUSION, 'hecheng'))
      .delay(REVEAL)
      .call(() => this.next.updateView(upgraded))
      .call(onRevealed)
      .delay(FUSE - REVEAL)
      .call(onDone)
      .start();
  }
}

export const upgradeIcons = prefab(UpgradeIcons, f => (
  <Box>
    <Nested of={largePiece} name="Current" bind={f.current} scale={SCALE} />
    <Nested of={largePiece} name="Next" bind={f.next} scale={SCALE} />
    <Sprite bindNode={f.arrow} path={picture.mark.next} height={40} y={MIDDLE} />
    <Box bindNode={f.upgradeSpine} y={MIDDLE} active={false} />
  </Box>
));
