import { Locale } from '#core/text/Locale';
import { goods, type RewardItem, resource } from '#core/text/rewards';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { type AnyPrefab, Box, Fill, type Label, type Node, prefab, Row, Sprite } from '#engine';
import {
  EFunctionOpenId,
  EShopType,
  EWindowType,
  KnownItem,
  EHeadResType as Res,
  EGuiZhenTanShowType as Tab,
} from '#enums';
import { ResourceItemComp, resourceItem } from '#ui/items/counters/ResourceItemComp';
import { Helper } from '#ui/kit/alert/Helper';
import { FootCard, FootHills, FullWindow, RoundButton, SignButton, Title } from '#ui/kit/look';
import { isOpenOrTell } from '#ui/kit/nav/functions';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { SCENE_HEIGHT, TABS_HEIGHT } from './AltarPanel';
import { art } from './art';
import { dismissalPanel } from './roles/GuiZhenTanV2XianLingBingJie';
import { rebirthPanel } from './roles/GuiZhenTanV2XianLingChongSheng';
import { washingPanel } from './roles/GuiZhenTanV2XianLingXiSui';
import { gridPanel } from './things/GuiZhenTanV2DestinyGridFenJie';
import { equipmentPanel } from './things/GuiZhenTanV2EquipDecomponsePanel';

interface AltarTab {
  readonly panel: AnyPrefab;
  readonly rule: string;
  readonly counters: readonly RewardItem[];
  readonly functionId?: number;
}

const [pills, experience, coins] = [
  goods(KnownItem.BREAKTHROUGH_PILL),
  resource(Res.ROLEEXP, 1),
  resource(Res.COIN, 1),
];

const tabs: Readonly<Record<Tab, AltarTab>> = {
  [Tab.ROLE_WASH]: { panel: washingPanel, rule: 'xianlingsangong', counters: [pills, experience, coins] },
  [Tab.ROLE_REBIRTH]: {
    panel: rebirthPanel,
    rule: 'xianlingchongsheng',
    counters: [goods(KnownItem.REBIRTH_GRASS), pills, experience],
  },
  [Tab.ROLE_BINGJIE]: {
    panel: dismissalPanel,
    rule: 'xianlingbingjie',
    counters: [pills, experience, resource(Res.FATE, 1)],
  },
  [Tab.EQUIP]: { panel: equipmentPanel, rule: 'zhuangbeifenjie', counters: [coins, goods(KnownItem.REFINED_IRON)] },
  [Tab.DESTINY_GRID]: {
    panel: gridPanel,
    rule: 'minggefenjie',
    counters: [goods(KnownItem.DESTINY_DUST)],
    functionId: EFunctionOpenId.DESTINY_GRID,
  },
};

const tabOf = (key: unknown): Tab => (Number(key) in tabs ? Number(key) : Tab.ROLE_WASH);

/** The recycling altar. Opens on the tab that it is given, or on the first. */
export class GuiZhenTanV2MainWindow extends UIBaseWindow<Tab | string | undefined> {
  tabListComp!: TabListComp;
  contentLayer!: Node;
  resLayOut!: Node;
  titleImage!: Sprite;
  motto!: Label;
  helper!: Helper;

  protected override onLoad(): void {
    super.onLoad();
    const first = tabOf(this.initData);
    this.tabListComp.setContentLayer(this.contentLayer);
    this.tabListComp.setSelectedKey(String(first));
    this.tabListComp.onSelectChangeEvent(key => this.showTab(tabOf(key)));
    this.showTab(first);
  }

  onClick_BtnShop(): void {
    if (isOpenOrTell(EFunctionOpenId.SHOP))
      WindowKit.instance.OpenWindow(EWindowType.SHOP, { shopId: EShopType.QI_YUN });
  }

  private showTab(tab: Tab): void {
    const { counters, rule } = tabs[tab];
    UpdateLayoutItemList(this.resLayOut, resourceItem, counters, (node, { type, itemId }) =>
      node.getComponent(ResourceItemComp)!.setResourceType(type, itemId),
    );
    this.titleImage.picture = art.title(tab);
    this.motto.text = [...Locale(`altar.motto.${tab}`)].join('\n');
    this.helper.ruleKey = rule;
  }
}

const tabItems = Object.entries(tabs).map(([key, { panel, functionId }]) => ({
  key,
  text: `#altar.tab.${key}`,
  contentPrefab: panel,
  ...(functionId && { functionId }),
}));

export default prefab(GuiZhenTanV2MainWindow, f => (
  <FullWindow
    title="#altar.title"
    background={art.orchard()}
    corner={<SignButton name="BtnRules" sign="help" add={<Helper bind={f.helper} />} />}
    padding={0}
  >
    <Box centerX={0} top={0} width={640} height={SCENE_HEIGHT}>
      <Row name="Counters" bindNode={f.resLayOut} right={16} top={2} gap={8} />
      <Sprite bind={f.titleImage} width={72} height={194} right={14} top={58}>
        <Title bind={f.motto} fontSize={24} lineHeight={28} tone="light" align="center" wrap={false} top={66} />
      </Sprite>
      <RoundButton name="BtnShop" text="#altar.shop" right={96} top={216}>
        <Sprite picture={art.shop()} y={4} />
      </RoundButton>
    </Box>
    <FootCard left={0} right={0} top={SCENE_HEIGHT} bottom={0}>
      <FootHills />
    </FootCard>
    <Fill bindNode={f.contentLayer} />
    <TabListComp
      name="Tabs"
      bind={f.tabListComp}
      tabPre={tabOfWidth(113)}
      isShowContent={true}
      items={tabItems}
      left={28}
      right={28}
      top={SCENE_HEIGHT + TABS_HEIGHT - 56}
      height={56}
    />
  </FullWindow>
));
