import { exactText, int32, int64, list, message, milliseconds, service, text } from './wire';

export class HeadIconInfo extends message({ icon: int32, createTime: milliseconds }) {}

export class HeadFrameInfo extends message({ id: int32, createTime: milliseconds, endTime: milliseconds }) {}

/** An owned title. */
export class DesignationInfo extends message({
  designationId: int32,
  /** -1 never ends. */
  endTime: milliseconds,
}) {}

/** The head frame (`type` 1) or title (`type` 2) whose attributes count for the player. */
export class PlayerAttrInfo extends message({ type: int32, id: int32 }) {}

export class GameNoticeInfo extends message({ id: int32, title: text, context: text }) {}

export class SettingMsg extends message({
  signature: exactText,
  /** Changes made so far: the first of each kind is free. */
  modifyNameNum: int32,
  modifySexNum: int32,
  /** When the player last looked at the head icons, head frames and attribute settings. */
  lastIconTime: milliseconds,
  lastFrameTime: milliseconds,
  lastAttrTime: milliseconds,
  /** When a running deletion of the account takes effect; 0 when there is none. */
  zhuXiaoEndTime: milliseconds,
}) {}

export class ReportPlayerRequest extends message({
  playerId: int64,
  /** 1 to 3. */
  reason: int32,
}) {}

export class RedTimeRequest extends message({
  /** What the player has just looked at: 1 head icons, 2 head frames, 3 attribute settings. */
  type: int32,
}) {}

export class GetDesignationResponse extends message({
  /** The title that is worn. */
  info: DesignationInfo,
}) {}

export class GuideUpdateRequest extends message({
  /** The steps just finished. */
  steps: list(int32),
}) {}

export class GuideUpdateRes extends message({
  /** All finished steps. */
  steps: list(int32),
}) {}

export class SetPlayerInfoRequest extends message({
  /** What is left out stays as it is. */
  icon: int32,
  /** The head frame. */
  pid: int32,
  /** The title. */
  infos: list(DesignationInfo),
  list: list(PlayerAttrInfo),
}) {}

export class DelayTestRes extends message({
  /** As in the request. */
  time: milliseconds,
}) {}

export class UserService extends service('UserService', {
  send: {
    GetSettingRequest: [264, {}, 'repeatable'],
    UpdateAntiStatusRequest: [265, {}],
    SaveSignatureRequest: [266, { signature: text }],
    ModifyUserName: [267, { name: text }],
    ModifyUserIcon: [268, { icon: int32 }],
    ModifyHeadPicFrame: [269, { id: int32 }],
    ModifyUserSex: [274, { sex: int32 }],
    ReportPlayerRequest: [275, ReportPlayerRequest],
    GetMyDesignationRequest: [276, {}, 'repeatable'],
    ChangeOtherSyceeRequest: [278, {}],
    GetGameNoticeRequest: [285, {}, 'repeatable'],
    ConfirmRegistRequest: [286, {}],
    RedTimeRequest: [291, RedTimeRequest],
    CheatRequest: [293, {}],
    LogReportRequest: [295, {}],
    UnsubscribeRequest: [297, {}],
    CancelUnsubscribeRequest: [298, {}],
    GetDesignationRequest: [299, {}, 'repeatable'],
    SelectDesignationRequest: [300, { designationId: int32 }],
    SubmitFeedbackRequest: [301, {}],
    GuideUpdateRequest: [303, GuideUpdateRequest],
    SetAttrRequest: [306, { list: list(PlayerAttrInfo) }],
    SetPlayerInfoRequest: [307, SetPlayerInfoRequest, 'repeatable'],
    ReceiveDownloadPrizeReq: [308, {}],
    DelayTestReq: [309, { time: milliseconds }],
  },
  on: {
    SettingMsg: [264, SettingMsg],
    SaveSignatureResponse: [266, { signature: exactText }],
    UpdateUserName: [267, { name: text, modifyNameNum: int32 }],
    UpdateIconsSuccessMsg: [268, { icon: int32 }],
    UpdateFramesSuccessMsg: [269, { id: int32 }],
    GetIconsMsg: [270, { infos: list(HeadIconInfo) }],
    UpdateIconsMsg: [271, { infos: list(HeadIconInfo) }],
    GetFramesMsg: [272, { infos: list(HeadFrameInfo) }],
    UpdateFramesMsg: [273, { infos: list(HeadFrameInfo) }],
    UpdateUserSex: [274, { sex: int32, modifySexNum: int32 }],
    ReportPlayerResponse: [275, {}],
    GetMyDesignationResponse: [276, { infos: list(DesignationInfo) }],
    AntiAddictionLoginMsg: [279, {}],
    AntiAddictionOnlineMsg: [280, {}],
    AntiAddictionRechargeMsg: [281, {}],
    NotifyClientFlushBy4Clock: [283, {}],
    GetGameNoticeResponse: [285, { infos: list(GameNoticeInfo) }],
    FrameProgresssMsg: [290, {}],
    IdentityNoticeMsg: [292, {}],
    NoticeGameNoticeMsg: [294, {}],
    DeleteGameNoticeMsg: [296, {}],
    UnsubscribeResponse: [297, { zhuXiaoEndTime: milliseconds }],
    CancelUnsubscribeResponse: [298, {}],
    GetDesignationResponse: [299, GetDesignationResponse],
    SelectDesignationResponse: [300, {}],
    SubmitFeedbackResponse: [301, {}],
    UserPowerUpdate: [302, { power: int64 }],
    GuideUpdateRes: [303, GuideUpdateRes],
    SetAttrInfo: [305, { list: list(PlayerAttrInfo) }],
    SetAttrResponse: [306, { list: list(PlayerAttrInfo) }],
    SetPlayerInfoResponse: [307, {}],
    ReceiveDownloadPrizeRes: [308, {}],
    DelayTestRes: [309, DelayTestRes],
  },
}) {}
