import { equipmentId, Item, piecesOf } from '#content/ids';
import { goods } from '#core/text/rewards';
import { EQualityType, ERoleEquipType } from '#enums';
import { gainLevel } from '#server/features/gear/equip/hardening';
import { wear } from '#server/features/gear/equip/wearing';
import type { Player } from '#server/frame/Player';
import { armoury, type OwnedPiece, pushPieces } from '#server/owned/equipment';
import { ownedRoles, rowOfRole } from '#server/owned/roles';
import { gain } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';
import { riseOnce } from './roles';

/** The role that gets fine equipment. It sits on the bench, so that the team stays as strong as the stage expects. */
export const FAVOURITE = 1022;
/** The level at which a piece has two entries open. */
const HARDENED = 6;

/** Enough to try every tab of the forge. */
const MATERIALS = [
  goods(Item.HARDENING_STONE, 900),
  goods(Item.WASHING_SAND, 30),
  goods(Item.FINE_WASHING_SAND, 6),
  goods(Item.AWAKENING_STONE, 25),
  goods(Item.REFINED_IRON, 300),
  goods(Item.WEAPON_SOUL, 60),
  goods(piecesOf(FAVOURITE), 12),
];

/** Gives a piece that was hardened up to a level without a failed attempt. */
export function gainHardened(player: Player, itemId: number, level: number): OwnedPiece {
  gain(player, [goods(itemId)]);
  const piece = armoury(player).pieces.at(-1)!;
  while (piece.level < level) gainLevel(player, piece);
  pushPieces(player, [piece]);
  return piece;
}

/** One role has risen to its own weapon, and wears a piece for which the forge has all four tabs. */
export const equip: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  const role = ownedRoles(player).find(({ id }) => id === FAVOURITE)!;
  while (role.quality < EQualityType.YUANYING) riseOnce(player, role);
  const helmet = equipmentId(ERoleEquipType.HELMET, EQualityType.YUHUA, rowOfRole(player, role.id).outline());
  wear(player, role.instanceId, gainHardened(player, helmet, HARDENED).instanceId);
  gain(player, [...MATERIALS, goods(helmet)]);
};
