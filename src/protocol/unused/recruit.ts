import { service } from '../wire';

export class UnlimitRecruitNewService extends service('UnlimitRecruitNewService', {
  send: {
    GetUnlimitRecruitNewRequest: [17921, {}],
    UnlimitRecruitNewRequest: [17922, {}],
    UnlimitRecruitNewConfirmRequest: [17923, {}],
    UnlimitResultNewRequest: [17924, {}],
  },
  on: {
    GetUnlimitRecruiNewtMsg: [17921, {}],
    UnlimitRecruitNewResponse: [17922, {}],
    UnlimitResultNewResponse: [17924, {}],
  },
}) {}

export class PrayActivityService extends service('PrayActivityService', {
  send: {
    PrayInfoRequest: [14544, {}],
    PrayRequest: [14545, {}],
  },
  on: {
    PrayInfoNotify: [14544, {}],
    PrayResponse: [14545, {}],
    PrayActivityUpdate: [14546, {}],
    PrayActivityOff: [14547, {}],
  },
}) {}

export class ThemeRecruitActivityService extends service('ThemeRecruitActivityService', {
  send: {},
  on: {
    ThemeRecruitActivity: [14552, {}],
    ThemeRecruitGiftUpdate: [14553, {}],
    ThemeRecruitActivityOff: [14554, {}],
  },
}) {}

export class ThemeRoleService extends service('ThemeRoleService', {
  send: {
    ThemeRoleExchangeReq: [14538, {}],
    ThemeRoleLoginGiftReq: [14539, {}],
    ThemeRoleMissionRewardReq: [14541, {}],
    ThemeRoleChallengeReq: [14542, {}],
    ThemeRoleBossRankReq: [14543, {}],
    ThemeRoleRankTop3Req: [14549, {}],
    ThemeRoleVideoRequest: [14550, {}],
    ThemeRoleHurtCountRequest: [14551, {}],
  },
  on: {
    ThemeRoleInfo: [14536, {}],
    ThemeRoleGiftInfoUpdate: [14537, {}],
    ThemeRoleExchangeInfoUpdate: [14538, {}],
    ThemeRoleLoginGiftInfoUpdate: [14539, {}],
    ThemeMissionItemUpdate: [14540, {}],
    ThemeRoleBossRankRes: [14543, {}],
    ThemeRoleRankUpdate: [14548, {}],
    ThemeRoleRankTop3Update: [14549, {}],
    ThemeRoleActivityOff: [14559, {}],
  },
}) {}
