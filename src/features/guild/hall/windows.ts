import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.Faction,
  {
    [EWindowType.ZONGMEN_LIST]: fullWindow(() => import('./joining/ZongMenListWindow')),
    [EWindowType.ZONGMEN_CREATE]: popup(() => import('./joining/ZongMenCreateWindow')),
    [EWindowType.ZONGMEN_APPLYJOIN]: popup(() => import('./joining/ZongMenApplyJoinWindowNew')),
    [EWindowType.ZONGMEN_RANK]: fullWindow(() => import('./joining/ZongMenRankWindow')),
    [EWindowType.ZONGMEN_DADIAN]: fullWindow(() => import('./greatHall/ZongMenDaDianWindow')),
    [EWindowType.ZONGMEN_MANAGE]: popup(() => import('./greatHall/ZongMenManageWindow')),
    [EWindowType.ZONGMEN_APPLYLIST]: popup(() => import('./admission/ZongMenApplyListWindow')),
    [EWindowType.ZONGMEN_JOINCONDITION]: popup(() => import('./admission/ZongMenJoinCondition')),
    [EWindowType.ZONGMEN_RENAME]: popup(() => import('./forms/ZongMenReNameWindow')),
    [EWindowType.ZONGMEN_CHANGE_SIGN]: popup(() => import('./forms/ZongMenChangeSignWindow')),
    [EWindowType.ZONGMEN_MAIL]: popup(() => import('./forms/ZongMenMailWindow')),
    [EWindowType.ZONGMEN_SELECTQIZHI]: popup(() => import('./banner/ZongMenSelectQizhiWindow')),
    [EWindowType.ZONGMEN_SHIJIAN]: popup(() => import('./log/ZongMenShiJianWindow')),
    [EWindowType.ZONGMEN_TANHEXUANTAN]: popup(() => import('./impeachment/ZongMenTanHeXuanYanWindow')),
    [EWindowType.ZONGMEN_TANHETOUPIAO]: popup(() => import('./impeachment/ZongMenTanHeTouPiaoWindow')),
    [EWindowType.XIAN_ZU_BI_YOU]: fullWindow(() => import('./blessing/ZongMenXianZuBiYouMainView')),
    [EWindowType.FACTION_AI_CHALLENGE]: fullWindow(() => import('./followers/FactionAIServiceChallengeView')),
    [EWindowType.FACTION_MEDAL_LIST]: fullWindow(() => import('./medals/FactionMedalListWindow')),
    [EWindowType.FACTION_MEDAL_INFO]: popup(() => import('./medals/FactionMedalInfoWindow')),
    [EWindowType.FACTION_MEDAL_PRIZE]: popup(() => import('./medals/FactionMedalPrizeWindow')),
    [EWindowType.FACTION_MEDAL_RANK]: fullWindow(() => import('./medals/FactionMedalRankWindow')),
    [EWindowType.FACTION_MEDAL_ACTIVITY]: popup(() => import('./activity/FactionMedalActivityWindow')),
    [EWindowType.FACTION_MEDAL_EXP]: popup(() => import('./activity/FactionMedalExpWindow')),
  },
  () => import('./bundle'),
);
