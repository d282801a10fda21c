import type { Ref } from '#engine';
import { ListView } from '#ui/kit/list';
import { Popup } from '#ui/kit/look';
import { claimedLast, type TaskEntry } from '#ui/tasks';
import { goalRow } from './goals';

export function showGoals(list: ListView<TaskEntry>, goals: readonly TaskEntry[]): void {
  list.InitWithNum(goals.length, goals.toSorted(claimedLast));
}

export const GoalList = ({ title, bind }: { title: string; bind: Ref<ListView<TaskEntry>> }) => (
  <Popup title={title} width={616} height={860}>
    <ListView bind={bind} m_CellGameObject={goalRow} m_Spacing={4} grow={1} />
  </Popup>
);
