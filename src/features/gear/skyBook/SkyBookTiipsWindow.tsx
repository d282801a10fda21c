import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, type Label, type Node, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { iconOfSkyBook } from '#roles/detail/gear/RoleInfoSkyBookItem';
import type { GodWareInfo, RoleInfo } from '#roles/records';
import { checkRoleSkyBook } from '#roles/upgrades';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { EquipBaseAttrItem, roleEquipAttrInfoItem } from '#ui/items/tips/equip/attributeLines';
import { Badge, Heading, Inset, Popup, SmallButton, SmallPrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { showLevelEffects } from '../shared/LevelEffectItem';
import { bookName, skillText } from './views';

export interface BookTipsData {
  readonly godwareInfo: GodWareInfo;
  readonly roleInfo: RoleInfo;
  /** The book is carried by this role of the player's. */
  readonly showBtn: boolean;
}

/** What a book gives now, and what it still has to teach. */
export class SkyBookTiipsWindow extends UIBaseWindow<BookTipsData> {
  title!: Label;
  itemIcon!: ItemIcon;
  desLabel!: Label;
  attrs!: Node;
  effects!: Node;
  buttons!: Node;
  red!: Node;

  onClick_BtnLevelUp(): void {
    this.leave();
    WindowKit.instance.OpenWindow(EWindowType.SKY_BOOK_MAIN, { godwareInfo: this.initData.godwareInfo });
  }

  onClick_BtnChange(): void {
    this.leave();
    WindowKit.instance.OpenWindow(EWindowType.SKY_BOOK_LIST, { roleInfo: this.initData.roleInfo });
  }

  onClick_BtnTakeOff(): void {
    const { godwareInfo, roleInfo } = this.initData;
    dal.skyBook.godWareUnEquipRequest(godwareInfo.godwareId, roleInfo.instanceId);
    this.leave();
  }

  protected override initView(): void {
    const { godwareInfo: book, roleInfo, showBtn } = this.initData;
    const levels = dal.tploader.godwareSoulTpl;
    // A book that is not owned shows what it comes with.
    const attributes = levels.getAttrInfoList(book.godwareId, Math.max(1, book.level));
    this.title.text = bookName(book);
    this.itemIcon.updateView(iconOfSkyBook(book));
    this.desLabel.text = LocaleDesc(book.itemTpl?.details());
    UpdateLayoutItemList(this.attrs, roleEquipAttrInfoItem, attributes, (node, attribute) =>
      node.getComponent(EquipBaseAttrItem)!.updateView(attribute),
    );
    const skills = levels.getSkillConfigsByGodware(book.godwareId);
    const effects = skills.map(row => ({ level: row.level(), text: skillText(row) }));
    showLevelEffects(this.effects, effects, book.level);
    this.buttons.active = showBtn;
    this.red.active = showBtn && checkRoleSkyBook(roleInfo);
  }
}

export default prefab(SkyBookTiipsWindow, f => (
  <Popup bindTitle={f.title} gap={space.small}>
    <Row gap={space.medium}>
      <Icon bind={f.itemIcon} />
      <Text bind={f.desLabel} size="small" tone="soft" grow={1} />
    </Row>
    <Inset name="Attributes" bindNode={f.attrs} gap={space.tight} />
    <Heading text="#skyBook.effects" />
    <Column name="Effects" bindNode={f.effects} gap={space.small} />
    <Row bindNode={f.buttons} justify="center" gap={space.medium} padding={[space.small, 0, 0, 0]}>
      <SmallButton name="BtnTakeOff" text="#equip.takeOff" />
      <SmallButton name="BtnChange" text="#equip.replace" />
      <SmallPrimaryButton name="BtnLevelUp" text="#skyBook.study">
        <Badge bindNode={f.red} />
      </SmallPrimaryButton>
    </Row>
  </Popup>
));
