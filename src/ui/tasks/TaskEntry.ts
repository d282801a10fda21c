import { elements } from '#config/elements';
import type { TextId, tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import type { WealType } from '#enums';
import type { TaskInfo } from '#protocol/mission';
import type { Thing } from '../items/icon';

/** What a task's row shows and does, whatever table and message the task comes from. */
export interface TaskEntry {
  /** What is asked. */
  readonly title: string;
  /** Shown in its place: the same with marks and pictures. */
  readonly richTitle?: string;
  /** A few words before it. */
  readonly name?: string;
  readonly amount: number;
  readonly target: number;
  readonly status: WealType;
  readonly rewards: readonly Thing[];
  claim(): void;
  /** Where "go" leads: an id of "reswayInfo", or a call. Without it the row says that the task is not done. */
  readonly go?: number | (() => void);
  /** In place of "not open yet". */
  readonly lockedText?: string;
  /** A few small words after the title. */
  readonly note?: string;
  /** The whole row fades. */
  readonly isDimmed?: boolean;
  readonly redPointKey?: string;
}

interface TaskColumns extends Pick<tpl.MissionTpl, 'rewards' | 'rewardsLength'> {
  name(): TextId | string | null;
  desc(): TextId | string | null;
  jumpPath?(): number | string | null;
}

/** The text of a column, which holds the number of a text: in some tables as a string. */
const textOf = (text: TextId | string | null): string =>
  typeof text === 'string' ? text && Locale(text) : LocaleDesc(text);

/** For a record of `dal.mission` and its row. */
export const taskEntryOf = ({ id, type, amount, target, status }: TaskInfo, row: TaskColumns): TaskEntry => ({
  title: textOf(row.desc()),
  name: textOf(row.name()),
  amount,
  target,
  status,
  rewards: elements(row, 'rewards'),
  claim: () => dal.mission.RewardTaskReq(type, [id]),
  go: Number(row.jumpPath?.()) || undefined,
});
