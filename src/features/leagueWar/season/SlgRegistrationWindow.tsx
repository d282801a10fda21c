import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, type Node, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { FullWindow, GlyphButton, HelpButton } from '#ui/kit/look';
import { TabListComp, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { art } from './art';
import { competitionInfo } from './info/SlgCompetitionInfo';
import { competitionPreview } from './preview/SlgCompetitionPreview';

/** The season of the league war: its matches, and its bracket. */
export class SlgRegistrationWindow extends UIBaseWindow {
  tabs!: TabListComp;
  rewardBtn!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.tabs.onSelectChangeEvent(key => this.onTab(key));
    this.listen(dal.leagueHegemony.eventRegisterSuccess, () => this.onTab(this.tabs.selectedKey));
  }

  onClick_BtnRewards(): void {
    WindowKit.instance.OpenWindow(EWindowType.SLG_REWARD_PREVIEW);
  }

  private onTab(key: string): void {
    this.rewardBtn.active = key === 'info';
    if (key === 'preview') dal.askOnce(() => dal.leagueHegemony.onApplyHegemonyContestPreviewReq());
  }
}

const pages = [
  { key: 'info', text: '#slg.season.info', contentPrefab: competitionInfo, ...tabOnDark },
  { key: 'preview', text: '#slg.season.preview', contentPrefab: competitionPreview, ...tabOnDark },
];

export default prefab(SlgRegistrationWindow, f => (
  <FullWindow
    title="#slg.season.title"
    background={art.hall()}
    corner={<HelpButton rule="leagueWar" />}
    padding={[space.small, 28, 16, 28]}
    gap={space.tight}
  >
    {/* Their feet stand below the screen's edge, whatever lies there. */}
    <Sprite picture={art.lateComers()} right={20} bottom={-90} />
    <Box name="ContentLayer" grow={1} />
    <TabListComp name="Tabs" bind={f.tabs} isShowContent={true} selectedKey="info" items={pages} />
    <GlyphButton
      name="BtnRewards"
      bindNode={f.rewardBtn}
      glyph="chest"
      text="#slg.season.rewards"
      floating={true}
      right={20}
      top={14}
    />
  </FullWindow>
));
