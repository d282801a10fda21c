import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { ALL_CAMPS, CAMP_MOUNTAINS, MOUNTAINS } from '#config/tables/climb';
import { type ECampType, type EClimbType, ERankType } from '#enums';
import type { ClimbInfo } from '#protocol/climb';
import { type Amount, amountsOf } from '#roles/rules/sums';

// What client and server both need to know about the mountains.

/** The highest layer that a player has cleared on a mountain; 0 for none. */
export type LayerOf = (type: EClimbType) => number;

const RANKS = [
  ERankType.CLIMB,
  ERankType.CLIMB_WARRIOR,
  ERankType.CLIMB_ZEN,
  ERankType.CLIMB_TAOISM,
  ERankType.CLIMB_CONFUCIANIST,
];

export const rankOfMountain = (type: EClimbType): ERankType => RANKS[MOUNTAINS.indexOf(type)];

const SUNDAY = 7;

/** Monday is 1. */
const weekdayOf = (time: number): number => new Date(time).getDay() || SUNDAY;

export const isOpenOn = (mountain: tpl.ClimbUnlockTpl, time: number): boolean =>
  elements(mountain, 'openTime').includes(weekdayOf(time));

/** A mountain that names no number of wins has no limit. */
export const winsLeft = (mountain: tpl.ClimbUnlockTpl, todayWin: number): number =>
  mountain.winLayer() > 0 ? mountain.winLayer() - todayWin : Infinity;

export const mountainsAt = (layer: number, layerOf: LayerOf): number =>
  MOUNTAINS.filter(type => layerOf(type) >= layer).length;

/** Of the camps' mountains, rounded down. */
export const averageLayer = (layerOf: LayerOf): number =>
  Math.floor(CAMP_MOUNTAINS.reduce((sum, type) => sum + layerOf(type), 0) / CAMP_MOUNTAINS.length);

/** The levels and talents that were taken on each mountain, and what the average layer brings by itself. */
export function masteriesInForce(
  { climbAttrTpl }: TableSet,
  infos: readonly Pick<ClimbInfo, 'climbAttrId' | 'talentIds'>[],
  average: number,
): tpl.ClimbAttrTpl[] {
  const taken = infos.flatMap(({ climbAttrId, talentIds }) => [climbAttrId, ...talentIds]).filter(id => id > 0);
  const rows = taken.map(id => climbAttrTpl.getTpl(id));
  if (average === 0) return rows;
  const [level] = climbAttrTpl.getLayerTpl(ALL_CAMPS, average);
  const talents = climbAttrTpl.getTalentTpl(ALL_CAMPS).filter(row => row.layer() <= average);
  return [...rows, ...(level ? [level] : []), ...talents];
}

/** A row is a level or a talent, and has the attributes of the one or the other. */
export const attributesOf = (row: tpl.ClimbAttrTpl): Amount[] =>
  amountsOf([...elements(row, 'layerAttr'), ...elements(row, 'talentAttr')]);

export const masteryBonus = (rows: readonly tpl.ClimbAttrTpl[], camp: ECampType): Amount[] =>
  rows.filter(row => elements(row, 'effectCamp').includes(camp)).flatMap(attributesOf);

export const sweepRules = ({ constantTpl }: TableSet) => ({
  free: constantTpl.getConstantValue('climb.sweep.free'),
  forSale: constantTpl.getConstantValue('climb.sweep.forSale'),
  /** In spirit stones. */
  price: constantTpl.getConstantValue('climb.sweep.price'),
});
