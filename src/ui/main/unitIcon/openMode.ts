import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import type { Component } from '#engine';
import { EFunctionOpenId, EMenuFrameTabType, ERankType, EWindowType, EXiuXingType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { isFunctionOpen, openAfter, openArenaCenter, openClimb } from '#ui/kit/nav';
import { openWindow } from '#ui/kit/nav/openWindow';

/** Where a tap on each mode of the game leads. What opens after an answer is dropped when the icon is gone by then. */
export const openMode: { readonly [Type in EXiuXingType]?: (icon: Component) => unknown } = {
  [EXiuXingType.BU_ZHOU]: openClimb,
  [EXiuXingType.XUAN_YUAN]: () => openWindow(EWindowType.XUAN_YUAN_MAIN_VIEW),
  [EXiuXingType.LUN_JIAN_FENG]: icon => {
    openArenaCenter(icon);
    dal.godFight.askForOwnGroup();
  },
  [EXiuXingType.SHANG_GU_RU_QING]: () =>
    openWindow(isFunctionOpen(EFunctionOpenId.EQUIP_BOSS) ? EWindowType.EQUIPBOSS_MAIN : EWindowType.MYSTICAL_WINODW),
  [EXiuXingType.JI_YUAN_XUAN_SHANG]: () => openWindow(EWindowType.ADVENTURE_NEWS),
  [EXiuXingType.GUI_XU]: () => openWindow(EWindowType.RETURN_STAGE_INFO),
  [EXiuXingType.JI_YUAN_SHI_KONG]: icon =>
    openAfter(
      () => dal.era.applyGetEraStageMsg(),
      dal.era.evtEarCharacterUpdate,
      () => openWindow(EWindowType.EARS_SPACETIME_MMAIN_WINDOW),
      { owner: icon },
    ),
  [EXiuXingType.ZHAN_YAO_TAI]: icon =>
    openAfter(
      () => dal.demonBoss.onApplyGetDemoRequest(),
      dal.demonBoss.evtDemonBossDataUpdate,
      () =>
        dal.demonBoss.DemonDataSc?.bossId ? openWindow(EWindowType.DEMON_BOSS) : Alert.show(Locale('赛季准备中！')),
      { owner: icon },
    ),
  [EXiuXingType.KAI_TUO_HONG_HUANG]: () => {
    dal.rank.openRankInfoV2(ERankType.RECLAIM);
    openWindow(EWindowType.OPEN_CHAO_WINDOW);
  },
  [EXiuXingType.SHUI_YUE_DONG_TIAN]: () => openWindow(EWindowType.SHUI_YUE_DONG_TIAN_MAIN),
  [EXiuXingType.WANG_BAO_GE]: icon =>
    openAfter(
      () => dal.shop.GetShopRequest(),
      dal.shop.evtGetShopMsg,
      () => openWindow(EWindowType.SHOP, { shopId: 0 }),
      { owner: icon },
    ),
  [EXiuXingType.PO_JING_TAI]: () => openWindow(EWindowType.ROLE_UP_QUALITY),
  [EXiuXingType.GUI_ZHEN_TANG]: () => openWindow(EWindowType.GUI_ZHEN_TAN),
  [EXiuXingType.ZHAO_MU]: () => openWindow(EWindowType.RECRUIT_MAIN),
  [EXiuXingType.CHUANG_DAO_PING]: openPreachArea,
  [EXiuXingType.XIAN_YUAN_BANG]: () => openWindow(EWindowType.XIAN_YUAN_BANG_MAIN_VIEW),
  [EXiuXingType.ZONG_MEN]: () => {
    if (dal.guild.myGuildInfo) dal.stageMap.onChangGainWays.trigger(EMenuFrameTabType.FACTION);
    else openWindow(EWindowType.ZONGMEN_LIST, { league: false });
  },
  [EXiuXingType.HEAVENEARTH]: () => openWindow(EWindowType.HEAVEN_EARTH_MAIN),
  [EXiuXingType.ENDLESS_TOWER]: () => openWindow(EWindowType.ENDLESS_TOWER_XIU_XING),
};

/** The window waits for its data itself. */
function openPreachArea(): void {
  const root = UIRoot.instance;
  dal.preachArea.getPreachAreaRequest();
  root.onLoadingStart();
  openWindow(EWindowType.CHUAN_DAO_PING).then(() => root.onLoadingFinish());
}
