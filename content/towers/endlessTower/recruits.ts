import { schoolRoles } from '#content/battle';
import type { RoleIdea } from '#content/battle/roles';
import type { Rows } from '#content/compiler/Feature';
import { firstId, Item } from '#content/ids';
import { EHeadResType, ERecruitType, EGeniusType as Genius } from '#enums';

/** The pool that the game draws from in the tower. Its first part is there from the start. */
const TowerPool = 23;

const ofGenius =
  (...grades: readonly Genius[]) =>
  ({ genius }: RoleIdea) =>
    grades.includes(genius);

interface Part {
  readonly isIn: (role: RoleIdea) => boolean;
  /** Of all its roles together, in 1/10000 of the whole pool once every part is open. */
  readonly chance: number;
  /** Tower level that opens it. */
  readonly level: number;
}

/** Who comes down the stairs when somebody knocks, the farther up the better. */
const parts: readonly Part[] = [
  { isIn: ofGenius(Genius.BING, Genius.YI), chance: 8600, level: 0 },
  { isIn: ({ genius, camp }) => genius === Genius.JIA && camp <= 2, chance: 600, level: 3 },
  { isIn: ({ genius, camp }) => genius === Genius.JIA && camp > 2, chance: 500, level: 8 },
  { isIn: ({ genius, camp }) => genius === Genius.CHAO_JIA && camp <= 2, chance: 140, level: 16 },
  { isIn: ({ genius, camp }) => genius === Genius.CHAO_JIA && camp > 2, chance: 120, level: 28 },
  { isIn: ofGenius(Genius.CHAO_CHAO_JIA), chance: 40, level: 45 },
];

function lotsOf({ isIn, chance }: Part, type: number): Rows<'recruitPool'> {
  const roles = schoolRoles.filter(isIn);
  return roles.map(({ id, genius }, k) => ({
    id: firstId.endlessTower + 10_000 * type + id,
    poolType: TowerPool,
    type,
    itemType: EHeadResType.ROLE,
    itemId: id,
    itemNum: 1,
    itemRate: Math.floor(chance / roles.length) + (k < chance % roles.length ? 1 : 0),
    point: genius ** 2,
  }));
}

const [first, ...later] = parts;

const chanceOf = (some: readonly Part[]) => some.reduce((sum, { chance }) => sum + chance, 0);

/** The first of them takes the chance of the parts that are still closed, so that the preview adds up. */
function upTo(count: number): Part[] {
  const [common, ...rarer] = later.slice(0, count);
  return [{ ...common, chance: chanceOf(later) - chanceOf(rarer) }, ...rarer];
}

/** A draw is from the first part and one other, so each later one holds those before it. */
export const recruitPool: Rows<'recruitPool'> = [
  ...lotsOf(first, 1),
  ...later.flatMap((_, i) => upTo(i + 1).flatMap(part => lotsOf(part, i + 2))),
];

/** The recruitment that a tower level opens, and the endless one with the same people. */
const towerRecruit = (i: number) => firstId.endlessTower + 10 + i;
const endlessRecruit = (i: number) => firstId.endlessTower + 20 + i;

export const recruit: Rows<'recruit'> = [towerRecruit, endlessRecruit].flatMap((idOf, kind) =>
  later.map((_, i) => ({
    id: idOf(i),
    type: kind === 0 ? ERecruitType.TOWER_LEVEL : ERecruitType.TOWER_BATCH,
    poolType: TowerPool,
    itemId: Item.TOWER_TICKET,
    itemNum: 1,
    genius3Num: [0, i + 2],
  })),
);

export const recruitAt: ReadonlyMap<number, number> = new Map(later.map(({ level }, i) => [level, towerRecruit(i)]));

/** Batches that a player has taken before each endless recruitment opens. */
export const endlessRecruits = later.map((_, i) => `${3 * i}_${endlessRecruit(i)}`).join('|');
