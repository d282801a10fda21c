import { service } from '../wire';

export class DailySignService extends service('DailySignService', {
  send: {
    ReceiveDailySignRewardRequest: [14530, {}],
  },
  on: {
    GetDailySignMsg: [14529, {}],
    ReceiveDailySignRewardResponse: [14530, {}],
    UpdateDailySignMsg: [14531, {}],
    RechargeDailySignMsg: [14532, {}],
  },
}) {}

export class SevenDayService extends service('SevenDayService', {
  send: {
    SevenDaySignRewardRequest: [14346, {}],
    SevenDayOnlineRewardRequest: [14347, {}],
  },
  on: {},
}) {}

export class SenvenDayService extends service('SenvenDayService', {
  send: {},
  on: {
    GetSevenDayMsg: [14345, {}],
    SevenDaySignRewardResponse: [14346, {}],
    SevenDayOnlineRewardResponse: [14347, {}],
  },
}) {}

export class UpQualityMissionService extends service('UpQualityMissionService', {
  send: {},
  on: {
    GetUpQualityMissionMsg: [14441, {}],
    RefreshStateResponse: [14442, {}],
    RefreshRoleIdStateResponse: [14444, {}],
  },
}) {}

export class PracticeMissionService extends service('PracticeMissionService', {
  send: {
    ReceivePracticeJournalRewardsRequest: [14408, {}],
    ReceivePracticeRewardRequest: [14410, {}],
    ReceivePracticeJournalMissionRequest: [14415, {}],
  },
  on: {
    ReceivePracticeJournalRewardsResponse: [14408, {}],
    GetPracticeMissionResponse: [14409, {}],
    PushPracticeResponse: [14411, {}],
    GetPracticeJournalMissionMsg: [14412, {}],
    UpdatePracticeJournalMissionMsg: [14413, {}],
    UpdatePracticeJournalProgressMsg: [14414, {}],
    ReceivePracticeJournalMissionResponse: [14415, {}],
  },
}) {}

export class WholePracticeService extends service('WholePracticeService', {
  send: {
    GetWholePracticeRequest: [17409, {}],
    WholeMissionRewardRequest: [17412, {}],
    WholeScoreRewardRequest: [17413, {}],
    GetUnlimitRecruitRequest: [17417, {}],
    UnlimitRecruitRequest: [17418, {}],
    UnlimitRecruitConfirmRequest: [17419, {}],
    GetShareActivityRequest: [17425, {}],
    ShareCodeRequest: [17426, {}],
    ShareActivityRewardRequest: [17427, {}],
    ShareWeChatRequest: [17431, {}],
  },
  on: {
    GetWholePracticeMsg: [17409, {}],
    UpdateWholeMissionMsg: [17410, {}],
    UpdateWholeScoreMsg: [17411, {}],
    WholeMissionRewardResponse: [17412, {}],
    WholeScoreRewardResponse: [17413, {}],
    GetUnlimitRecruitMsg: [17417, {}],
    UnlimitRecruitResponse: [17418, {}],
    UnlimitRecruitConfirmResponse: [17419, {}],
    GetShareActivityMsg: [17425, {}],
    ShareCodeResponse: [17426, {}],
    ShareActivityRewardResponse: [17427, {}],
    ShareCodeUpdateMsg: [17428, {}],
    ShareScoreUpdateMsg: [17429, {}],
    ShareShowViewMsg: [17430, {}],
    ShareScoreMissionUpdateMsg: [17432, {}],
  },
}) {}

export class RoleFundService extends service('RoleFundService', {
  send: {
    GetFundReceiveRequest: [14426, {}],
  },
  on: {
    GetRoleFundMsg: [14425, {}],
    ReceiveRoleFundMsg: [14426, {}],
    RoleFundProgressMsg: [14427, {}],
  },
}) {}
