import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, Nested, prefab, Row, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import { Counter } from '#ui/items/counters';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { goodsCard, type ReturnRuinsShopListItem } from './GoodsCard';

/** Offers the first of the new goods, once. */
export class ReturnRuinsShopInfoWindow extends UIBaseWindow {
  card!: ReturnRuinsShopListItem;

  protected override onLoad(): void {
    super.onLoad();
    const { returnRuins } = dal;
    const goods = returnRuins.newShopGoodNotice?.goods ?? [];
    returnRuins.newShopGoodNotice = undefined;
    for (const event of [returnRuins.evtBuyGoodsResult, returnRuins.evtRestNoticeUpdate])
      this.listen(event, () => this.leave());
    if (goods.length > 0) this.card.InitItem(0, goods);
  }
}

export default prefab(ReturnRuinsShopInfoWindow, f => (
  <Popup title="#ruins.newGoods">
    <Row gap={space.medium}>
      <Column grow={1} gap={space.small} align="center">
        <Sprite picture={glyphPicture('boat')} />
        <Text text="#ruins.pedlar" size="small" tone="soft" width={280} align="center" />
        <Counter resType={EHeadResType.RUINS_SILVER} />
      </Column>
      <Nested of={goodsCard} bind={f.card} />
    </Row>
  </Popup>
));
