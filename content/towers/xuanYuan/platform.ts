import { schoolRoles } from '#content/battle';
import type { Npc } from '#content/bosses/foes';
import type { Row, Rows } from '#content/compiler/Feature';
import { Item, stageId } from '#content/ids';
import { attributesAt } from '#content/roles/growth';
import { powerOf } from '#content/stage/enemies';
import { levelAt, qualityAt } from '#content/stage/pace';
import { goods, resource, series, type Thing } from '#content/write';
import { ECampType as Camp, EGeniusType as Genius, EOutlineType as Outline, EHeadResType as Res } from '#enums';

/** Parts of the campaign; who has come farther finds stronger people on the platform. */
const parts: readonly (readonly [from: number, to: number])[] = [
  [1, stageId(5, 5)],
  [stageId(5, 6), stageId(7, 5)],
  [stageId(7, 6), stageId(9, 5)],
  [stageId(9, 6), 999],
];
const FirstDepth = 26;
const DepthPerPart = 20;

const Chapters = 3;
const Difficulties = 2;
/** The number of the second difficulty in the tables. */
const Hard = 3;
/** Who waits on a cell: the lower and the upper half of a chapter, and its end. */
const Posts = 3;

interface Post {
  readonly part: number;
  readonly chapter: number;
  readonly difficulty: number;
  /** From 1. */
  readonly post: number;
}

const posts: readonly Post[] = parts.flatMap((_, part) =>
  series(1, Chapters, chapter =>
    series(1, Difficulties, difficulty => series(1, Posts, post => ({ part, chapter, difficulty, post }))).flat(),
  ).flat(),
);

const depthOf = ({ part, chapter, difficulty, post }: Post) =>
  FirstDepth + DepthPerPart * part + 6 * (chapter - 1) + 4 * (difficulty - 1) + 2 * (post - 1);

/** Enemies keep their hit points from fight to fight as the player's roles do, so each is weaker than on the road. */
const Share = 0.6;

const trades = [Outline.ATTACK, Outline.DEFENSE, Outline.CURE, Outline.CONTROL, Outline.FEATHER];
const typical = (outline: Outline) => schoolRoles.find(role => role.outline === outline && role.genius === Genius.JIA)!;

const attributeAt = (outline: Outline, depth: number): Npc['attribute'] & {} =>
  attributesAt(typical(outline), levelAt(depth), qualityAt(depth)).map(({ id, value }) => ({
    id,
    value: Math.round(value * Share),
  }));

const depths = [...new Set(posts.map(depthOf))].sort((a, b) => a - b);

export const xuanyuanNpcData: Rows<'xuanyuanNpcData'> = depths.flatMap((depth, i) =>
  trades.map(outline => ({
    id: 10 * (i + 1) + outline,
    outline,
    level: levelAt(depth),
    quality: qualityAt(depth),
    spellLevel: 1,
    attribute: attributeAt(outline, depth),
  })),
);

const Fighters = 6;
const teamPower = (depth: number) =>
  Math.round(
    (powerOf(trades.map(outline => ({ id: 0, attribute: attributeAt(outline, depth) }))) / trades.length) * Fighters,
  );

/** Great names keep the ends of chapters. */
const keepers = schoolRoles.filter(({ genius }) => genius >= Genius.CHAO_JIA);

const prizes = ({ part, chapter, difficulty, post }: Post): Thing[] => [
  resource(Res.XYT_COIN, (10 + 5 * part) * chapter * difficulty * post),
  goods(Item.SKY_BOOK_INK, part + post),
  ...(post === Posts ? [goods(Item.XUANYUAN_POTION)] : []),
];

export const xuanyuanNpc: Rows<'xuanyuanNpc'> = posts.map((post, i): Row<'xuanyuanNpc'> => {
  const keeper = keepers[i % keepers.length].id;
  return {
    id: 1000 * (post.part + 1) + 100 * post.chapter + 10 * post.difficulty + post.post,
    // Whose figure stands on the cell.
    type: keeper,
    roleId: keeper,
    rewards: prizes(post),
    level: levelAt(depthOf(post)),
    power: teamPower(depthOf(post)),
  };
});

export const xuanyuanChapter: Rows<'xuanyuanChapter'> = parts.flatMap(([minStage, maxStage], part) =>
  series(1, Chapters, chapter =>
    series(1, Difficulties, difficulty => ({
      id: 100 * (part + 1) + 10 * chapter + difficulty,
      minStage,
      maxStage,
      chapter,
      difficulty: difficulty === Difficulties ? Hard : difficulty,
      extraRewards: [
        resource(Res.XYT_COIN, 50 * (part + 1) * chapter * difficulty),
        resource(Res.LING_SHI, 20 * chapter * difficulty),
        goods(Item.SKY_BOOK_INK, 3 * chapter * difficulty),
      ],
    })),
  ).flat(),
);

/** Line-ups: a school by itself, or people who met on the way up. The boss stands in the middle of the front. */
const BossPlace = 2;
const schools = [Camp.WARRIOR, Camp.ZEN, Camp.TAOISM, Camp.CONFUCIANIST];

function lineUp(people: typeof schoolRoles, from: number): number[] {
  const turned = people.map((_, i) => people[(i + from) % people.length]);
  const isTough = ({ outline }: (typeof people)[number]) => outline === Outline.DEFENSE || outline === Outline.ATTACK;
  const front = turned.filter(isTough).slice(0, 3);
  const back = turned.filter(role => !front.includes(role)).slice(0, 3);
  return [...front, ...back].map(({ id }) => id);
}

const companies = [
  ...schools.flatMap(camp =>
    [0, 3, 6].map(from =>
      lineUp(
        schoolRoles.filter(role => role.camp === camp),
        from,
      ),
    ),
  ),
  ...series(0, 11, i =>
    lineUp(
      schoolRoles.filter((_, k) => k % 4 === i % 4),
      2 * i,
    ),
  ),
];

/** The keeper takes the boss's place in a company, and changes places with that one if already among them. */
function ledBy(keeper: number, company: readonly number[]): number[] {
  const formerBoss = company[BossPlace - 1];
  return company.map(id => (id === keeper ? formerBoss : id)).with(BossPlace - 1, keeper);
}

const retinues = keepers.map(({ id }, i) => ledBy(id, companies[i % companies.length]));

/** The second team is fought on cells with two of them. */
export const xuanyuanNpcArray: Rows<'xuanyuanNpcArray'> = [...companies, ...retinues].map((npcs, i) => ({
  id: i + 1,
  bossIndex: BossPlace,
  npcs,
  npcs2: companies[(i + 5) % companies.length],
}));
