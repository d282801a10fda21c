import type { TableSet } from '#config/TableSet';
import { DAY } from '#core/time/units';
import { EGeniusType } from '#enums';
import { gradeOfRole, normalRoles } from './draws';

/** The grade that each tier offers: the normal one, then the senior one. */
const GRADES = [EGeniusType.CHAO_JIA, EGeniusType.CHAO_CHAO_JIA];

export interface Blessing {
  readonly blessingValue: number;
  readonly blessingRoleId: readonly number[];
  readonly blessingRoleNum: number;
  readonly blessingSeniorRoleNum: number;
}

export interface BlessingTier {
  readonly need: number;
  /** 0 while none is chosen. */
  readonly roleId: number;
  readonly isReceived: boolean;
  /** Reached, and not received yet. */
  readonly isReady: boolean;
}

export function blessingTiers({ constantTpl }: TableSet, blessing: Blessing): BlessingTier[] {
  const received = [blessing.blessingRoleNum, blessing.blessingSeniorRoleNum];
  const needs = constantTpl.getConstantValueList('recruit.blessing.rewards.num', '_').slice(0, GRADES.length);
  return needs.map((need, tier) => {
    const isReceived = received[tier] > 0;
    const roleId = blessing.blessingRoleId.at(tier) ?? 0;
    return { need, roleId, isReceived, isReady: !isReceived && blessing.blessingValue >= need };
  });
}

export const blessingRoles = (tables: TableSet, tier: number): number[] =>
  normalRoles(tables).filter(id => gradeOfRole(tables, id) === GRADES[tier]);

/** `realmAge` is in milliseconds, `total` in normal cards. */
export const isBlessingOpen = ({ constantTpl }: TableSet, realmAge: number, total: number): boolean =>
  realmAge > constantTpl.getConstantValue('recruit.blessing.open.day') * DAY &&
  total >= constantTpl.getConstantValue('recruit.blessing.open.num');
