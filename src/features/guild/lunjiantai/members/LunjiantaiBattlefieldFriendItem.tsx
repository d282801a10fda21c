import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { Box, Column, type Label, Nested, type Node, prefab, Row, type Sprite } from '#engine';
import type { LjtPosInfo } from '#protocol/lunjiantai';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Title } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { groundOfPlace } from '#ui/people/RankRow';
import { showHeads } from '#ui/people/teamHeads';
import { nameOf } from '../shown';

/** A position of the own guild, with the line-up that defends it. */
export class LunjiantaiBattlefieldFriendItem extends ListViewItem<LjtPosInfo> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  nameLabel!: Label;
  power!: PowerBadge;
  teamNode!: Node;

  override OnInitItem(members: readonly LjtPosInfo[]): void {
    this.updateView(members[this._index], false);
  }

  updateView({ pos, info, roles }: LjtPosInfo, isSelf: boolean): void {
    this.ground.path = isSelf ? piece.row.own : groundOfPlace(pos + 1, false);
    this.mark.show(pos + 1);
    this.head.updateView(info ?? undefined);
    this.nameLabel.text = nameOf(info);
    this.power.show(info?.power ?? 0);
    showHeads(this.teamNode, roles, { scale: 0.55 });
  }
}

export const friendItem = prefab(LunjiantaiBattlefieldFriendItem, f => (
  <ListRow bindGround={f.ground} width={516} height={152} gap={space.small} padding={[0, 18, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Column grow={1} gap={4}>
      <Row gap={space.small}>
        <Box width={60} height={60}>
          <Nested of={playerHead} bind={f.head} scale={0.66} />
        </Box>
        <Title bind={f.nameLabel} size="body" grow={1} wrap={false} overflow="shrink" />
        <Nested of={powerBadge} bind={f.power} />
      </Row>
      <Row bindNode={f.teamNode} gap={space.tight} height={62} />
    </Column>
  </ListRow>
));
