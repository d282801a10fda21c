import type { Ref } from '#engine';
import { ListView } from '../kit/list';
import { Popup } from '../kit/look';
import { claimedLast } from './states';
import type { TaskEntry } from './TaskEntry';
import { taskRowOfWidth } from './TaskRow';

/** A task in a wide popup. */
export const goalRow = taskRowOfWidth(516);

/** The layout of a popup that lists achievements, boxes or tasks. */
export const GoalList = ({ title, bind }: { title: string; bind: Ref<ListView<TaskEntry>> }) => (
  <Popup title={title} width={616} height={860}>
    <ListView name="Tasks" bind={bind} m_CellGameObject={goalRow} m_Spacing={4} grow={1} />
  </Popup>
);

/** In their own order, the claimed ones last. */
export function showGoals(list: ListView<TaskEntry>, goals: readonly TaskEntry[]): void {
  list.InitWithNum(goals.length, goals.toSorted(claimedLast));
}
