import { EAttributeType, EBuffType } from '#enums';
import { BattleConfig } from '../BattleConfig';
import type { BattleCreature } from '../BattleCreature';
import type { EBattleTeamType } from '../BattleInterface';

/**
 * Places are 0 to 5 on each side; a list of places in order of preference also breaks ties. None of these functions
 * keeps anything between calls.
 */
type Places = readonly number[];

export interface RankOptions {
  readonly excludeGrid?: number;
  readonly isMax?: boolean;
  readonly isPower?: boolean;
  readonly isHp?: boolean;
  readonly isHpMax?: boolean;
  readonly isHpPercent?: boolean;
  readonly isMp?: boolean;
  readonly attributeType?: EAttributeType;
}

/** The fighters that may be chosen, in the battle's order. A frozen one hides behind those of its side that are not. */
export function getLiveCreatureList(
  caster: BattleCreature,
  isSelf: boolean,
  isAll: boolean,
  isFallen = false,
): BattleCreature[] {
  const { creatures, log } = caster.logic;
  const found: BattleCreature[] = [];
  let isAnybodyFrozen = false;
  for (const fighter of creatures) {
    if (fighter.alive === isFallen || (!isAll && (fighter.teamType === caster.teamType) !== isSelf)) continue;
    found.push(fighter);
    isAnybodyFrozen ||= fighter.isFrozen;
  }
  if (isFallen || !isAnybodyFrozen) return found;
  return found.filter(fighter => {
    if (!fighter.isFrozen) return true;
    if (caster.logic.getTeamCreateAliveFrozenList(fighter.teamType).liveNotFrozenList.length > 0) return false;
    log.warn('不存在队友时，冰冻效果状态未及时消失', fighter.grid);
    return true;
  });
}

export const getRemainLiveList = (creatures: readonly BattleCreature[], side: EBattleTeamType): BattleCreature[] =>
  creatures.filter(fighter => fighter.alive && fighter.teamType === side);

export const getLiveTargetIdxList = (order: Places, live: Places): number[] =>
  order.filter(place => live.includes(place));

/** The fighters that stand on the places of `order`, in that order. */
export function getNormalLiveTargetRole(order: Places, fighters: readonly BattleCreature[]): BattleCreature[] {
  const found: BattleCreature[] = [];
  for (const place of order) for (const fighter of fighters) if (fighter.index === place) found.push(fighter);
  return found;
}

/** The occupied places of the first group that has any. */
export function getTargetRow(groups: readonly Places[], live: Places): number[] {
  for (const group of groups) {
    const places = getLiveTargetIdxList(group, live);
    if (places.length > 0) return places;
  }
  return [];
}

export const getTargetColumn = getTargetRow;

const around = (shape: readonly Places[]) => (places: Places, live: Places) =>
  places.length === 0 ? [] : getLiveTargetIdxList(shape[places[0]], live);

/** The first of `places` and its neighbours. */
export const getTargetTenWord = around(BattleConfig.Ten_AttackRoleRow);
export const getTargetXWord = around(BattleConfig.X_AttackRoleRow);
export const getTargetTopAndBottom = around(BattleConfig.TopAndBottom_AttackRoleRow);

export const getTargetBack = (place: number, live: Places): number[] =>
  place + 3 <= 5 && live.includes(place + 3) ? [place + 3] : [];

export const getTargetSymmetry = (place: number, fallback: Places, live: Places): Places =>
  live.includes(place) ? [place] : fallback;

/** The one opposite or else the strongest, then random others until there are `count`. */
export function getTargetSymmetryRandom(
  place: number,
  order: Places,
  fighters: readonly BattleCreature[],
  caster: BattleCreature,
  count: number,
): number[] {
  const strongest = { isMax: true, attributeType: EAttributeType.FORCE };
  const isOpposite = fighters.some(fighter => fighter.index === place);
  const first = isOpposite ? [place] : getTargetMaxOrMin(order, fighters, strongest).slice(0, 1);
  return count > 1 ? [...first, ...getTargetRandom(caster, fighters, count - 1, first)] : first;
}

export function getTargetRandom(
  caster: BattleCreature,
  fighters: readonly BattleCreature[],
  count: number,
  excluded: Places = [],
): number[] {
  const open = fighters.filter(fighter => !excluded.includes(fighter.index));
  return selectNum2NumTargets(caster, open, count).map(fighter => fighter.index);
}

export const selectNum2NumTargets = (caster: BattleCreature, list: readonly BattleCreature[], count: number) =>
  caster.logic.random.getRandomArrayElements(list, Math.min(count, list.length));

function rankKey({ property }: BattleCreature, options: RankOptions): number {
  if (options.isPower) return property.power;
  if (options.isHp) return property.hp;
  if (options.isHpMax) return property.maxHp;
  if (options.isHpPercent) return (property.hp * 100) / property.maxHp;
  if (options.isMp) return property.mp;
  return options.attributeType === undefined ? 0 : property.getRealAttrValue(options.attributeType);
}

/** All places, sorted by the number of their fighters that `options` names: lowest first, unless `isMax`. */
export function getTargetMaxOrMin(order: Places, fighters: readonly BattleCreature[], options: RankOptions): number[] {
  const sign = options.isMax ? -1 : 1;
  return getNormalLiveTargetRole(order, fighters)
    .filter(fighter => fighter.grid !== options.excludeGrid)
    .map(fighter => ({ place: fighter.index, key: rankKey(fighter, options) }))
    .sort((a, b) => sign * (a.key - b.key))
    .map(({ place }) => place);
}

const placesWhere = (order: Places, fighters: readonly BattleCreature[], test: (fighter: BattleCreature) => boolean) =>
  getNormalLiveTargetRole(order, fighters)
    .filter(test)
    .map(fighter => fighter.index);

export const getTargetHpLowerSelf = (caster: BattleCreature, order: Places, fighters: readonly BattleCreature[]) =>
  placesWhere(order, fighters, fighter => fighter.property.hp < caster.property.hp);

/** Those whose share of hit points equals (`mode` 0), exceeds (1) or is below (−1) a threshold in 1/10000. */
export function getTargetHpPercent(
  order: Places,
  fighters: readonly BattleCreature[],
  threshold: number,
  mode: -1 | 0 | 1,
): number[] {
  return placesWhere(order, fighters, ({ property }) => {
    const share = (10000 * property.hp) / property.maxHp;
    if (mode === 0) return share === threshold;
    return mode > 0 ? share > threshold : share < threshold;
  });
}

export const getTargetBuff = (order: Places, fighters: readonly BattleCreature[], buffIds: readonly number[]) =>
  placesWhere(order, fighters, fighter => fighter.hasBuffList(buffIds));

/** Whether some living fighter carries one of the buffs: on the own side (1), among the enemies (−1) or anywhere (0). */
export function checkCreatureHasBuffIdList(fighter: BattleCreature, buffIds: readonly number[], side: -1 | 0 | 1 = 0) {
  if (buffIds.length === 0) return false;
  return fighter.logic.creatures.some(other => {
    if (!other.alive || !other.hasBuffList(buffIds)) return false;
    return side === 0 || (other.teamType === fighter.teamType) === side > 0;
  });
}

/** The fighter that a taunt forces somebody to strike. */
export function getTaunter(caster: BattleCreature, fighters: readonly BattleCreature[]): BattleCreature | undefined {
  const taunt = caster.getBuffByType(EBuffType.TAUNT);
  return taunt && fighters.find(fighter => fighter === taunt.caster);
}
