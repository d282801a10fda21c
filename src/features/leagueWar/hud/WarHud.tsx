import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, Fill, type Label, Nested, type Node, prefab, Row, Sprite, type Timer } from '#engine';
import { ERankType, EWindowType } from '#enums';
import type { LeagueHegemonyStageBuildRefresh } from '#protocol/leagueHegemonyStage';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { Alert } from '#ui/kit/alert';
import { GlyphButton, HelpButton, SignButton, Text, TouchWall } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { Announcements } from '../announcements/Announcements';
import { modelStateView } from '../controls/ModelStateView';
import { type SlgSpeedView, slgSpeedView } from '../controls/SlgSpeedView';
import { type WarnAttack, warnAttack } from '../controls/WarnAttack';
import { openLineUp } from '../scene/openLineUp';
import { armyCall } from './ArmyCall';
import { Glass } from './look';
import { type MatchClock, matchClock } from './MatchClock';
import { type Minimap, minimap } from './Minimap';
import { scoreBoard } from './ScoreBoard';
import { Side, type SidePanel, SLIDE } from './SidePanel';
import { type StatusStrip, statusStrip } from './StatusStrip';

/** All that lies over the war's map. */
export class WarHud extends UIBasePanel {
  clock!: MatchClock;
  energy!: Label;
  minimap!: Minimap;
  statusStrip!: StatusStrip;
  warning!: WarnAttack;
  slgSpeedView!: SlgSpeedView;
  leftPanel!: SidePanel;
  rightPanel!: SidePanel;
  bottomPanel!: SidePanel;
  cornerPanel!: SidePanel;
  /** Takes all touches while the panels slide. */
  blockInputs!: Node;
  private _unblock: Timer | undefined;

  private get sidePanels(): readonly SidePanel[] {
    return [this.leftPanel, this.rightPanel, this.bottomPanel, this.cornerPanel];
  }

  protected override onLoad(): void {
    super.onLoad();
    const { league } = dal;
    this.listen(league.move.evtOnClickMapElements, this.makeWay);
    this.listen(league.evtOnDieFinished, this.dropControls);
    this.listen(league.reports.evtOnResponseBattleDetailList, this.onBuildingRefresh);
    this.listen(league.evtSlgSelfDataChange, this.showArmy);
    this.listen(league.evtOnMoveSelfStatu, this.showArmy);
    this.listen(league.evtModelStateCountBeginEvent, this.showArmy);
    this.listen(this.warning.evtChange, this.showArmy);
    this.showArmy();
  }

  onClick_BtnRank(): void {
    dal.rank.openRankInfoV2(ERankType.LEAGUE_WAR);
    dal.rank.openRankInfoV2(ERankType.LEAGUE_WAR_PLAYERS);
    WindowKit.instance.OpenWindow(EWindowType.SLG_RANK_LIST);
  }

  onClick_BtnBattleReport(): void {
    dal.league.reports.onApplyLeagueHegemonyStageBattleReportRequest();
    WindowKit.instance.OpenWindow(EWindowType.SLG_RECORD_LIST);
  }

  onClick_BtnFormation(): void {
    openLineUp();
  }

  onClick_BtnLocation(): void {
    dal.league.evtOnClickMapPosEvent.trigger();
  }

  private showArmy(): void {
    this.energy.text = `${dal.league.battlefield?.energy ?? 0}%`;
    this.statusStrip.node.active = this.clock.hasBegun;
    this.statusStrip.show(this.warning.isShown);
  }

  private makeWay(forControls: boolean): void {
    const isSliding = !forControls || !this.slgSpeedView.node.active;
    if (forControls) this.slgSpeedView.open();
    if (!isSliding) return;
    for (const panel of this.sidePanels) panel.slide(forControls);
    this.blockInputs.active = true;
    this._unblock?.stop();
    this._unblock = this.after(SLIDE, () => (this.blockInputs.active = false));
  }

  private dropControls(): void {
    for (const panel of this.sidePanels) panel.jumpHome();
    this.slgSpeedView.hide();
  }

  private onBuildingRefresh(refresh?: LeagueHegemonyStageBuildRefresh): void {
    if (!refresh?.isMove) return;
    Alert.show(Locale('slg.daoda.tips'));
    dal.league.move.hadAddSpeed = false;
  }
}

const EDGE = space.small;
/** Below the clock and the banner of captures. */
const PANELS_TOP = 138;

export const warHud = prefab(WarHud, f => (
  <Fill name="Hud" add={<SafeArea />}>
    <SignButton sign="back" name="BtnClose" left={18} top={8} />
    <HelpButton rule="leagueWar" left={108} top={16} />
    <Nested of={matchClock} bind={f.clock} centerX={0} top={8} />
    <Row name="Energy" right={EDGE} top={20} height={44} gap={6} padding={[0, 16, 0, 10]} add={<Glass round={22} />}>
      <Sprite picture={glyphPicture('peach', 'rose')} width={32} height={32} />
      <Text text="#slg.energy" size="small" tone="white" />
      <Text bind={f.energy} tone="light" bold={true} wrap={false} />
    </Row>
    <Side bind={f.leftPanel} left={EDGE} top={PANELS_TOP} away={{ x: -340, y: 0 }}>
      <Nested of={scoreBoard} />
    </Side>
    <Side bind={f.rightPanel} right={EDGE} top={PANELS_TOP} away={{ x: 300, y: 0 }}>
      <Nested of={minimap} bind={f.minimap} right={0} top={0} />
      <Column right={0} top={194} gap={26}>
        <GlyphButton name="BtnRank" glyph="trophy" text="#slg.hud.rank" />
        <GlyphButton name="BtnBattleReport" glyph="scroll" text="#slg.hud.report" />
      </Column>
    </Side>
    <Side bind={f.bottomPanel} centerX={0} bottom={20} away={{ x: 0, y: -290 }}>
      <Nested of={armyCall} left={-308} bottom={96} />
      <Nested of={statusStrip} bind={f.statusStrip} left={-312} bottom={0} />
    </Side>
    <Side bind={f.cornerPanel} right={EDGE} bottom={20} away={{ x: 0, y: -290 }}>
      <Column right={0} bottom={12} gap={26}>
        <GlyphButton name="BtnLocation" glyph="compass" text="#slg.hud.location" />
        <GlyphButton name="BtnFormation" glyph="banner" text="#slg.hud.formation" />
      </Column>
    </Side>
    <Nested of={warnAttack} bind={f.warning} left={EDGE} top={PANELS_TOP + 186} />
    <Nested of={slgSpeedView} bind={f.slgSpeedView} active={false} />
    <Announcements />
    <Nested of={modelStateView} centerX={0} centerY={120} />
    <Fill name="BlockInputs" bindNode={f.blockInputs} active={false} add={<TouchWall />} />
  </Fill>
));
