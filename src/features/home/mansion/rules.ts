import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { HOME_SKILL } from '#config/tables/HomeSkillTpl';
import { type RewardItem, sumRewards, thingOf } from '#core/text/rewards';
import { SECOND } from '#core/time/units';
import { EHomeSkillType, HomeAchevementType } from '#enums';
import type { HomeAchievementState, HomeBuildState } from '#protocol/home';
import { amountsOf, type Sums, sumOf } from '#roles/rules/sums';

// What screens, red points and the local server agree on.

/** The index of the main building, and the one that collects from all trees. */
export const MAIN_BUILDING = 0;
export const ALL_TREES = -1;
/** The level of a plot or an art that is not open yet. */
export const LOCKED = -1;
/** The speed of a tree that grows one unit a second. */
export const SPEED_UNIT = 100;
/** A unit in parts so small that a tree's speed tells how many grow in a millisecond. */
export const PARTS = SPEED_UNIT * SECOND;

export const HIGHEST_MULTIPLE = 3;
/** From this VIP level on a spin can be multiplied. */
export const MULTIPLE_VIP = 5;
/** How many of the four marks can be picked in a normal plunder. */
export const NORMAL_PICKS = 2;

type Tree = Pick<HomeBuildState, 'buildId' | 'lv'>;
type PricedRow = tpl.HomeBuildLevelTpl | tpl.HomeMainBuildLevelTpl | tpl.HomeSkillLevelTpl;

/** What it takes to leave a level for the next. */
export const costOf = (row: PricedRow | null): RewardItem[] =>
  Array.from({ length: row?.costLength() ?? 0 }, (_, index) => thingOf(row!.cost(index)!));

export const treeRow = ({ homeBuild }: TableSet, { buildId, lv }: Tree, ahead = 0) =>
  homeBuild.getBuildLevelTpl(buildId, lv + ahead);

export const treeCap = ({ homeBuild }: TableSet, mainLevel: number): number =>
  homeBuild.getMainBuildLevelTpl(mainLevel)?.subBuildMaxLevel() ?? 0;

/** Costs apart. */
export const canRaiseTree = (tables: TableSet, tree: Tree, mainLevel: number): boolean =>
  tree.lv > LOCKED && tree.lv < treeCap(tables, mainLevel) && treeRow(tables, tree, 1) !== null;

/** The main level that opens a plot; 0 for none. */
export const mainLevelOpening = ({ homeBuild }: TableSet, index: number): number =>
  homeBuild
    .getMainBuildLevelList()
    .find(row => elements(row, 'unlockBuildIndex').includes(index))
    ?.level() ?? 0;

export function achievementProgress(
  row: tpl.HomeAchievementTpl,
  totals: Pick<HomeAchievementState, 'buildProgress' | 'raffleCost'>,
): number {
  if (row.type() === HomeAchevementType.BUILDPROGRESS) return totals.buildProgress;
  return row.type() === HomeAchevementType.LOTTERY ? totals.raffleCost : 0;
}

/** The player's level of an art, or `LOCKED`. */
export type ArtLevels = (skillId: number) => number;

export const mainArts = ({ homeSkillTpl }: TableSet): tpl.HomeSkillTpl[] =>
  homeSkillTpl.getSkillList().filter(row => row.skillType() === EHomeSkillType.MAIN_SKILL);

/** A level row's `kind_skill_level`, whatever its kind. */
function meetsArtCondition(condition: string | null, levelOf: ArtLevels): boolean {
  if (!condition) return true;
  const [, skillId, level] = numbersOf(condition, '_');
  return levelOf(skillId) >= level;
}

/** A main art waits for another art, or for a condition of functions, which `meets` tests. */
export function isArtOpen(row: tpl.HomeSkillTpl, levelOf: ArtLevels, meets: (condition: string) => boolean): boolean {
  const condition = row.openConditions() ?? '';
  return condition.startsWith(`${HOME_SKILL}_`) ? meetsArtCondition(condition, levelOf) : meets(condition);
}

/** Costs apart. `ahead` asks about a later step. */
export function canRaiseArt({ homeSkillTpl }: TableSet, skillId: number, levelOf: ArtLevels, ahead = 0): boolean {
  if (levelOf(skillId) === LOCKED) return false;
  const level = levelOf(skillId) + ahead;
  const row = homeSkillTpl.getSkillLevelTpl(skillId, level);
  const hasNext = homeSkillTpl.getSkillLevelTpl(skillId, level + 1) !== null;
  return row !== null && hasNext && meetsArtCondition(row.conditions(), levelOf);
}

/** The cost of raising an art by several levels, beginning at `from`. */
export const artCost = ({ homeSkillTpl }: TableSet, skillId: number, from: number, steps: number): RewardItem[] =>
  sumRewards(
    Array.from({ length: steps }, (_, step) => costOf(homeSkillTpl.getSkillLevelTpl(skillId, from + step))).flat(),
  );

export const artAttributes = ({ homeSkillTpl }: TableSet, skillId: number, level: number): Sums =>
  sumOf(amountsOf(elements(homeSkillTpl.getSkillLevelTpl(skillId, level), 'attribute')));
