import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, prefab, type Sprite } from '#engine';
import { EShopType } from '#enums';
import { FullWindow } from '#ui/kit/look';
import { TabListComp, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { isShopOpen } from '../Shop';
import { shopPanel, stallOf } from './ShopSelectPanel';

/** This tab waits for the first of its shops; the others show as soon as any is open. */
const GUILD_TAB = 2;

const tabOf = (shopId: EShopType) => dal.tploader.shopTpl.getShopTpl(shopId).showType();
const isOffered = (showType: number) => showType !== GUILD_TAB || isShopOpen(dal.shop.getShopConfigByTag(showType)[0]);

/** Some stalls stand in broad daylight. */
const anyLight = { ...tabOnDark, normalBgPath: piece.row.dark, isI18NormalBg: false };

/** The shops, in a tab for each title. */
export class ShopWindow extends UIBaseWindow<{ readonly shopId?: EShopType } | undefined> {
  BtnLayOut1!: TabListComp;
  background!: Sprite;
  /** The opener's choice; it holds for the first tab that shows. */
  private _shopId = EShopType.NONE;

  protected override onLoad(): void {
    super.onLoad();
    this._shopId = this.initData?.shopId ?? EShopType.NONE;
    this.initBtn();
    this.BtnLayOut1.onSelectChangeEvent((key, panel) => {
      this.background.picture = art.wall(stallOf(Number(key)));
      panel?.updateView(key, this._shopId);
      this._shopId = EShopType.NONE;
    });
  }

  override turnTo(data: { readonly shopId?: EShopType } | undefined): void {
    const { BtnLayOut1: tabs } = this;
    const shopId = data?.shopId ?? EShopType.NONE;
    const key = shopId ? String(tabOf(shopId)) : '';
    if (!tabs.getTabConfig(key)) return;
    this._shopId = shopId;
    if (tabs.selectedKey === key) tabs.updateNowPanel();
    else tabs.selectedKey = key;
  }

  private initBtn(): void {
    const titles = dal.shop.getShopTitleNames().filter(({ showType }) => isOffered(showType));
    const wanted = this._shopId && tabOf(this._shopId);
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
