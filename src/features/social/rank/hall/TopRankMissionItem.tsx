import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { emblemOfRank } from '#core/opening/rankHall';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, prefab, Sprite } from '#engine';
import { ERankType, ETopRankTaskType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallPrimaryButton, Text } from '#ui/kit/look';
import { ownPlaceIn, ownPlaceText } from '../box/boxes';
import { hallItemText } from '../rankTexts';
import { claim, iconStatusOf, isClaimable, isClaimed, listOfTask } from './tasks';

const isAboutPlace = (task: tpl.TopRankTaskTpl) => task.subType() === ETopRankTaskType.PLACE;

/** A place that is good enough now still has to hold until nine. */
function stateKeyOf(task: tpl.TopRankTaskTpl): string {
  if (isClaimed(task)) return 'rank.claimed';
  const place = isAboutPlace(task) ? ownPlaceIn(listOfTask(task)) : 0;
  return place > 0 && place <= task.target() ? 'rank.awaitsNine' : 'rank.unreached';
}

/** A task of the player's grade. */
export class TopRankMissionItem extends ListViewItem<tpl.TopRankTaskTpl> {
  sign!: Sprite;
  desc!: Label;
  standing!: Label;
  rewards!: RewardRow;
  claimBtn!: MeskButton;
  state!: Label;

  override OnInitItem(tasks: readonly tpl.TopRankTaskTpl[]): void {
    const task = tasks[this._index];
    const type = isAboutPlace(task) ? listOfTask(task) : ERankType.POWER;
    const standing = isAboutPlace(task) ? ownPlaceText(type) : hallItemText(type, dal.user.power.userPower);
    this.sign.path = emblemOfRank(isAboutPlace(task) ? type : ERankType.NONE);
    this.desc.text = LocaleDesc(task.desc());
    this.standing.text = LocaleFormat('rank.now', standing);
    this.rewards.show(elements(task, 'rewards'), iconStatusOf(task));
    this.claimBtn.node.active = isClaimable(task);
    this.claimBtn.button.onClick = () => claim(task);
    this.state.node.active = !isClaimable(task);
    this.state.text = Locale(stateKeyOf(task));
  }
}

export const missionItem = prefab(TopRankMissionItem, f => (
  <ListRow gap={space.tight} padding={[0, 14, 4, 14]}>
    <Sprite bind={f.sign} width={60} height={60} />
    <Column grow={1} gap={2}>
      <Text bind={f.desc} size="small" bold={true} />
      <Text bind={f.standing} size="tiny" tone="soft" />
    </Column>
    <Rewards bind={f.rewards} scale={0.6} width={144} justify="end" />
    <SmallPrimaryButton name="LingQu" bind={f.claimBtn} text="#rank.claim" />
    <Text bind={f.state} size="small" tone="gold" width={128} align="center" />
  </ListRow>
));
