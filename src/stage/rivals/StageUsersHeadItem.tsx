import { Column, type Label, Nested, prefab } from '#engine';
import type { StageUserInfo } from '#protocol/experience';
import { ChoiceItem } from '#ui/kit/list';
import { narrowName, Text } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';

/** A player who stands at the stage. */
export class StageUsersHeadItem extends ChoiceItem<StageUserInfo> {
  head!: PlayerHead;
  nickName!: Label;

  override OnInitItem(users: readonly StageUserInfo[]): void {
    const user = users[this._index];
    this.head.updateView(user);
    this.nickName.text = user.name;
  }
}

export const stageUsersHeadItem = prefab(StageUsersHeadItem, f => (
  <Column width={118} height={134} align="center">
    <Nested of={playerHead} bind={f.head} />
    <Text bind={f.nickName} size="small" width={114} align="center" {...narrowName} />
  </Column>
));
