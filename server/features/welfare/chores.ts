import type { tpl } from '#config/schema';
import { Trigger } from '#content/ids';
import { EHeadResType, SystemFunctionIdDefine, TaskEnum } from '#enums';
import type { Content } from '#server/frame/Content';
import { dayOf, weekOf } from '#server/frame/days';
import { countDeed } from '#server/rules/deeds';
import { missionList } from '#server/tasks/rows';
import type { TaskList } from '#server/tasks/TaskList';

interface Period {
  readonly since: string;
  readonly numberOf: (time: number) => number;
  readonly points: EHeadResType;
  /** What its boxes count. */
  readonly trigger: number;
}

const functionId = SystemFunctionIdDefine.MISSION;

/** What opens the place where a task is done: nobody is asked for it before. */
const functionOf = ({ resWayInfoTpl }: Content, row: tpl.MissionTpl) =>
  resWayInfoTpl.getResWayInfoTpl(Number(row.jumpPath())).functionId();

const chores = (kind: TaskEnum, { since, numberOf, points, trigger }: Period): TaskList =>
  missionList(kind, {
    functionId,
    functionOf,
    each: ({ server }) => ({ since, round: numberOf(server.now()) }),
    onClaim(player, { rewards }) {
      countDeed(player, trigger, rewards.find(({ type }) => type === points)?.number ?? 0);
    },
  });

export const dailyTasks = chores(TaskEnum.DAILY, {
  since: 'today',
  numberOf: dayOf,
  points: EHeadResType.DAILY_ACTIVE,
  trigger: Trigger.DAILY_POINTS,
});

export const weeklyTasks = chores(TaskEnum.WEEK, {
  since: 'week',
  numberOf: weekOf,
  points: EHeadResType.WEEKLY_ACTIVE,
  trigger: Trigger.WEEKLY_POINTS,
});

export const achievements = missionList(TaskEnum.ACHIEVE, { functionId });
