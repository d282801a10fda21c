import { piece } from '#art/pieces';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, Nested, type Node, prefab, Sprite } from '#engine';
import { art, TABLET } from './art';
import { type BossStars, bossStars } from './BossStars';
import { isWithinReach, shownUnitOf } from './boss';

/** By boss id, from 1. */
const CLOSED_TINTS = [0xc261ff, 0x31c9fa, 0x66c366, 0xffe521, 0xffaa41, 0xff5a5e];
const OPENED_TINTS = [0xd188ff, 0x47d2ff, 0x71e671, 0xffea4c, 0xffbf71, 0xff8989];

/** One boss in the strip. */
export class KunLunBossIcon extends Component {
  button!: Button;
  tablet!: Sprite;
  head!: Sprite;
  stars!: BossStars;
  selection!: Node;
  lock!: Node;

  updateView(boss: tpl.KunLunTpl, isSelected: boolean): void {
    const isOpen = isWithinReach(boss);
    const isOpened = isOpen || dal.kunLun.kunLunInfo?.bossId === boss.bossId();
    const tints = isOpened || isSelected ? OPENED_TINTS : CLOSED_TINTS;
    this.tablet.picture = art.tablet(isOpened ? 'opened' : 'closed');
    this.tablet.tint = tints[(boss.bossId() - 1) % tints.length];
    this.head.path = PathConfig.Img_Head.setValues(shownUnitOf(boss).role?.image() ?? 0);
    this.head.node.grayscale = !isOpened;
    this.stars.show(boss.star(), isOpen);
    this.lock.active = !isOpen;
    this.selection.active = isSelected;
  }
}

export const kunLunBossIcon = prefab(KunLunBossIcon, f => (
  <Box width={TABLET} height={TABLET} add={<Button bind={f.button} />}>
    <Sprite bind={f.tablet} width={TABLET} height={TABLET} />
    <Sprite bind={f.head} width={60} height={60} />
    <Sprite name="Selected" bindNode={f.selection} path={piece.mark.select} width={TABLET} height={TABLET} />
    <Sprite name="Lock" bindNode={f.lock} path={piece.mark.lock_gold} width={24} right={8} top={6} />
    <Nested of={bossStars} bind={f.stars} y={-38} />
  </Box>
));
