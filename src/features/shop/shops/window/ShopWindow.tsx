import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, prefab, type Sprite } from '#engine';
import { EShopType } from '#enums';
import { FullWindow } from '#ui/kit/look';
import { TabListComp, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import type { WantedGoods } from '../Shop';
import { shopPanel, stallOf } from './ShopSelectPanel';

const tabOf = (shopId: EShopType) => dal.tploader.shopTpl.getShopTpl(shopId).showType();

/** Some stalls stand in broad daylight. */
const anyLight = { ...tabOnDark, normalBgPath: piece.row.dark, isI18NormalBg: false };

/** The shops, in a tab for each title. */
export class ShopWindow extends UIBaseWindow<Partial<WantedGoods> | undefined> {
  BtnLayOut1!: TabListComp;
  background!: Sprite;
  /** The opener's choice; it holds for the first tab that shows. */
  private _wanted: Partial<WantedGoods> = {};

  protected override onLoad(): void {
    super.onLoad();
    this._wanted = this.initData || {};
    this.initBtn();
    this.BtnLayOut1.onSelectChangeEvent((key, panel) => {
      this.background.picture = art.wall(stallOf(Number(key)));
      const { shopId = EShopType.NONE, goodsId = 0 } = this._wanted;
      panel?.updateView(key, shopId, goodsId);
      this._wanted = {};
    });
  }

  override turnTo(data: Partial<WantedGoods> | undefined): void {
    const { BtnLayOut1: tabs } = this;
    const key = data?.shopId ? String(tabOf(data.shopId)) : '';
    if (!data || !tabs.getTabConfig(key)) return;
    this._wanted = data;
    if (tabs.selectedKey === key) tabs.updateNowPanel();
    else tabs.selectedKey = key;
  }

  private initBtn(): void {
    const titles = dal.shop.getTabs();
    const wanted = this._wanted.shopId && tabOf(this._wanted.shopId);
    const first = titles.find(({ showType }) => showType === wanted) ?? titles[0];
    this.BtnLayOut1.setTabConfigList(
      titles.map(({ showType, title }) => ({ ...anyLight, key: String(showType), text: title })),
    );
    this.BtnLayOut1.setSelectedKey(String(first?.showType ?? ''));
  }
}

export default prefab(ShopWindow, f => (
  <FullWindow
    title="#shop.title"
    background={art.wall(0)}
    bindBackground={f.background}
    gap={0}
    padding={[space.tight, 28, space.small, 28]}
  >
    <TabListComp name="Tabs" bind={f.BtnLayOut1} isShowContent={true} panelPrefab={shopPanel} />
    <Box name="ContentLayer" grow={1} />
  </FullWindow>
));
