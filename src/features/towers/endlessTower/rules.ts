import { numberGroups } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { goods } from '#core/text/rewards';
import {
  EEndlessTowerConditionType as Condition,
  EGeniusType,
  EHeadResType,
  EQualityType,
  EEndlessTowerLayerType as Kind,
  KnownItem,
  EEndlessTowerLayerSignType as Sign,
} from '#enums';

// What client and server must agree on.

export const LAYERS = 7;
export const SAVE_SLOTS = 3;
export const TICKET = goods(KnownItem.TOWER_TICKET);
/** The part of the pool that every draw has. */
export const BASE_POOL = '23_1';

/** The two pools. */
export enum EEndlessType {
  /** A round for each ticket. */
  RECRUIT = 0,
  /** A free round for each grade that has one. */
  TOWER = 1,
}

export enum EEndlessTowerSignLockState {
  LOCK,
  /** One of those from which the first is chosen freely. */
  SELECT,
  UNLOCK,
}

export type LayerLock =
  | { readonly state: EEndlessTowerSignLockState.SELECT | EEndlessTowerSignLockState.UNLOCK }
  | { readonly state: EEndlessTowerSignLockState.LOCK; readonly waitsFor: 'init' | 'boss' | readonly number[] };

type Layer = tpl.EndlessTowerTpl;

export const layersOf = ({ endlessTowerTpl }: TableSet, level: number): Layer[] =>
  Array.from({ length: LAYERS }, (_, index) => endlessTowerTpl.getEndlessTowerTpl(level, index + 1) ?? []).flat();

/** The entry comes first, then any layer, then only neighbours of won ones, and last the boss. */
export function lockOf(layer: Layer, grade: readonly Layer[], wonIds: readonly number[]): LayerLock {
  const { LOCK, SELECT, UNLOCK } = EEndlessTowerSignLockState;
  const isWon = (row: Layer) => wonIds.includes(row.id());
  if (isWon(layer) || layer.layerSign() === Sign.INIT) return { state: UNLOCK };
  const entries = grade.filter(row => row.layerSign() === Sign.INIT);
  const isEntered = entries.length > 0 && entries.every(isWon);
  const ordinary = grade.filter(row => row.layerSign() === Sign.NONE);
  if (layer.layerSign() === Sign.BOSS) {
    return isEntered && ordinary.every(isWon) ? { state: UNLOCK } : { state: LOCK, waitsFor: 'boss' };
  }
  if (!isEntered) return { state: LOCK, waitsFor: 'init' };
  const won = ordinary.filter(isWon).map(row => row.showLayer());
  if (won.length === 0) return { state: SELECT };
  const neighbours = [layer.showLayer() - 1, layer.showLayer() + 1].filter(place => place > 1 && place < LAYERS);
  return neighbours.some(place => won.includes(place)) ? { state: UNLOCK } : { state: LOCK, waitsFor: neighbours };
}

/** Whether a layer offers roles. Only on other layers may a player fight who is too weak. */
export const offersRoles = (layer: Layer): boolean => [Kind.RECRUIT, Kind.REWARD].includes(layer.layerType());

/** The player's own part of the tower power. */
export const ownPowerIn = ({ endlessTowerTpl }: TableSet, level: number, power: number): number =>
  Math.round(power / endlessTowerTpl.getEndlessTowerRate(level));

/** What a grade asks of one kind; 0 for nothing. */
export function conditionOf({ endlessTowerTpl }: TableSet, level: number, kind: Condition): number {
  const entries = numberGroups(endlessTowerTpl.getEndlessTowerCondition(level));
  return entries.findLast(([type]) => type === kind)?.[1] ?? 0;
}

export function unmetCondition(tables: TableSet, level: number, power: number, stage: number): Condition | undefined {
  if (power < conditionOf(tables, level, Condition.POWER)) return Condition.POWER;
  return stage < conditionOf(tables, level, Condition.STAGE) ? Condition.STAGE : undefined;
}

/** The endless pool's recruits, each with the rounds that must have been claimed before it. */
export const endlessRecruits = ({ constantTpl }: TableSet): { step: number; recruitId: number }[] =>
  constantTpl.getConstantPairs('endlesstower.infinite.recruit.id').map(([step, recruitId]) => ({ step, recruitId }));

/** The part of the pool that a recruit adds; nothing, and a warning, where its row names none. */
export function poolKeyOf({ recruitTpl }: TableSet, recruitId: number): string | undefined {
  const row = recruitTpl.getRecruitTpl(recruitId);
  const [pool, part] = [row.poolType(), row.genius3Num(1)];
  if (pool && part) return `${pool}_${part}`;
  console.warn(row.id() ? '找不到卡池数据' : '找不到招募ID', recruitId);
  return undefined;
}

interface Drawn {
  readonly type: EHeadResType;
  readonly itemId: number;
  readonly quality: EQualityType;
}

export function isHighQuality({ roleTpl }: TableSet, { type, itemId, quality }: Drawn): boolean {
  const genius = type === EHeadResType.ROLE ? roleTpl.getRoleTpl(itemId)?.genius() : undefined;
  return quality >= EQualityType.ZHUHUN || (genius ?? EGeniusType.NONE) >= EGeniusType.JIA;
}
