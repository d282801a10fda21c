import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, Row } from '#engine';
import { EWindowType, LeagueHegemonyStageStatusType as Status } from '#enums';
import type { LeagueStagePlayer } from '#protocol/leagueHegemonyStage';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ESoundType } from '#ui/kit/ESoundType';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, oneLine, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { WindowKit } from '#ui/kit/WindowKit';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { ROW_WIDTH } from '../../hud/look';
import { tileKey } from '../../map/cells/tiles';
import { leagueName } from '../../match/leagueName';
import { isOwnSide } from '../../match/ownSide';
import { CalculateStatus } from '../../match/SlgMapUitls';
import { cellOf } from '../../match/SlgMoveLineData';

function challenge(playerId: number): void {
  playSound(ESoundType.DIANJI);
  if (dal.league.selfBattleLeagueData?.selfArmyData === Status.BATTLE) {
    Alert.show(Locale('slg.battleing.notda'));
    return;
  }
  dal.league.onApplyLeagueHegemonyStageAttackOtherRequest(playerId);
  WindowKit.instance.CloseWindow(EWindowType.SLG_QUEUE_VIEW);
}

/** An army at a building. */
export class AttackQueueListCell extends ListViewItem<LeagueStagePlayer> {
  head!: PlayerHead;
  nickname!: Label;
  league!: Label;
  power!: PowerBadge;
  status!: Label;
  sameLeague!: Node;
  attackBtn!: MeskButton;

  override OnInitItem(entries: readonly LeagueStagePlayer[]): void {
    const { player, name, status, leagueId, currentPoint } = entries[this._index];
    const own = dal.league.selfBattleLeagueData;
    if (!player || !own) return;
    this.head.showWithCard(player);
    this.nickname.text = player.name;
    this.league.text = leagueName(player.serverId, name);
    this.power.show(player.power);
    this.status.text = Locale(CalculateStatus(status)?.title ?? '');
    this.sameLeague.active = isOwnSide(leagueId);
    this.attackBtn.node.active = !isOwnSide(leagueId) && status === Status.GARRISONING;
    this.attackBtn.grayscale = tileKey(cellOf(currentPoint)) !== tileKey(own.selfMapPoint);
    this.attackBtn.button.onClick = () => challenge(player.playerId);
  }
}

export const attackQueueListCell = prefab(AttackQueueListCell, f => (
  <ListRow width={ROW_WIDTH} gap={space.small} padding={[0, 16, 4, 12]}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={2}>
      <Text bind={f.nickname} bold={true} height={28} {...oneLine} />
      <Text bind={f.league} size="tiny" tone="soft" height={22} {...oneLine} />
      <Row>
        <Nested of={powerBadge} bind={f.power} />
      </Row>
    </Column>
    <Column width={128} gap={space.tight} align="center">
      <Text bind={f.status} size="small" tone="gold" />
      <Title bindNode={f.sameLeague} text="#slg.queue.fellow" size="heading" tone="jade" />
      <SmallPrimaryButton name="BtnBattle" bind={f.attackBtn} text="#slg.queue.challenge" grayscaleCanClick={true} />
    </Column>
  </ListRow>
));
