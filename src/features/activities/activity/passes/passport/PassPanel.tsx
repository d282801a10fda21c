import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Box, Column, Nested, prefab, whole } from '#engine';
import type { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListRow, SignButton, SmallPrimaryButton } from '#ui/kit/look';
import { TabListComp, tabOfWidth, tabOnDark } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';
import { ActivityPanel } from '../../frame';
import type { PassActivityInfo } from '../../records';
import { challengeTaskPanel, dailyTaskPanel } from '../tasks/panels';
import { type LevelBar, levelBar } from './LevelBar';
import type { PassLook } from './PassLook';
import { passportPanel } from './PassportPanel';

const SUB_TAB_WIDTH = 192;

/** The tab of a passport: its level above three sub-tabs, the levels and the tasks that raise them. */
export class PassPanel extends ActivityPanel<PassActivityInfo> {
  look!: PassLook;
  level!: LevelBar;
  unlockBtn!: MeskButton;
  subTabs!: TabListComp;

  onClick_BtnUnlock(): void {
    const { window, nothingText } = this.look.claim;
    const record = this._record;
    if (nothingText && record.hasPass && !record.hasPassportAward) Alert.show(Locale(nothingText));
    else WindowKit.instance.OpenWindow<EWindowType>(window, record);
  }

  onClick_BtnAddExp(): void {
    WindowKit.instance.OpenWindow<EWindowType>(this.look.exp.window, this._record);
  }

  protected override show(record: PassActivityInfo): void {
    if (this.subTabs.items.length === 0) this.buildSubTabs(record.actId);
    this.level.show(record);
    this.unlockBtn.buttonText!.text = Locale(record.hasPass ? 'activity_game_42' : 'guiGuFreely_pass_unlockAll');
    this.showSubPanel();
  }

  private showSubPanel(): void {
    this.subTabs.getNowTabPanelComp()?.updateView(this._window, this._record);
  }

  private buildSubTabs(actId: number): void {
    const { levelsText, claim, lists, redPointKey } = this.look;
    const tabs = [
      { text: levelsText, contentPrefab: passportPanel(claim.window) },
      { text: 'gui.gu.tab.2.sub.2', contentPrefab: dailyTaskPanel(lists.DAILY_TASK) },
      { text: 'gui.gu.tab.2.sub.3', contentPrefab: challengeTaskPanel(lists.CHALLENGE_TASK) },
    ];
    const { dress } = this._window.look;
    this.subTabs.onSelectChangeEvent(() => this.showSubPanel());
    this.subTabs.setSelectedKey('0');
    this.subTabs.items = tabs.map(({ text, contentPrefab }, i) => ({
      ...tabOnDark,
      normalBgSF: dress.tab('dark'),
      selectBgSF: dress.tab('selected'),
      key: String(i),
      text: Locale(text),
      contentPrefab,
      redPointTypeList: [redPointKey(actId, i + 1)],
    }));
  }
}

export const passPanel = (look: PassLook) =>
  prefab(
    PassPanel,
    f => (
      <Column {...whole} gap={space.tight}>
        <ListRow height={92} gap={space.tight}>
          <Nested of={levelBar} bind={f.level} />
          <SignButton sign="plus" name="BtnAddExp" />
          <Box grow={1} />
          <SmallPrimaryButton name="BtnUnlock" bind={f.unlockBtn} />
        </ListRow>
        <TabListComp name="Pages" bind={f.subTabs} isShowContent={true} tabPre={tabOfWidth(SUB_TAB_WIDTH)} />
        <Box name="ContentLayer" grow={1} />
      </Column>
    ),
    { look },
  );
