/*
 * Lists the ways to gain one thing and takes the player to the one that is tapped. Callers come in
 * through the static methods, which push the window by way of a shared SingleView, so that there
 * is one at a time. The window then fills itself from the item it was opened with: the head, the
 * holding, an extra card for one special box, and the list. A tap in the list and the buy button
 * both end in the same handler, which closes the window before it navigates.
 */
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { Column, Nested, type Node, prefab, Row } from '#engine';
import { EItemType, EWindowType, KnownItem } from '#enums';
import { Alert } from '#ui/kit/alert';
import { ListView } from '#ui/kit/list';
import { Card, EmptyState, Heading, Popup, SmallPrimaryButton, Text } from '#ui/kit/look';
import { Navigator } from '#ui/kit/nav';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { gainItemCell } from '../cells/GainItemCell';
import { Icon, type ItemIcon } from '../icon';
import { type ItemHead, itemHead } from './ItemHead';
import { SingleView } from './SingleView';

const SPACING = 8;
/** Half a row more tells that the list goes on. */
const ROWS_IN_VIEW = 4.5;

/**
 * Shared by the check and by the push; a second SingleView would know nothing of a window opened
 * through this one.
 */
const single = new SingleView();

/** Where a thing can be gained. A tap on a way goes there. */
export class ItemGainWaysTips extends UIBaseWindow<ItemIconParamsInfo> {
  head!: ItemHead;
  listView!: ListView<tpl.ResWayInfoTpl>;
  skyBook!: Node;
  rewardBox!: ItemIcon;
  /**
   * Kept for the buy button, which is tapped after the list has been filled.
   */
  private _ways: tpl.ResWayInfoTpl[] = [];

  static get isAlreadyOpen(): boolean {
    return single.isOpen;
  }

  /** For what the player lacks: where it cannot be gained anywhere, a toast only says that it is short. */
  static openItemGainWay(item: ItemIconParamsInfo): void {
    // The order matters: an open window is left alone, whatever the item. After that, a thing with
    // a known way opens the window and any other gets the toast.
    if (ItemGainWaysTips.isAlreadyOpen) console.warn('已经打开物品来源弹窗');
    else if (dal.goods.inCludeGetPath(item)) ItemGainWaysTips.show(item);
    else Alert.show(LocaleFormat('common_consume_not_enough', item.name));
  }

  /**
   * Skips the checks of openItemGainWay, so an item without ways shows the empty state of the
   * list. The push is not awaited, so this returns before the window is there.
   */
  static show(item: ItemIconParamsInfo): void {
    single.push(itemGainWay, item);
  }

  onClick_BtnBuy(): void {
    // The first way in the list stands for the purchase. An empty list makes the tap do nothing.
    if (this._ways.length > 0) this.handleGainItemClick(this._ways[0]);
  }

  protected override initView(): void {
    const { type, itemId, toItem } = this.initData;
    // A new item with amount 0, since the head tells the holding in a line of its own.
    const item = new ItemIconParamsInfo(type, itemId, 0, { scale: 0.8 });
    this.head.updateView(item);
    this.head.amount.text = LocaleFormat(
      'tips_ownNum',
      FormatResValue(dal.user.purse.getResourceOrGoodsAmount(type, itemId)),
    );
    // Both the type and the id must match; other boxes do not get this card.
    this.skyBook.active = toItem?.type() === EItemType.BOX && itemId === KnownItem.SKY_BOOK_BOX;
    if (this.skyBook.active) this.rewardBox.updateView(new ItemIconParamsInfo(type, itemId, 1));
    this.listWays();
  }

  private listWays(): void {
    const { resWayInfoTpl } = dal.tploader;
    // An id without a row becomes an empty array and drops out: of the ids 3, 7 and 9 with no row
    // for 7, two ways remain. The list and the handler share this array, so an index means the
    // same in both.
    const ways = dal.goods.gainWaysOf(this.initData).flatMap(id => resWayInfoTpl.getResWayInfoTpl(id) ?? []);
    const { listView } = this;
    this._ways = ways;
    listView.InitCallBackParam({ target: this, OnItemClick: (_, index) => this.handleGainItemClick(ways[index]) });
    listView.InitWithNum(ways.length, ways);
  }

  private handleGainItemClick(way: tpl.ResWayInfoTpl): void {
    this.close();
    // The goods are looked up for a shop only, so that it can be opened at this item. For other
    // windows they stay undefined.
    const goods = way.windowType() === EWindowType.SHOP ? dal.shop.findGoods(this.initData) : undefined;
    Navigator.openSystem(way, undefined, goods);
  }
}

export const itemGainWay = prefab(ItemGainWaysTips, f => (
  <Popup title="#tips.gainWays" gap={space.small}>
    <Nested of={itemHead} bind={f.head} />
    <Card name="skyBook" bindNode={f.skyBook} active={false}>
      <Row gap={space.small}>
        <Icon bind={f.rewardBox} scale={0.6} />
        <Column grow={1}>
          <Text name="labelXianGou" text="#tips.dailyLimit" bold={true} />
          <Text name="labelTime" text="#tips.renewedDaily" size="small" tone="soft" />
        </Column>
        <SmallPrimaryButton name="BtnBuy" text="#tips.buy" />
      </Row>
    </Card>
    <Heading text="#tips.whereToGo" />
    <ListView
      name="ways"
      bind={f.listView}
      m_CellGameObject={gainItemCell}
      m_Spacing={SPACING}
      m_ShrinksTo={0}
      m_Empty={<EmptyState text="#tips.noWays" still="signpost" />}
      height={ROWS_IN_VIEW * (gainItemCell.size.height + SPACING)}
    />
  </Popup>
));
