import { BattleConfig } from '#battle/sim/BattleConfig';
import { EFightRoleType } from '#battle/sim/wireEnums';
import { dal } from '#core/dal';
import type { FightHurtInfo } from '#protocol/fight';

/** Damage dealt, damage taken, healing done. */
export type Measure = 'attack' | 'blood' | 'cure';

export interface Sides<T> {
  readonly own: readonly T[];
  readonly enemy: readonly T[];
}

/** The player's side is the own one, also in a record in which the player was attacked. */
export const sidesOf = <T extends { readonly posindex: number }>(entries: readonly T[]): Sides<T> => ({
  own: entries.filter(({ posindex }) => dal.battle.isSelfGrid(posindex)),
  enemy: entries.filter(({ posindex }) => !dal.battle.isSelfGrid(posindex)),
});

export const isFighter = ({ posindex }: FightHurtInfo): boolean => BattleConfig.isRoleGrid(posindex);

export const totalOf = (side: readonly FightHurtInfo[], measure: Measure): number =>
  side.reduce((sum, entry) => sum + entry[measure], 0);

/** In percent. */
export function shareOf(entry: FightHurtInfo, side: readonly FightHurtInfo[], measure: Measure): number {
  const total = totalOf(side, measure);
  return total > 0 ? (100 * entry[measure]) / total : 0;
}

/** An npc is listed under its own id, and shows a role. */
export const roleIdOf = ({ typeid, roleId }: Pick<FightHurtInfo, 'typeid' | 'roleId'>): number =>
  typeid === EFightRoleType.NPC ? dal.tploader.npcInstance.getTpl(roleId).roleId() : roleId;

/** The fighters of a side, the most valuable first: by damage, then life, healing and damage taken. */
export const byMerit = (side: readonly FightHurtInfo[]): FightHurtInfo[] =>
  side
    .filter(isFighter)
    .sort((a, b) => b.attack - a.attack || Number(b.alive) - Number(a.alive) || b.cure - a.cure || b.blood - a.blood);

/** In the arenas only damage counts; of equals, the first. */
export const hardestHitter = (side: readonly FightHurtInfo[]): FightHurtInfo | undefined =>
  side.toSorted((a, b) => b.attack - a.attack)[0];
