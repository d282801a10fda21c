import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, type Label, prefab, Row } from '#engine';
import { type ItemIcon, iconOf } from '#ui/items/icon';
import { type PrizeOptionList, PrizeOptions, PrizeSlot } from '#ui/items/PrizeChoice';
import { Popup, PrimaryButton, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

export interface SlotChoice {
  readonly giftId: number;
  readonly rewardList: readonly tpl.RewardInfo[];
  /** -1 for none, here and in the callback. */
  readonly selectIndex: number;
  readonly callback: (index: number) => void;
}

/** What goes into one slot of a limited gift. Only its button changes the choice. */
export class MyselfSelectGiftWindow extends UIBaseWindow<SlotChoice> {
  item!: ItemIcon;
  itemName!: Label;
  itemDes!: Label;
  listView!: PrizeOptionList;
  private _selected = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.listView.InitCallBackParam({ target: this, OnItemClick: (_, index) => this.select(index) });
    this.select(this.initData.selectIndex);
  }

  protected override isStillThere(): boolean {
    return dal.privilege.limitGifts.limitGiftInfo.has(this.initData.giftId);
  }

  onClick_BtnOk(): void {
    this.initData.callback(this._selected);
    this.leave();
  }

  private select(index: number): void {
    const { rewardList } = this.initData;
    const chosen = index in rewardList ? iconOf(rewardList[index], { canTouch: true }) : undefined;
    this._selected = index;
    this.item.node.active = chosen !== undefined;
    if (chosen) this.item.updateView(chosen);
    this.itemName.text = chosen?.name ?? '';
    this.itemDes.text = chosen?.description ?? Locale('limitGift.nothingChosen');
    this.listView.InitWithNum(rewardList.length, rewardList, index);
  }
}

export default prefab(MyselfSelectGiftWindow, f => (
  <Popup title="#limitGift.choice" gap={space.medium}>
    <Row height={140} gap={space.medium}>
      <PrizeSlot bind={f.item} />
      <Column grow={1} gap={space.tight}>
        <Title name="ItemName" bind={f.itemName} size="heading" />
        <Text bind={f.itemDes} size="small" tone="soft" overflow="shrink" height={96} />
      </Column>
    </Row>
    <PrizeOptions bind={f.listView} />
    <Row justify="center">
      <PrimaryButton name="BtnOk" text="#common.ok" />
    </Row>
  </Popup>
));
