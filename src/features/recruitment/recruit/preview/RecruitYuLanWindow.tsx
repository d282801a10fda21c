import { space } from '#art/theme';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Nested, type Node, prefab, Scroll, type ScrollView } from '#engine';
import type { EGeniusType } from '#enums';
import { passes } from '#roles/lists';
import { GRADES } from '#roles/views';
import { EmptyState, FullWindow, Text } from '#ui/kit/look';
import { type CampOutlineTabComp, campOutlineTab, TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { gradeOfRole } from '../rules/draws';
import { lockedRoles, type PoolRole, poolRoles } from './poolRoles';
import { type PreviewRow, previewRow, RecruitYuLanItem } from './RecruitYuLanItem';

/** By grade: roles that are still to come, under a text that says when. */
export type Locks = ReadonlyMap<
  EGeniusType,
  readonly { readonly titleStr: string; readonly roleIdList: readonly number[] }[]
>;

export interface PreviewData {
  /** The pool keys of each tab; the hall's by default. */
  readonly typeList?: readonly (readonly string[])[];
  readonly lockRecruitList?: readonly Locks[];
  /** The place of the tab that shows first. */
  readonly tab?: number;
}

const HALL_POOLS = [['1_0'], ['2_0'], ['3_0', '4_0', '5_0', '6_0', '7_0']];
const CAPTIONS = ['#recruit.normal', '#recruit.friendship', '#recruit.camp'];
const CAMP_TAB = 2;

function rowsOf(roles: readonly PoolRole[], locks: Locks | undefined): PreviewRow[] {
  return GRADES.flatMap(grade => {
    const open = roles.filter(({ roleId }) => gradeOfRole(dal.tploader, roleId) === grade);
    const later = locks?.get(grade) ?? [];
    if (open.length === 0 && later.length === 0) return [];
    const locked = later.map(({ titleStr, roleIdList }) => ({
      grade,
      roles: lockedRoles(roleIdList),
      title: titleStr,
    }));
    return [{ grade, roles: open }, ...locked.filter(row => row.roles.length > 0)];
  });
}

/** Who is in the pools, by grade, and how likely each one is. */
export class RecruitYuLanWindow extends UIBaseWindow<PreviewData | undefined> {
  tabListComp!: TabListComp;
  campOutlineTabComp!: CampOutlineTabComp;
  scroll!: ScrollView;
  campTip!: Node;
  emptyTip!: Node;

  private get typeList() {
    return this.initData?.typeList ?? HALL_POOLS;
  }

  protected override initView(): void {
    const { tabListComp: tabs, typeList } = this;
    tabs.node.active = typeList.length > 1;
    tabs.setTabConfigList(typeList.map((_, index) => ({ key: String(index), text: CAPTIONS[index] })));
    tabs.setSelectedKey(String(this.initData?.tab ?? 0));
    tabs.onSelectChangeEvent(() => this.fill());
    this.campOutlineTabComp.onSelectChangeEvent(() => this.fill());
    this.fill();
  }

  private fill(): void {
    const tab = Number(this.tabListComp.selectedKey);
    const filter = this.campOutlineTabComp;
    const isByCamp = tab === CAMP_TAB;
    const isShown = ({ roleId }: PoolRole) =>
      !isByCamp || passes(dal.tploader.roleTpl.getRoleTpl(roleId), filter.getCampType(), filter.getOutlineType());
    const rows = rowsOf(poolRoles(this.typeList[tab]).filter(isShown), this.initData?.lockRecruitList?.[tab]);
    filter.node.active = isByCamp;
    this.campTip.active = isByCamp;
    this.emptyTip.active = rows.length === 0;
    UpdateLayoutItemList(this.scroll.content, previewRow, rows, (node, row) =>
      node.getComponent(RecruitYuLanItem)!.updateView(row),
    );
    this.scroll.scrollTo(0, 0, 0);
  }
}

export default prefab(RecruitYuLanWindow, f => (
  <FullWindow title="#recruit.preview.title">
    <TabListComp name="tabs" bind={f.tabListComp} isInitNotCall={true} height={56} />
    <Nested of={campOutlineTab} bind={f.campOutlineTabComp} width={584} />
    <Text bindNode={f.campTip} text="#recruit.preview.byCamp" size="small" tone="soft" align="center" />
    <Scroll name="roles" bind={f.scroll} gap={space.small} grow={1} />
    <EmptyState bindNode={f.emptyTip} text="#recruit.nobody" still="seat" floating={true} centerX={0} centerY={0} />
  </FullWindow>
));
