import { EAttributeType } from '#enums';
import { BattleConfig } from './BattleConfig';
import type { BattleLog } from './BattleLog';
import type { BeginRecord, FighterRecord } from './BeginRecord';
import { attrTypeToIndex } from './battleAttributes';
import { EFightRoleType } from './wireEnums';

/** A wave that cannot be fought as it stands. */
export class BeginRecordError extends Error {
  override readonly name = 'BeginRecordError';

  constructor(readonly faults: readonly string[]) {
    super(`This wave cannot be fought: ${faults.join('; ')}`);
  }
}

const isPlace = (grid: number) =>
  BattleConfig.SelfRoleGridList.includes(grid) || BattleConfig.EmeryRoleGridList.includes(grid);
const isBesideField = (grid: number) => BattleConfig.isJoinSpellGrid(grid) || BattleConfig.isBuffSpellGrid(grid);

function faultsOf(record: FighterRecord, isExpected: (grid: number) => boolean): string[] {
  const { posindex, typeid } = record;
  const faults: string[] = [];
  if (!isExpected(posindex)) faults.push(`there is no place ${posindex} for it`);
  if (EFightRoleType[typeid] === undefined) faults.push(`fighter kind ${typeid} at place ${posindex} does not exist`);
  return faults;
}

/** Why a wave could only be half played. */
export function faultsOfBegin({ rolelist, otherRolelist }: BeginRecord): string[] {
  const faults = [
    ...rolelist.flatMap(record => faultsOf(record, isPlace)),
    ...otherRolelist.flatMap(record => faultsOf(record, isBesideField)),
  ];
  const blood = attrTypeToIndex(EAttributeType.BLOOD);
  const taken = new Set<number>();
  for (const { posindex, attr } of rolelist) {
    if (taken.has(posindex)) faults.push(`place ${posindex} is taken twice`);
    if (!(attr[blood] > 0)) faults.push(`the fighter at place ${posindex} has no hit points`);
    taken.add(posindex);
  }
  return faults;
}

/** Refuses a wave with faults, and names what can be played but is probably not meant. */
export function checkBeginRecord(begin: BeginRecord, log: BattleLog): void {
  const faults = faultsOfBegin(begin);
  if (faults.length > 0) throw new BeginRecordError(faults);

  for (const isSelf of [true, false])
    if (!begin.rolelist.some(({ posindex, maxhp }) => maxhp > 0 && BattleConfig.isSelfGrid(posindex) === isSelf))
      log.warn('没有可战斗的仙灵', isSelf ? '我方' : '敌方');
}
