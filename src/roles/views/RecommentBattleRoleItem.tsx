import { color } from '#art/theme';
import type { tpl } from '#config/schema';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, type Node, prefab } from '#engine';
import { EHeadResType, ERoleOpenType, EWindowType } from '#enums';
import { ICON_SIZE, Icon, type ItemIcon } from '#ui/items/icon';
import { Slip } from '#ui/items/icon/parts';
import { MeskButton } from '#ui/kit/button';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { type RecommendBattleInfo, RoleInfo } from '../records';

/** One role of a recommended line-up. A tap shows it fully grown. */
export class RecommentBattleRoleItem extends UIBasePanel {
  itemIcon!: ItemIcon;
  coreMark!: Node;
  /** The line-up is about this role. */
  coreState = false;
  private _roleId = 0;

  tpl(): tpl.RoleTpl | null {
    return dal.tploader.roleTpl.getRoleTpl(this._roleId);
  }

  updateIcon(roleId: number, isCore: boolean): void {
    this._roleId = roleId;
    this.coreState = isCore;
    this.coreMark.active = isCore;
    const row = this.tpl();
    const roleOptions = { camp: row?.camp(), outline: row?.outline(), genius: row?.genius(), campShowAll: true };
    this.itemIcon.updateView(new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 1, { roleOptions }));
  }

  /** Grey when the player lacks the role. */
  checkHaveState(): void {
    this.node.grayscale = !dal.role.checkHaveRole(this._roleId);
  }

  onClick_BtnClick(): void {
    if (!this.tpl()) return;
    const data = { roleList: [RoleInfo.fullyGrown(this._roleId)], roleIndex: 0, roleOpenType: ERoleOpenType.BOOK };
    WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO, data, undefined, undefined, true);
  }
}

/** Six of them fill a card's width. */
const SCALE = 0.7;

export const recommentBattleRoleItem = prefab(RecommentBattleRoleItem, f => (
  <Box width={ICON_SIZE * SCALE} height={ICON_SIZE * SCALE}>
    <Box name="BtnClick" width={ICON_SIZE * SCALE} height={ICON_SIZE * SCALE} add={<MeskButton />}>
      <Icon bind={f.itemIcon} scale={SCALE} />
      <Slip bindNode={f.coreMark} text="#role.core" fill={color.cinnabar} y={-33} scale={0.75} />
    </Box>
  </Box>
));

export function showRecommendedRoles(row: Node, { members }: RecommendBattleInfo): void {
  UpdateLayoutItemList(row, recommentBattleRoleItem, members, (node, { roleId, isCore }) =>
    node.getComponent(RecommentBattleRoleItem)!.updateIcon(roleId, isCore),
  );
}
