import { EUILayers, EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'recruit',
  {
    [EWindowType.RECRUIT_MAIN]: fullWindow(() => import('./hall/RecruitMainWindow')),
    [EWindowType.RECRUIT_CHANGE_CAMP]: popup(() => import('./hall/RecruitChangeCampWindow')),
    [EWindowType.RECRUIT_AWARD]: fullWindow(() => import('./result/RecruitAwardWindow')),
    // Icons on tips and reward popups open it, too.
    [EWindowType.RECRUIT_ROLE_INFO]: popup(() => import('./roleInfo/RecruitRoleInfoWindow'), {
      layer: EUILayers.TIPS_UI,
    }),
    [EWindowType.RECRUIT_CUMULATE_REWARD]: popup(() => import('./boxes/RecruitBaoXiangWindow')),
    [EWindowType.RECRUIT_XIN_YUAN]: popup(() => import('./wishes/RecruitXinYuanWindow')),
    [EWindowType.RECRUIT_ZHU_FU]: popup(() => import('./wishes/RecruitZhuFuWindow')),
    [EWindowType.RECRUIT_YU_LAN]: fullWindow(() => import('./preview/RecruitYuLanWindow')),
    [EWindowType.RECRUIT_EXCHANGE]: popup(() => import('./exchange/RecruitExChangeWindow')),
    [EWindowType.RECRUIT_CAMP_EXCHANGE]: popup(() => import('./exchange/RecruitCampExchangeWindow')),
    [EWindowType.RECRUIT_CAMP_SHOP]: fullWindow(() => import('./exchange/RecruitCampShopWindow')),
    [EWindowType.NewRoleJoin]: fullWindow(() => import('./roleChoice/NewRoleJoinWindow')),
  },
  () => import('./bundle'),
);
