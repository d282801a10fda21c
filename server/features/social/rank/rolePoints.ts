import { ECampType, ERankType } from '#enums';
import type { Player } from '#server/frame/Player';
import { ownedRoles, rowOfRole } from '#server/owned/roles';
import { madeUpScores } from '#server/ranks/madeUpScores';
import { RankList } from '#server/ranks/RankList';

const POINTS_PER_QUALITY = 10;

/** The last list counts all camps. */
const campOfList = new Map<ERankType, ECampType | undefined>([
  [ERankType.FAIRY_ROLES, ECampType.FAIRY],
  [ERankType.EMPEROR_ROLES, ECampType.EMPEROR],
  [ERankType.WARRIOR_ROLES, ECampType.WARRIOR],
  [ERankType.ZEN_ROLES, ECampType.ZEN],
  [ERankType.TAOISM_ROLES, ECampType.TAOISM],
  [ERankType.CONFUCIANIST_ROLES, ECampType.CONFUCIANIST],
  [ERankType.ROLES, undefined],
]);

/** Each different role counts once, at its best quality. */
function pointsOf(player: Player, type: ERankType): number {
  const camp = campOfList.get(type);
  const best = new Map<number, number>();
  for (const { id, quality } of ownedRoles(player)) best.set(id, Math.max(quality, best.get(id) ?? 0));
  const counted = [...best].filter(([id]) => camp === undefined || rowOfRole(player, id).camp() === camp);
  return POINTS_PER_QUALITY * counted.reduce((sum, [, quality]) => sum + quality, 0);
}

export const roleLists = [...campOfList.keys()].map(
  type => new RankList(type, { madeUpScores: madeUpScores(player => pointsOf(player, type)) }),
);

export function feedRolePoints(player: Player): void {
  for (const list of roleLists) {
    const points = pointsOf(player, list.type);
    if (points > 0) list.feed(player, player.id, points);
    else if (list.fedValue(player, player.id)) list.remove(player, player.id);
  }
}
