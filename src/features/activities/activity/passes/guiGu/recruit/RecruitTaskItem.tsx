import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import { LocaleDesc } from '#core/text/Locale';
import { Column, type Label, prefab, type Sprite } from '#engine';
import { WealType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Progress, Text } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import type { PassTask } from '../../tasks/order';

/** It has no button: the server pays it as it is reached. */
export class GuiGuFreelyRecruitTaskItems extends ListViewItem<PassTask> {
  ground!: Sprite;
  title!: Label;
  bar!: ProgressBarComp;
  rewards!: RewardRow;

  override OnInitItem(tasks: readonly PassTask[]): void {
    const { row, amount, status } = tasks[this._index];
    const hadDraw = status === WealType.HAS_ACQUIRE;
    this.ground.path = hadDraw ? piece.row.shade : piece.row.plain;
    this.title.text = `${LocaleDesc(row.desc())}(${amount}/${row.triggerValue()})`;
    this.bar.showShare(amount, row.triggerValue());
    this.rewards.show(elements(row, 'rewards'), { hadDraw });
  }
}

export const recruitTaskItem = prefab(GuiGuFreelyRecruitTaskItems, f => (
  <ListRow bindGround={f.ground} height={96}>
    <Column grow={1} gap={space.tight} align="start">
      <Text name="Title" bind={f.title} size="small" bold={true} wrap={false} />
      <Progress bind={f.bar} width={340} height={20} color="gold" />
    </Column>
    <Rewards bind={f.rewards} scale={0.6} />
  </ListRow>
));
