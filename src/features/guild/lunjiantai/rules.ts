import type { TableSet } from '#config/TableSet';
import { parseRewardItemList, type RewardItem } from '#core/text/rewards';

// What client and server agree on.

export enum ELjtState {
  CLOSED = 0,
  ENROLMENT = 1,
  BATTLE = 2,
  ENDED = 3,
}

export const EnrollType = { ENROL: 1, BATTLEFIELD: 2 } as const;
export const AwardType = { RESULT: 1, PROGRESS: 2 } as const;
/** Whose fights a list of records holds. */
export const RecordsOf = { ALL: 1, SELF: 2 } as const;
/** `mark` of the result's rows. */
export const ResultMark = { WON: '1', LOST: '2' } as const;

/** Of each side. */
export const POSITIONS = 30;
export const ATTACKS_FOR_PRIZE = 6;

export const activityNeeded = ({ constantTpl }: TableSet): number => constantTpl.getConstantValue('guild.ljt.active');

/** A score below all rows is the first grade. */
export const gradeOf = ({ lunjiantaiDwTpl }: TableSet, points: number): number =>
  lunjiantaiDwTpl
    .getTplList()
    .findLast(row => row.needScore() <= points)
    ?.id() ?? 1;

export const attacksAllowed = (tables: TableSet, points: number): number =>
  tables.lunjiantaiDwTpl.getTplByStage(gradeOf(tables, points))?.attrNum() ?? 0;

export const worthOf = ({ lunjiantaiWzTpl }: TableSet, pos: number) => lunjiantaiWzTpl.getTpl(pos + 1);

export const progressPrize = ({ constantTpl }: TableSet): RewardItem[] =>
  parseRewardItemList(constantTpl.getConstantValueStr('guild.ljt.award'));
