import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { type Label, prefab } from '#engine';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, Popup, Text, Title } from '#ui/kit/look';
import { MemberWindow, type OfSide } from '../../hall/SideWindow';
import { adviceIcon, bestCopyOf } from './adviceIcon';

const ICON_SCALE = 0.6;

export class ExerciseLandRoleItem extends ListViewItem<number> {
  icon!: ItemIcon;
  roleName!: Label;
  owned!: Label;

  override OnInitItem(roleIds: readonly number[]): void {
    const roleId = roleIds[this._index];
    const own = bestCopyOf(roleId);
    this.icon.updateView(adviceIcon(roleId, ICON_SCALE));
    this.roleName.text = LocaleDesc(dal.tploader.roleTpl.getRoleTpl(roleId)?.name());
    this.owned.text = own ? LocaleFormat('exerciseLand.owned', own.level) : Locale('exerciseLand.notOwned');
  }
}

const roleItem = prefab(ExerciseLandRoleItem, f => (
  <ListRow width={460} height={92} gap={space.small}>
    <Icon bind={f.icon} scale={ICON_SCALE} />
    <Title bind={f.roleName} size="body" wrap={false} grow={1} />
    <Text bind={f.owned} size="small" tone="soft" wrap={false} />
  </ListRow>
));

/** The roles of a recommended line-up, and which of them the player has. `roleId` joins their ids by "#". */
export class ExerciseLandRecomendTeamWindow extends MemberWindow<OfSide & { readonly roleId: string }> {
  listView!: ListView<number>;

  protected override initView(): void {
    const roleIds = this.initData.roleId.split('#').map(Number);
    this.listView.InitWithNum(roleIds.length, roleIds);
  }
}

export default prefab(ExerciseLandRecomendTeamWindow, f => (
  <Popup title="#exerciseLand.roles" width={560}>
    <ListView name="Roles" bind={f.listView} m_CellGameObject={roleItem} m_Spacing={4} height={576} />
  </Popup>
));
