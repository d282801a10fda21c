import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Button, Column, Component, type Label, prefab, type Sprite } from '#engine';
import { EWindowType, TaskEnum } from '#enums';
import { type ItemIcon, iconOf } from '#ui/items/icon';
import { PrizeSlot } from '#ui/items/PrizeChoice';
import { ListRow, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { EARNED_SELECTION, SelectStatus } from './selections';

/** The earned one waits to be claimed. */
export const isPrizeDue = (id: number): boolean =>
  id === EARNED_SELECTION &&
  dal.monthTask.getSelectInfo(id)?.status === SelectStatus.OPEN &&
  dal.mission.getIsFinish(TaskEnum.MONTH);

/** An option of a selection, or nothing where none is chosen. */
export const optionOf = (id: number, index: number | undefined) =>
  index === undefined ? null : dal.tploader.monthTaskSelectRewardTpl.getTpl(id)?.selects(index);

function stateKeyOf(id: number): string {
  const info = dal.monthTask.getSelectInfo(id);
  if (info?.status === SelectStatus.RECEIVED) return 'base_hadDraw';
  if (info?.status === SelectStatus.TO_BUY) return 'task.month.forSale';
  if (isPrizeDue(id)) return 'task.month.due';
  return info?.index ? 'task.month.chosen' : 'task.month.choose';
}

/** One of the month's rewards of choice, as it is saved. A tap opens its options. */
export class MonthPrize extends Component {
  button!: Button;
  icon!: ItemIcon;
  title!: Label;
  state!: Label;
  ground!: Sprite;

  updateView(id: number): void {
    const { monthTask } = dal;
    const option = optionOf(id, monthTask.getConfirmIndex(id));
    const hadDraw = monthTask.getSelectInfo(id)?.status === SelectStatus.RECEIVED;
    this.node.name = `Prize${id}`;
    this.ground.path = isPrizeDue(id) ? piece.row.selected : piece.row.plain;
    this.icon.node.active = !!option;
    if (option) this.icon.updateView(iconOf(option, { iconStatus: { hadDraw, canDraw: isPrizeDue(id) } }));
    this.title.text = Locale(`task.month.prize${id}`);
    this.state.text = Locale(stateKeyOf(id));
    this.button.onClick = () => WindowKit.instance.OpenWindow(EWindowType.MISSION_MONTH_SELECT, id);
  }
}

export const monthPrize = prefab(MonthPrize, f => (
  <ListRow bindGround={f.ground} width={288} grow={1} height={132} gap={space.small} add={<Button bind={f.button} />}>
    <PrizeSlot bind={f.icon} />
    <Column grow={1} gap={space.tight}>
      <Title bind={f.title} size="heading" />
      <Text bind={f.state} size="small" tone="cinnabar" />
    </Column>
  </ListRow>
));
