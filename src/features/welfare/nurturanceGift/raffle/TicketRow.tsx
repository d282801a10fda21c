import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, type Label, Nested, prefab } from '#engine';
import { TaskEnum, WealType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListRow, Text } from '#ui/kit/look';
import { type TaskButtons, taskButtons } from '#ui/tasks';
import { limitTaskOf } from '../limitTasks';

/** One of the day's two ways to a ticket of the raffle. */
export class TicketRow extends Component {
  ticket!: RewardRow;
  title!: Label;
  buttons!: TaskButtons;

  show(taskId: number, go?: () => void): void {
    const row = dal.tploader.limitTaskTpl.getTpl(taskId);
    const status = limitTaskOf(taskId)?.status ?? WealType.UNFINISHED;
    this.ticket.show(elements(row, 'rewards'), { hadDraw: status === WealType.HAS_ACQUIRE });
    this.title.text = Locale(row.name());
    this.buttons.show({ status, go, claim: () => dal.mission.RewardTaskReq(TaskEnum.LIMIT_TASK, [taskId]) });
  }
}

export const ticketRow = prefab(TicketRow, f => (
  <ListRow height={76} gap={space.small}>
    <Rewards bind={f.ticket} scale={0.46} />
    <Text bind={f.title} size="small" bold={true} grow={1} />
    <Nested of={taskButtons} bind={f.buttons} />
  </ListRow>
));
