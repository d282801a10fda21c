import { roleIdeas, schoolRoles } from '#content/battle';
import type { RoleIdea } from '#content/battle/roles';
import type { Row, Rows } from '#content/compiler/Feature';
import { firstId } from '#content/ids';
import { ECampType as Camp, EHeadResType, EGeniusType as Genius } from '#enums';

export const Pool = { NORMAL: 1, FRIEND: 2 } as const;

/** Each camp draws from a pool of its own. */
export const campPool = (camp: Camp): number => camp + 2;

export const camps = [Camp.WARRIOR, Camp.ZEN, Camp.TAOISM, Camp.CONFUCIANIST] as const;

/**
 * Chances of a pool in 1/10000, by the aptitude of the roles. Nothing else decides a draw, and the player is shown the
 * same numbers.
 */
type Odds = Partial<Record<Genius, number>>;

const normal: Odds = {
  [Genius.BING]: 4400,
  [Genius.YI]: 3800,
  [Genius.JIA]: 1400,
  [Genius.CHAO_JIA]: 340,
  [Genius.CHAO_CHAO_JIA]: 60,
};
const friend: Odds = { [Genius.BING]: 7000, [Genius.YI]: 2800, [Genius.JIA]: 200 };
const ofCamp: Odds = { [Genius.YI]: 6400, [Genius.JIA]: 2700, [Genius.CHAO_JIA]: 700, [Genius.CHAO_CHAO_JIA]: 200 };
/** In the hall's fifth place: once for the schools, and once for fairies and emperors. */
const ofHalfTheWorld: Odds = { [Genius.JIA]: 4350, [Genius.CHAO_JIA]: 500, [Genius.CHAO_CHAO_JIA]: 150 };

/** Normal draws before a role can be wished for. */
const wishes: Odds = { [Genius.CHAO_JIA]: 60, [Genius.CHAO_CHAO_JIA]: 150 };

/** Sub-pool of each row: its grade. The part that a sure draw takes lies above this one. */
export const SurePart = Genius.JIA;

/** Shares a grade's chance among its roles; the first ones take what cannot be divided. */
function rowsOf(poolType: number, odds: Odds, isIn: (role: RoleIdea) => boolean): Row<'recruitPool'>[] {
  return Object.entries(odds).flatMap(([grade, chance]) => {
    const genius: Genius = Number(grade);
    const roles = roleIdeas.filter(role => role.genius === genius && isIn(role));
    return roles.map(({ id }, i) => ({
      id: firstId.recruit + 10_000 * poolType + id,
      poolType,
      type: genius,
      itemType: EHeadResType.ROLE,
      itemId: id,
      itemNum: 1,
      itemRate: Math.floor(chance / roles.length) + (i < chance % roles.length ? 1 : 0),
      wishOpenCount: poolType === Pool.NORMAL ? (wishes[genius] ?? 0) : 0,
      point: genius,
      isHot: genius >= Genius.CHAO_JIA ? i + 1 : 0,
    }));
  });
}

const isOfSchool = (role: RoleIdea) => schoolRoles.includes(role);

export const recruitPool: Rows<'recruitPool'> = [
  ...rowsOf(Pool.NORMAL, normal, isOfSchool),
  ...rowsOf(Pool.FRIEND, friend, isOfSchool),
  ...camps.flatMap(camp => rowsOf(campPool(camp), ofCamp, role => role.camp === camp)),
  ...rowsOf(campPool(Camp.FAIRY), ofHalfTheWorld, role => !isOfSchool(role)),
  ...rowsOf(campPool(Camp.FAIRY), ofHalfTheWorld, isOfSchool),
];
