/*
 * Lists the records the reports model holds, and leads from a row to the fights of its player. The
 * list is filled on load and again whenever the record list's event fires. The detail button sends
 * a request, and only its answer decides between the detail window and a message. The detail
 * window reads the same `battleDetailList` that is checked here, so request, answer and opening
 * must keep that order.
 */
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, type Sprite } from '#engine';
import { EWindowType } from '#enums';
import type { LeagueStageReportEntry } from '#protocol/leagueHegemonyStage';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ESoundType } from '#ui/kit/ESoundType';
import { ListView, ListViewItem } from '#ui/kit/list';
import { EmptyState, ListRow, oneLine, Popup, SmallButton, Text } from '#ui/kit/look';
import { openAfter } from '#ui/kit/nav/openAfter';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { isSelf } from '#ui/people/isSelf';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { POPUP_HEIGHT, POPUP_WIDTH, ROW_WIDTH } from '../hud/look';

function openFightsOf(playerId: number): void {
  const { league } = dal;
  playSound(ESoundType.DIANJI);
  // The length is looked at in the callback, not before the request, because the list is shared by
  // all rows and may still hold another player's fights until the answer is in. A trigger that
  // brings a value, such as `{ builds: null, isMove: false }`, fails `accept` and is not taken for
  // that answer.
  openAfter(
    () => league.reports.onApplyLeagueHegemonyStageReportDetailRequest(playerId),
    league.reports.evtOnResponseBattleDetailList,
    () =>
      league.reports.battleDetailList.length > 0
        ? WindowKit.instance.OpenWindow(EWindowType.SLG_RECORD_DETAIL)
        : Alert.show(Locale('slg.no_record_detail9')),
    {
      // Buildings report through the same event.
      accept: (refresh?) => refresh === undefined,
    },
  );
}

class SlgRecordsListCell extends ListViewItem<LeagueStageReportEntry> {
  ground!: Sprite;
  head!: PlayerHead;
  nameLabel!: Label;
  kills!: Label;
  buildings!: Label;
  detailBtn!: MeskButton;

  override OnInitItem(rows: readonly LeagueStageReportEntry[]): void {
    const { players: player, killCount, attackBuildCount } = rows[this._index];
    this.ground.path = isSelf(player?.playerId) ? piece.row.own : piece.row.plain;
    this.head.showWithCard(player);
    this.nameLabel.text = player?.name ?? '';
    this.kills.text = LocaleFormat('slg.kill.count', killCount);
    this.buildings.text = LocaleFormat('slg.build.count', attackBuildCount);
    // A row without a player still shows its counts, but its button does nothing, as there is no
    // id to ask with.
    this.detailBtn.button.onClick = () => player && openFightsOf(player.playerId);
  }
}

/**
 * `bindGround` gives the cell the picture behind the row, which `OnInitItem` needs to set the own
 * row apart.
 */
const recordCell = prefab(SlgRecordsListCell, f => (
  <ListRow bindGround={f.ground} width={ROW_WIDTH} gap={space.small} padding={[0, 16, 4, 12]}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Column grow={1} gap={2}>
      <Text bind={f.nameLabel} bold={true} height={30} {...oneLine} />
      <Text bind={f.kills} size="small" tone="cinnabar" />
      <Text bind={f.buildings} size="small" tone="jade" />
    </Column>
    <SmallButton name="BtnDetail" bind={f.detailBtn} text="#slg.record.detail" />
  </ListRow>
));

/** What each army of the own side has done in this match. */
export class SlgRecordsWindow extends UIBaseWindow {
  list!: ListView<LeagueStageReportEntry>;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.reports.evtOnResponseRecordList, this.refresh);
    // The first fill does not wait for the event: records already in the model show at once, and a
    // later answer replaces them.
    this.refresh();
  }

  /**
   * It takes the rows from the model and not from the event, so loading and later answers share
   * one path.
   */
  private refresh(): void {
    const rows = dal.league.reports.leagueRecordList;
    this.list.InitWithNum(rows.length, rows);
  }
}

export default prefab(SlgRecordsWindow, f => (
  <Popup title="#slg.hud.report" width={POPUP_WIDTH} height={POPUP_HEIGHT}>
    <ListView
      bind={f.list}
      m_CellGameObject={recordCell}
      m_Spacing={6}
      m_Empty={<EmptyState text="#slg.no_record_detail9" />}
      grow={1}
    />
  </Popup>
));
