import { space } from '#art/theme';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Column, type Label, Nested, type Node, prefab, Row, type Sprite } from '#engine';
import { EFormationType } from '#enums';
import type { DemonRankInfo } from '#protocol/demon';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Text } from '#ui/kit/look';
import { isSelf } from '#ui/people/isSelf';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { groundOfPlace } from '#ui/people/RankRow';
import { shownName } from '#ui/people/shownName';
import { showHeads } from '#ui/people/teamHeads';
import { ownTeam } from '../roleIcons';

/** A place in the race for damage: the cell of the list, or with `showOwn` the line below it. */
export class DemonBossMainItem extends ListViewItem<DemonRankInfo> {
  ground!: Sprite;
  mark!: PlaceMark;
  head!: PlayerHead;
  nameLabel!: Label;
  score!: Label;
  power!: PowerBadge;
  team!: Node;

  override OnInitItem(ranks: readonly DemonRankInfo[]): void {
    const { playerId, player, hurt } = ranks[this._index];
    this.showPlace(this._index + 1, hurt, isSelf(playerId));
    this.head.showWithCard(player);
    this.nameLabel.text = shownName(player);
    this.power.show(player?.power ?? 0);
  }

  /** With the line-up in place of the power. */
  showOwn(rank: number, score: number): void {
    const me = dal.session.playerInfo;
    this.showPlace(rank, score, true);
    this.head.showWithCard(me);
    this.nameLabel.text = me?.name ?? '';
    this.power.node.active = false;
    showHeads(this.team, ownTeam(dal.role.lineUps.getFormationRoleUidList(EFormationType.DEMON_BOSS)), { scale: 0.46 });
  }

  private showPlace(rank: number, score: number, isOwn: boolean): void {
    this.ground.path = groundOfPlace(rank, isOwn);
    this.mark.show(rank);
    this.score.text = FormatResValue(score);
  }
}

export const demonRankItem = prefab(DemonBossMainItem, f => (
  <ListRow bindGround={f.ground} height={108} gap={space.small} padding={[0, 22, 4, 14]}>
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={4}>
      <Row gap={space.tight}>
        <Text bind={f.nameLabel} bold={true} height={30} wrap={false} overflow="shrink" grow={1} />
        <Text text="#demonBoss.damage" size="tiny" tone="soft" />
        <Text name="Score" bind={f.score} tone="cinnabar" bold={true} wrap={false} />
      </Row>
      <Row>
        <Nested of={powerBadge} bind={f.power} />
        <Row bindNode={f.team} gap={space.tight} />
      </Row>
    </Column>
  </ListRow>
));
