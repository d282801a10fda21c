import { piece } from '#art/pieces';
import { ItemIconSelectType } from '#config/values';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { Box, type Label, type Node, prefab, Sprite, type TapRule } from '#engine';
import type { DesignationInfo } from '#protocol/user';
import type { RoleInfo } from '#roles/records';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ChoiceItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { showTitle, titleRow } from '../titles/titleViews';

export interface RoleChoice {
  isRoleSelect(instanceId: number): boolean;
}

/** A role of the player's line-up. */
class PlayerMyTeamItem extends ChoiceItem<RoleInfo> {
  icon!: ItemIcon;

  override OnInitItem(roles: readonly RoleInfo[]): void {
    this.icon.updateView(roles[this._index].getItemIconParamsInfo({ scale: 0.72, canTouch: false }));
  }
}

export const playerMyTeamItem = prefab(PlayerMyTeamItem, f => (
  <Box width={90} height={92}>
    <Icon bind={f.icon} scale={0.72} />
  </Box>
));

/** A role to choose. */
class PlayerTeamItem extends ChoiceItem<RoleInfo, RoleChoice> {
  override taps: TapRule = 'choice';
  icon!: ItemIcon;

  override OnInitItem(roles: readonly RoleInfo[], host: RoleChoice): void {
    const role = roles[this._index];
    const selectType = host.isRoleSelect(role.instanceId) ? ItemIconSelectType.MAIN : ItemIconSelectType.NONE;
    const roleOptions = { camp: role.camp, genius: role.genius, selectType };
    this.icon.updateView(role.getItemIconParamsInfo({ scale: 0.9, canTouch: false, roleOptions }));
  }
}

export const playerTeamItem = prefab(PlayerTeamItem, f => (
  <Box width={112} height={114}>
    <Icon bind={f.icon} scale={0.9} />
  </Box>
));

class PlayerMyTitleItem extends ChoiceItem<DesignationInfo> {
  override taps: TapRule = 'choice';
  titleName!: Label;
  titleIcon!: I18nSprite;
  worn!: Node;

  override OnInitItem(titles: readonly DesignationInfo[]): void {
    const { designationId } = titles[this._index];
    const row = titleRow(designationId);
    if (row) showTitle(row, this.titleIcon, this.titleName);
    this.worn.active = designationId === dal.user.looks.mySaveTitle?.designationId;
  }
}

export const playerMyTitleItem = prefab(PlayerMyTitleItem, f => (
  <Box width={156} height={72}>
    <I18nSprite bind={f.titleIcon} width={144} height={45} y={12} />
    <Text bind={f.titleName} size="tiny" wrap={false} y={-23} />
    <Sprite name="Worn" bindNode={f.worn} path={piece.mark.check} width={26} x={52} y={-16} />
  </Box>
));
