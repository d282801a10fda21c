import { Column, type Label, prefab } from '#engine';
import { EWindowType } from '#enums';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { MeskButton } from '#ui/kit/button';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { iconOfSkyBook } from '../detail/gear/RoleInfoSkyBookItem';
import type { GodWareInfo, RoleInfo } from '../records';

/** A sky book that suits the role. */
export class RoleStrategySkyBookItem extends UIBasePanel {
  itemIcon!: ItemIcon;
  nameLabel!: Label;
  private _shown: { readonly godwareInfo: GodWareInfo; readonly roleInfo: RoleInfo } | undefined;

  updateView(godwareInfo: GodWareInfo, roleInfo: RoleInfo): void {
    this._shown = { godwareInfo, roleInfo };
    const icon = iconOfSkyBook(godwareInfo);
    this.itemIcon.updateView(icon);
    this.nameLabel.text = icon.name;
  }

  onClick_itemNode(): void {
    if (this._shown) WindowKit.instance.OpenWindow(EWindowType.SKY_BOOK_TIPS, { ...this._shown, showBtn: false });
  }
}

export const strategySkyBook = prefab(RoleStrategySkyBookItem, f => (
  <Column name="itemNode" width={124} gap={2} add={<MeskButton />}>
    <Icon bind={f.itemIcon} scale={0.78} />
    <Text bind={f.nameLabel} size="small" tone="soft" align="center" wrap={false} overflow="shrink" />
  </Column>
));
