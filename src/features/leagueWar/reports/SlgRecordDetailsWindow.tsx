/*
 * Shows a list of fights, one row each, with a player on either side and the building, time and
 * replay button between them. The window reads `battleDetailList` once, as it loads, and sends no
 * request itself, so the reports model has to hold the fights before it is opened. Each cell finds
 * its fight by its index and hands each half to a `ReportSide`. The replay button leads out of the
 * reports and into the battle model with the fight's record id.
 */
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { formatTimestampToHMS } from '#core/time/formatDate';
import { Box, Column, Component, type Label, Nested, prefab, Sprite } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, oneLine, Popup, SmallButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { POPUP_HEIGHT, POPUP_WIDTH, ROW_WIDTH } from '../hud/look';
import type { SlgRecordDetailData } from '../match/SlgRecordDetailData';

/** Fights between computer-run armies leave no record. */
function replay(recordId: string): void {
  // Both an empty id and '0' mean that there is nothing to replay. The return comes before any
  // window is closed, so the player gets the message and stays in the list.
  if (recordId === '' || recordId === '0') {
    Alert.show(Locale('slg.no.record'));
    return;
  }
  WindowKit.instance.CloseWindow(EWindowType.SLG_RECORD_DETAIL);
  WindowKit.instance.CloseWindow(EWindowType.SLG_RECORD_LIST);
  dal.battle.replayBattleRecord(EFightType.SLG, recordId);
}

class ReportSide extends Component {
  role!: Label;
  head!: PlayerHead;
  result!: Sprite;
  nameLabel!: Label;

  /**
   * Role and outcome are told apart: an attacker who lost gets the cinnabar attack label together
   * with the defeat picture. Every part is written on each call, so nothing stays from a fight
   * shown before.
   */
  show(player: SlgRecordDetailData['playerInfoL'], isAttacker: boolean, hasWon: boolean): void {
    this.role.text = Locale(isAttacker ? 'slg.queue.attack' : 'slg.queue.defence');
    this.role.color = isAttacker ? color.cinnabar : color.jadeDeep;
    this.head.showWithCard(player);
    this.result.path = hasWon ? PathConfig.Img_Win : PathConfig.Img_Defeat;
    this.nameLabel.text = player?.name ?? '';
  }
}

const reportSide = prefab(ReportSide, f => (
  <Column width={150} gap={0} align="center">
    <Text bind={f.role} size="tiny" bold={true} />
    <Box width={96} height={96}>
      <Nested of={playerHead} name="BtnHead" bind={f.head} />
      <Sprite name="Result" bind={f.result} width={48} height={48} left={-24} top={-10} />
    </Box>
    <Text bind={f.nameLabel} size="small" bold={true} width={150} height={26} align="center" {...oneLine} />
  </Column>
));

class SlgRecordDetailsListCell extends ListViewItem<SlgRecordDetailData> {
  left!: ReportSide;
  right!: ReportSide;
  building!: Label;
  time!: Label;
  replayBtn!: MeskButton;

  override OnInitItem(rows: readonly SlgRecordDetailData[]): void {
    const row = rows[this._index];
    this.left.show(row.playerInfoL, row.attackL, row.winL);
    this.right.show(row.playerInfoR, row.attackR, row.winR);
    // A map point without a building leaves empty brackets, `[]`, and the rest of the row is still
    // filled.
    this.building.text = `[${dal.league.buildings.allBuildingDatas.get(row.mapPoint)?.buildingName ?? ''}]`;
    this.time.text = formatTimestampToHMS(row.endTime);
    // The handler is replaced and not added to, so a cell that is filled again replays the fight
    // it now shows.
    this.replayBtn.button.onClick = () => replay(row.recordId);
  }
}

const detailCell = prefab(SlgRecordDetailsListCell, f => (
  <ListRow width={ROW_WIDTH} height={176} gap={space.tight} padding={[0, 16, 4, 16]}>
    <Nested of={reportSide} name="Left" bind={f.left} />
    <Column grow={1} gap={space.tight} align="center">
      <Text bind={f.building} tone="gold" bold={true} width={160} align="center" {...oneLine} />
      <Text bind={f.time} size="tiny" tone="soft" />
      <SmallButton name="BtnReplay" bind={f.replayBtn} text="#slg.record.replay" />
    </Column>
    <Nested of={reportSide} name="Right" bind={f.right} />
  </ListRow>
));

/** The fights of one player, who stands on the left; the newest first. */
export class SlgRecordDetailsWindow extends UIBaseWindow {
  list!: ListView<SlgRecordDetailData>;

  protected override onLoad(): void {
    super.onLoad();
    const rows = dal.league.reports.battleDetailList;
    // Count and array belong together: a cell reads `rows[this._index]` unchecked, so a count
    // above the array's length would give it no row.
    this.list.InitWithNum(rows.length, rows);
  }
}

export default prefab(SlgRecordDetailsWindow, f => (
  <Popup title="#slg.record.title" width={POPUP_WIDTH} height={POPUP_HEIGHT}>
    <ListView bind={f.list} m_CellGameObject={detailCell} m_Spacing={6} grow={1} />
  </Popup>
));
