import { dal } from '#core/dal';
import { Event2 } from '#core/Event';
import { Fill, type Node, prefab } from '#engine';
import { EquipOperateTabType as Tab } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { FullWindow, HelpButton } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art/pictures';
import { awakeningPanel } from '../awakening/EquipAwakeningPanel';
import { hardeningPanel } from '../hardening/EquipHardeningPanel';
import { upgradePanel } from '../upgrade/EquipUpgradePanel';
import { washPanel } from '../washing/EquipWashPanel';
import { isTabShown, piecesOfTab, WORK_TABS, type WorkTab } from './tabs';
import { CARD_HEIGHT, Hearth, TABS_HEIGHT } from './Workbench';

export interface EquipOperateData {
  /** A worn piece; its wearer is the role for the whole window. */
  readonly equipInfo: RoleEquipInfo;
  readonly operateType: Tab;
}

/** The forge: a tab for each thing that can be done to what a role wears. */
export class EquipOperateWindow extends UIBaseWindow<EquipOperateData> {
  /** A panel has moved to the piece at that index of its tab's list. */
  readonly evtUpdateEquip = new Event2<number, WorkTab>(this);
  tabList!: TabListComp;
  contentLayer!: Node;
  private _instanceId = 0;

  private get equipInfo(): RoleEquipInfo | undefined {
    return dal.roleEquip.getRoleEquipInfo(this._instanceId);
  }

  getEquipAllInfo(tab: WorkTab): RoleEquipInfo[] {
    return piecesOfTab(tab, this.initData.equipInfo.roleId);
  }

  protected override onLoad(): void {
    super.onLoad();
    const { roleEquip } = dal;
    this._instanceId = this.initData.equipInfo.instanceId;
    this.tabList.setContentLayer(this.contentLayer);
    this.tabList.setSelectedKey(this.initData.operateType);
    this.tabList.onSelectChangeEvent(() => this.fillPanel());
    this.listen(this.evtUpdateEquip, this.followPanel);
    for (const event of [
      roleEquip.forge.evtHardeningPlayAni,
      roleEquip.forge.evtUpgradePlayAni,
      roleEquip.forge.evtAwakenPlayAni,
    ]) {
      this.listen(event, this.enableTabs);
    }
    this.initBtn();
  }

  private initBtn(): void {
    const { equipInfo } = this;
    if (!equipInfo) return;
    for (const tab of WORK_TABS) this.tabList.setTabCompVisible(tab, isTabShown(tab, equipInfo));
  }

  /** Passes only the piece's id: while disconnected the model is empty, and the panel draws when the piece is back. */
  private fillPanel(): void {
    this.tabList.getNowTabPanelComp()?.updateView(this, { instanceId: this._instanceId });
  }

  private followPanel(index: number, tab: WorkTab): void {
    this._instanceId = this.getEquipAllInfo(tab)[index].instanceId;
    this.initBtn();
  }

  /** A first entry brings the washing tab, but not before the hammer has told of it. */
  private enableTabs(isEnabled: boolean): void {
    for (const tab of WORK_TABS) this.tabList.setTabCompInteractable(tab, isEnabled);
    if (isEnabled) this.initBtn();
  }
}

export default prefab(EquipOperateWindow, f => (
  <FullWindow title="#equip.forge" background={art.smithy()} corner={<HelpButton rule="zhuangbei" />} padding={0}>
    <Hearth />
    <Fill bindNode={f.contentLayer} />
    <TabListComp
      name="Tabs"
      bind={f.tabList}
      isShowContent={true}
      left={28}
      right={28}
      bottom={CARD_HEIGHT - 6}
      height={TABS_HEIGHT}
      items={[
        { key: Tab.HARDENING, text: '#equip_info8', contentPrefab: hardeningPanel },
        { key: Tab.WASH, text: '#equip.wash', contentPrefab: washPanel },
        { key: Tab.Awakening, text: '#equip.awaken', contentPrefab: awakeningPanel },
        { key: Tab.Upgrade, text: '#equip.upgrade', contentPrefab: upgradePanel },
      ]}
    />
  </FullWindow>
));
