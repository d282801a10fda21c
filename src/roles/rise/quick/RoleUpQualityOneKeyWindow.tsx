import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type Label, Nested, type Node, prefab, Row, type Toggle } from '#engine';
import { updateItemIconList } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Check, EmptyState, ListRow, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { getRoleListSort } from '../../lists';
import { askToSpend } from '../askToSpend';
import { type RiseStep, riseStep } from '../RiseStep';
import { EQuickRise, isServedBy, type OneKeyRoleData } from './plans';

const MATERIAL_SCALE = 0.56;

/** One planned rise, with what it spends and a tick. */
export class RoleUpQualityOneKeyItem extends ListViewItem<OneKeyRoleData, RoleUpQualityOneKeyWindow> {
  step!: RiseStep;
  materials!: Node;
  toggle!: Toggle;

  override OnInitItem(plans: readonly OneKeyRoleData[], window: RoleUpQualityOneKeyWindow): void {
    const { roleId, targetRoleIds } = plans[this._index];
    const role = dal.role.getRoleInfo(roleId);
    if (role) this.step.updateView(role);
    const spent = targetRoleIds.flat().flatMap(id => dal.role.getRoleInfo(id) ?? []);
    updateItemIconList(
      this.materials,
      spent.sort(getRoleListSort).map(one => one.getItemIconParamsInfo({ scale: MATERIAL_SCALE })),
    );
    this.toggle.isOn = window.selectIdList.has(roleId);
    this.toggle.onChange = ({ isOn }) => window.onChooseClick(isOn, roleId);
  }
}

const oneKeyItem = prefab(RoleUpQualityOneKeyItem, f => (
  <ListRow width={500} height={126} gap={space.small} padding={[0, 16, 4, 16]}>
    <Nested of={riseStep} bind={f.step} />
    <Text text="#rise.spends" size="tiny" tone="soft" width={18} />
    <Row bindNode={f.materials} gap={4} grow={1} />
    <Check name="Tick" bind={f.toggle} />
  </ListRow>
));

interface PlannedRises {
  readonly type: EQuickRise;
  readonly list: readonly OneKeyRoleData[];
}

/** Several rises at once: the player unticks what is not to happen. */
export class RoleUpQualityOneKeyWindow extends UIBaseWindow<PlannedRises> {
  titleLabel!: Label;
  listView!: ListView<OneKeyRoleData, RoleUpQualityOneKeyWindow>;
  readonly selectIdList = new Set<number>();

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.role.rises.evtOneKeyRoleUpQualityUpdate, () => this.leave());
    const { type, list } = this.initData;
    this.titleLabel.text = Locale(type === EQuickRise.ONE_KEY ? 'RoleQualityAutoUpTip2' : 'RoleQualityAutoUpTip3');
    for (const { roleId } of list) this.selectIdList.add(roleId);
    this.listView.InitWithNum(list.length, list, this);
  }

  /** Whether all listed roles can still rise. They may have risen, if the answer was lost with the connection. */
  protected override isStillThere(): boolean {
    const { type, list } = this.initData;
    return list.every(({ roleId }) => {
      const role = dal.role.getRoleInfo(roleId);
      return role !== undefined && isServedBy(type, role);
    });
  }

  onChooseClick(isOn: boolean, roleId: number): void {
    if (isOn) this.selectIdList.add(roleId);
    else this.selectIdList.delete(roleId);
  }

  onClick_BtnOK(): void {
    const rises = this.initData.list
      .filter(({ roleId }) => this.selectIdList.has(roleId))
      .map(({ roleId, targetRoleIds }) => ({ roleId, targetRoleIds: targetRoleIds.flat() }));
    const spent = rises.flatMap(({ targetRoleIds }) => targetRoleIds);
    if (rises.length > 0) askToSpend(spent, () => dal.role.rises.OneKeyUpRoleQualityRequest(rises));
    else Alert.show(Locale('RoleQualityAutoUpTip1'));
  }
}

export default prefab(RoleUpQualityOneKeyWindow, f => (
  <Popup bindTitle={f.titleLabel} width={600} gap={space.small}>
    <ListView
      name="Plans"
      bind={f.listView}
      m_CellGameObject={oneKeyItem}
      m_Spacing={4}
      m_ShrinksTo={200}
      m_Empty={<EmptyState text="#rise.noPlans" still="seat" />}
      height={584}
    />
    <Text text="#rise.quickRule" size="small" tone="soft" align="center" />
    <PrimaryButton name="BtnOK" text="#rise.go" />
  </Popup>
));
