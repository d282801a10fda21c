import { space } from '#art/theme';
import { type Children, Column, type Fields, type Label, Nested, type NodeProps, Row, Sprite } from '#engine';
import type { FriendPlayer } from '#protocol/friend';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { sexPicture } from '#ui/main/profile/sex';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';

/** What the cells of all friend lists share: who it is. */
export abstract class PlayerItem<Param = unknown> extends ListViewItem<FriendPlayer, Param> {
  head!: PlayerHead;
  sexIcon!: Sprite;
  nameLabel!: Label;
  serverLabel!: Label;
  power!: PowerBadge;

  override OnInitItem(players: readonly FriendPlayer[], param: Param): void {
    const player = players[this._index];
    this.head.showWithCard(player);
    this.sexIcon.path = sexPicture(player.sex);
    this.nameLabel.text = player.name;
    this.serverLabel.text = player.serverName;
    this.power.show(player.power);
    this.showActions(player, param);
  }

  protected abstract showActions(player: FriendPlayer, param: Param): void;
}

interface PlayerLineProps extends NodeProps {
  f: Pick<Fields<PlayerItem>, 'head' | 'sexIcon' | 'nameLabel' | 'serverLabel' | 'power'>;
  /** A third line below the power. */
  more?: Children;
}

/** The children stand at its right end. */
export const PlayerLine = ({ f, more, children, ...props }: PlayerLineProps) => (
  <ListRow gap={space.small} padding={[0, 18, 4, 16]} {...props}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={4}>
      <Row gap={space.tight}>
        <Sprite bind={f.sexIcon} width={26} height={26} />
        <Text bind={f.nameLabel} bold={true} grow={1} height={30} wrap={false} overflow="shrink" />
      </Row>
      <Row gap={space.tight}>
        <Nested of={powerBadge} bind={f.power} />
        <Text bind={f.serverLabel} size="tiny" tone="faint" grow={1} height={24} wrap={false} overflow="shrink" />
      </Row>
      {more}
    </Column>
    {children}
  </ListRow>
);
