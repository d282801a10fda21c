import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Box, Column, Nested, prefab, RichText, Sprite, whole } from '#engine';
import { EGuiGuFreelyTaskType, ERankType, EWindowType } from '#enums';
import { openDrawResult } from '#features/recruitment/recruit/result/openDrawResult';
import { ticketsOf } from '#features/recruitment/recruit/rules/draws';
import type { DrawCost } from '#features/recruitment/recruit/views/DrawCost';
import { ESoundType } from '#ui/kit/ESoundType';
import { ListView } from '#ui/kit/list';
import { CostRow, GlyphButton, RedDot } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { WindowKit } from '#ui/kit/WindowKit';
import { DrawButtons } from '../../../draws/DrawButtons';
import { type RoleHeading, roleHeading } from '../../../draws/RoleHeading';
import { ActivityPanel } from '../../../frame';
import { Host, type HostPortrait, hostOf } from '../../../host/HostPortrait';
import { recruitPlaces } from '../../../host/places';
import type { GuiGuActivityInfo } from '../../../records';
import { drawOf } from '../../../records/GuiGuActivityInfo';
import { type PassTask, passTasks, unfinishedFirst, walkChains } from '../../tasks/order';
import { art } from '../art';
import { Tab } from '../look';
import { recruitTaskItem } from './RecruitTaskItem';

const ONE = 1;
const TEN = 10;

/** The host in the valley's gate, the draws that call for him, and what they earn on the way. */
export class GuiGuFreelyRecruitPanel extends ActivityPanel<GuiGuActivityInfo> {
  gate!: Sprite;
  portrait!: HostPortrait;
  heading!: RoleHeading;
  pityText!: RichText;
  taskList!: ListView<PassTask>;
  costOne!: DrawCost;
  costTen!: DrawCost;
  dotOne!: RedPointComponent;
  dotTen!: RedPointComponent;

  onClick_BtnOne(): void {
    this.draw(ONE);
  }

  onClick_BtnTen(): void {
    this.draw(TEN);
  }

  onClick_BtnPreview(): void {
    const host = hostOf(this._record.activityBaseInfo);
    if (host) dal.battle.openBattleSkillPreview(host.id());
  }

  onClick_BtnRank(): void {
    dal.rank.openRankInfoV2(ERankType.GUI_GU_RECRUITS, 1);
    WindowKit.instance.OpenWindow(EWindowType.GUIGU_RANK);
  }

  protected override onLoad(): void {
    super.onLoad();
    const { recruit } = dal;
    this.listen(recruit.evtRecruitRoleResponse, () => recruit.lastActId === this._record?.actId && openDrawResult());
  }

  protected override show(record: GuiGuActivityInfo): void {
    const tasks = walkChains(passTasks(record, EGuiGuFreelyTaskType.RECRIUT_TASK)).sort(unfinishedFirst);
    this.taskList.InitWithNum(tasks.length, tasks);
    this.dotOne.updateTypeList([`guiGuFreely-${record.actId}-recruit-item-${ONE}`]);
    this.dotTen.updateTypeList([`guiGuFreely-${record.actId}-recruit-item-${TEN}`]);
    this.showHost(record);
    this.showDraws(record);
  }

  private showHost({ activityBaseInfo }: GuiGuActivityInfo): void {
    const host = hostOf(activityBaseInfo);
    this.portrait.show(host);
    if (!host) return;
    this.gate.picture = art.gate(host.camp());
    this.heading.show(host);
  }

  private showDraws({ actId }: GuiGuActivityInfo): void {
    const [one, ten] = [drawOf(actId, ONE), drawOf(actId, TEN)];
    if (!one || !ten) return;
    this.costOne.showHeld(ticketsOf(one));
    this.costTen.showHeld(ticketsOf(ten));
    const sureAfter = Number(one.roleIdNum()?.split('_')[1]);
    const left = sureAfter - (dal.recruit.recruitFloorNumInfo.get(one.type())?.floorNum ?? 0);
    const guest = hostOf({ showRole: dal.tploader.activity.getTpl(actId).showRole() });
    this.pityText.text = LocaleFormat('gui.gu.freely.recriut.text.1', left, guest ? LocaleDesc(guest.name()) : '');
  }

  private draw(count: number): void {
    const { actId } = this._record;
    const row = drawOf(actId, count);
    if (!row) return;
    if (!dal.recruit.canPay(row)) this._window.evtChangeTab.trigger(Tab.SHOP);
    else if (dal.recruit.recruitRoleRequest(row.id(), actId)) playSound(ESoundType.SUMMON);
  }
}

export const recruitPanel = prefab(GuiGuFreelyRecruitPanel, f => (
  <Column {...whole} gap={space.tight}>
    <Box grow={1}>
      <Sprite bind={f.gate} width={580} height={580} centerX={0} bottom={-30} />
      <Host bind={f.portrait} places={recruitPlaces} height={540} centerX={0} bottom={-10} />
      <Nested of={roleHeading('#guiGu.guest')} bind={f.heading} left={0} top={0} />
      <Column right={0} top={0} gap={space.large}>
        <GlyphButton name="BtnRank" glyph="trophy" text="#guiGu.rank" />
        <GlyphButton name="BtnPreview" glyph="jian" text="#guiGu.preview" />
      </Column>
      <CostRow centerX={0} bottom={8} padding={[0, 24, 2, 24]}>
        <RichText name="Pity" bind={f.pityText} fontSize={textSize.body} color={color.paper} wrap={false} />
      </CostRow>
    </Box>
    <ListView name="Draws" bind={f.taskList} m_CellGameObject={recruitTaskItem} m_Spacing={2} height={150} />
    <DrawButtons
      one={{ name: 'BtnOne', text: '#guiGu.drawOne', cost: f.costOne, dot: <RedDot bind={f.dotOne} /> }}
      ten={{ name: 'BtnTen', text: '#guiGu.drawTen', cost: f.costTen, dot: <RedDot bind={f.dotTen} /> }}
    />
  </Column>
));
