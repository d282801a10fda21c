import { piece } from '#art/pieces';
import { ItemIconParamsInfo, ItemIconSelectType } from '#config/values';
import { dal } from '#core/dal';
import { Box, type Label, type Node, prefab, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import type { DesignationInfo } from '#protocol/user';
import type { RoleInfo } from '#roles/records';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { showTitle, titleRow } from '../titles/titleViews';

export interface RoleChoice {
  isRoleSelect(instanceId: number): boolean;
}

/** A role of the player's line-up. */
class PlayerMyTeamItem extends ListViewItem<RoleInfo> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly RoleInfo[]): void {
    this.icon.updateView(roles[this._index].getItemIconParamsInfo({ scale: 0.72, canTouch: false }));
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick');
  }
}

export const playerMyTeamItem = prefab(PlayerMyTeamItem, f => (
  <Box width={90} height={92}>
    <Icon bind={f.icon} scale={0.72} />
  </Box>
));

/** A role to choose. */
class PlayerTeamItem extends ListViewItem<RoleInfo, RoleChoice> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly RoleInfo[], host: RoleChoice): void {
    const role = roles[this._index];
    const selectType = host.isRoleSelect(role.instanceId) ? ItemIconSelectType.MAIN : ItemIconSelectType.NONE;
    const roleOptions = { camp: role.camp, genius: role.genius, selectType };
    this.icon.updateView(role.getItemIconParamsInfo({ scale: 0.9, canTouch: false, roleOptions }));
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick');
  }
}

export const playerTeamItem = prefab(PlayerTeamItem, f => (
  <Box width={112} height={114}>
    <Icon bind={f.icon} scale={0.9} />
  </Box>
));

interface OtherRole {
  readonly roleId: number;
  readonly level: number;
  readonly quality: number;
}

/** A role of another player's line-up; a tap shows what kind it is. */
class OtherInfoTeamItem extends ListViewItem<OtherRole> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly OtherRole[]): void {
    const { roleId, level, quality } = roles[this._index];
    this.icon.updateView(
      new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 0, { level, quality, canTouch: true, roleOptions: {} }),
    );
  }
}

export const otherInfoTeamItem = prefab(OtherInfoTeamItem, f => (
  <Box width={120} height={120}>
    <Icon bind={f.icon} />
  </Box>
));

class PlayerMyTitleItem extends ListViewItem<DesignationInfo> {
  titleName!: Label;
  titleIcon!: Sprite;
  worn!: Node;

  override OnInitItem(titles: readonly DesignationInfo[]): void {
    const { designationId } = titles[this._index];
    const row = titleRow(designationId);
    if (row) showTitle(row, this.titleIcon, this.titleName);
    this.worn.active = designationId === dal.user.mySaveTitle?.designationId;
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick');
  }
}

export const playerMyTitleItem = prefab(PlayerMyTitleItem, f => (
  <Box width={156} height={72}>
    <Sprite bind={f.titleIcon} width={144} height={45} y={12} />
    <Text bind={f.titleName} size="tiny" wrap={false} y={-23} />
    <Sprite name="Worn" bindNode={f.worn} path={piece.mark.check} width={26} x={52} y={-16} />
  </Box>
));
