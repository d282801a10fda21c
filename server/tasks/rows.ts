import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { remembered } from '#core/util/remembered';
import type { TaskEnum } from '#enums';
import type { Content } from '../frame/Content';
import type { Player } from '../frame/Player';
import { toThings } from '../owned/things';
import type { Task, TaskList } from './TaskList';

/** The columns that the tables of tasks share. */
type TaskColumns = Pick<
  tpl.MissionTpl,
  'id' | 'targetValue' | 'triggerType' | 'condition' | 'beforeId' | 'rewards' | 'rewardsLength'
>;

/** Rows never change, and every deed asks for all of them. */
const known = new WeakMap<TaskColumns, Task>();

/** What a row says of its task; a number in its `condition` narrows what is counted. */
export const taskOf = (row: TaskColumns): Task =>
  remembered(known, row, () => ({
    id: row.id(),
    target: row.targetValue(),
    rewards: toThings(elements(row, 'rewards')),
    trigger: row.triggerType(),
    about: Number(row.condition()) || undefined,
    beforeId: row.beforeId(),
  }));

interface MissionRules extends Pick<TaskList, 'functionId' | 'onClaim'> {
  /** What holds for each of its tasks now. */
  readonly each?: (player: Player) => Pick<Task, 'since' | 'round' | 'isClosed'>;
  /** The function with which a task opens. */
  readonly functionOf?: (content: Content, row: tpl.MissionTpl) => number;
}

/** The tasks of a kind whose rows stand in the table "mission". */
export const missionList = (kind: TaskEnum, { each, functionOf, ...rules }: MissionRules): TaskList => ({
  kind,
  ...rules,
  tasks(player) {
    const { content } = player.server;
    const rows = content.missionTpl.getMissionTplForType(kind).toReversed();
    const shared = each?.(player);
    return rows.map(row => ({ ...taskOf(row), functionId: functionOf?.(content, row), ...shared }));
  },
});
