import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { type Node, prefab } from '#engine';
import { EHeadResType, ERoleOpenType, EWindowType } from '#enums';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { Badge } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { GodWareInfo, RoleInfo } from '../../records';
import { readingLevel } from '../../rules/books';
import { checkRoleCanEquip, checkRoleSkyBook } from '../../upgrades';
import { Caption } from '../parts';
import { DOT_PLACE, Lock, Plus, SLOT_SCALE, Slot } from './Slot';
import { skyBookOf } from './worn';

export const iconOfSkyBook = (godWareInfo: GodWareInfo): ItemIconParamsInfo =>
  new ItemIconParamsInfo(EHeadResType.GOODS, godWareInfo.godwareId, 1, { roleSkyBookOptions: { godWareInfo } });

/** The place of a role's sky book. */
export class RoleInfoSkyBookItem extends UIBasePanel {
  lockIcon!: Node;
  wearPanel!: Node;
  itemIcon!: ItemIcon;
  red!: Node;
  private _roleInfo: RoleInfo | undefined;
  private _isOwn = false;

  updateView(role: RoleInfo, openType: ERoleOpenType): void {
    this._roleInfo = role;
    this._isOwn = openType !== ERoleOpenType.OTHER;
    const book = skyBookOf(role);
    const isOpen = role.level >= readingLevel(dal.tploader);
    this.lockIcon.active = !isOpen;
    this.wearPanel.active = isOpen && this._isOwn && !book;
    this.itemIcon.node.active = book !== undefined;
    if (book) this.itemIcon.updateView(iconOfSkyBook(book));
    this.red.active = this._isOwn && (checkRoleCanEquip(role) || checkRoleSkyBook(role));
  }

  onClick_BtnSkyBook(): void {
    const { _roleInfo: roleInfo, _isOwn: showBtn } = this;
    if (!roleInfo) return;
    const godwareInfo = skyBookOf(roleInfo);
    if (this.lockIcon.active) Alert.show(LocaleFormat('role_kind_lock_tips.0', readingLevel(dal.tploader)));
    else if (godwareInfo) WindowKit.instance.OpenWindow(EWindowType.SKY_BOOK_TIPS, { godwareInfo, roleInfo, showBtn });
    else if (showBtn) WindowKit.instance.OpenWindow(EWindowType.SKY_BOOK_LIST, { roleInfo, showBtn });
  }
}

export const skyBookItem = prefab(RoleInfoSkyBookItem, f => (
  <Slot name="BtnSkyBook" glyph="book">
    <Lock bindNode={f.lockIcon} />
    <Plus bindNode={f.wearPanel} y={-12} />
    <Icon bind={f.itemIcon} scale={SLOT_SCALE} />
    <Caption text="#roleInfo.skyBook" />
    <Badge bindNode={f.red} {...DOT_PLACE} />
  </Slot>
));
