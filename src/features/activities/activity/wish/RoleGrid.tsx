import { ItemIconSelectType } from '#config/values';
import { Box, type Element, type NodeProps, prefab, type Ref } from '#engine';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ListView, ListViewItem } from '#ui/kit/list';

const SCALE = 0.8;

export interface RolePick {
  /** The role that carries the mark; 0 for none. */
  readonly marked: number;
  onPick(roleId: number): void;
}

class WishListRecruitRoleIcon extends ListViewItem<number, RolePick> {
  icon!: ItemIcon;
  private _pick: (() => void) | undefined;

  override OnInitItem(roleIds: readonly number[], { marked, onPick }: RolePick): void {
    const roleId = roleIds[this._index];
    const selectType = roleId === marked ? ItemIconSelectType.MAIN : ItemIconSelectType.NONE;
    this.icon.updateView(roleIcon(roleId, { scale: SCALE, roleOptions: { campShowAll: true, selectType } }));
    this._pick = () => onPick(roleId);
  }

  override handleTouchEnd(): void {
    this._pick?.();
  }
}

const cell = prefab(WishListRecruitRoleIcon, f => (
  <Box width={96} height={100}>
    <Icon bind={f.icon} scale={SCALE} />
  </Box>
));

export type RoleList = ListView<number, RolePick>;

/** Roles in rows of five, of which one is picked. */
export const RoleGrid = (props: NodeProps & { bind: Ref<RoleList>; m_Empty?: Element }) => (
  <ListView<number, RolePick> name="Roles" m_CellGameObject={cell} m_Row={5} width={480} height={310} {...props} />
);
