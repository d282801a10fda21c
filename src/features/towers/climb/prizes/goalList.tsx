import type { Ref } from '#engine';
import { WealType } from '#enums';
import { ListView } from '#ui/kit/list';
import { Popup } from '#ui/kit/look';
import type { TaskEntry } from '#ui/tasks';
import { goalRow } from '../../shared/goals';

/** Those that are claimed go to the end. */
export function showGoals(list: ListView<TaskEntry>, goals: readonly TaskEntry[]): void {
  const isClaimed = ({ status }: TaskEntry) => Number(status === WealType.HAS_ACQUIRE);
  list.InitWithNum(
    goals.length,
    goals.toSorted((a, b) => isClaimed(a) - isClaimed(b)),
  );
}

export const GoalList = ({ title, bind }: { title: string; bind: Ref<ListView<TaskEntry>> }) => (
  <Popup title={title} width={616} height={860}>
    <ListView bind={bind} m_CellGameObject={goalRow} m_Spacing={4} grow={1} />
  </Popup>
);
