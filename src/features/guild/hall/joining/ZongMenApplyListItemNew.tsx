import { space } from '#art/theme';
import { Column, type Label, Nested, prefab, Row, Sprite } from '#engine';
import type { GuildMemberInfo } from '#protocol/guild';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import type { GuildSide } from '../GuildSide';
import { showUserStatus } from '../memberStatus';
import { Line } from '../parts';

/** A member on a guild's card. */
export class ZongMenApplyListItemNew extends ListViewItem<GuildMemberInfo, GuildSide> {
  head!: PlayerHead;
  playerName!: Label;
  serverName!: Label;
  post!: Sprite;
  pointsIcon!: ResourceSmallIcon;
  todayBoom!: Label;
  status!: Label;

  override OnInitItem(members: readonly GuildMemberInfo[], { terms }: GuildSide): void {
    const member = members[this._index];
    this.head.showWithCard(member);
    this.playerName.text = member.name;
    this.serverName.text = member.serverName;
    this.post.path = terms.postPicture.setValues(member.competence);
    this.pointsIcon.showView(terms.points);
    this.todayBoom.text = String(member.todayBoom);
    showUserStatus(this.status, member.logoutTime);
  }
}

export const cardMember = prefab(ZongMenApplyListItemNew, f => (
  <ListRow width={500} height={104} gap={space.small} padding={[0, 18, 4, 10]}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} scale={0.9} />
    <Column grow={1} gap={space.tight}>
      <Line bind={f.playerName} bold={true} />
      <Row gap={space.small}>
        <Sprite bind={f.post} height={30} />
        <Text bind={f.serverName} size="tiny" tone="faint" />
      </Row>
    </Column>
    <Column gap={space.tight} align="end">
      <Row gap={2}>
        <SmallIcon bind={f.pointsIcon} size={26} />
        <Text bind={f.todayBoom} size="small" />
      </Row>
      <Text bind={f.status} size="small" wrap={false} />
    </Column>
  </ListRow>
));
