import type { EChatType, EHeadResType } from '#enums';
import { PlayerCard } from './records';
import { RoleEquipmentInfo } from './roleEquip';
import { bool, enumOf, int32, int64, list, message, milliseconds, service, text } from './wire';

export class ChatShareArg extends message({ type: enumOf<EHeadResType>(), itemId: int32, quality: int32 }) {}

export class ChatShareGuild extends message({ guildId: int32, name: text, bannerId: text, level: int32 }) {}

export class ChatShareRecruit extends message({ shareArgs: list(ChatShareArg), point: int32 }) {}

export class ChatShareInfo extends message({
  shareGuildInfo: ChatShareGuild,
  shareRecruitInfo: ChatShareRecruit,
  shareEquipInfo: RoleEquipmentInfo,
}) {}

export class ChatInfo extends message({
  chatType: enumOf<EChatType>(),
  time: milliseconds,
  /** On the system channel the JSON text of a notice, unless something is shared. */
  content: text,
  playerId: int64,
  name: text,
  shareInfo: ChatShareInfo,
  /** Unique over all channels and realms. */
  id: int64,
  useIcon: int32,
  useFrame: int32,
  level: int32,
  /** For a private message: the other one of the two players, whoever spoke. */
  partnerId: int64,
}) {}

export class PrivateChatInfo extends message({
  playerId: int64,
  name: text,
  useIcon: int32,
  useFrame: int32,
  level: int32,
  /** The last message. */
  content: text,
  time: milliseconds,
  top: bool,
}) {}

/** A member's open request for help. */
export class GuildHelpInfo extends message({
  cid: int32,
  /** The asking member's player id. */
  helpId: int64,
  /** Helps received, and from whom. */
  times: int32,
  helpPid: list(int64),
  info: ChatInfo,
}) {}

export class GuildHelpRecord extends message({ playerInfo: PlayerCard, num: int32 }) {}

export class ChatPrivateTopReq extends message({
  playerId: int64,
  /** True pins it, false takes the pin off. */
  cancal: bool,
}) {}

export class ShareReq extends message({
  /** 1 equipment, 4 a recruitment, 8 the own guild. */
  type: int32,
  itemId: int32,
  channel: enumOf<EChatType>(),
  /** The drawn cards of a shared recruitment. */
  shareArgs: list(ChatShareArg),
}) {}

export class MyGuildHelpInfoResp extends message({
  /** 0 without a request. */
  cid: int32,
  times: int32,
  /** When the last request was made, and when it was repeated. */
  lastHelp: int64,
  lastHelp2: int64,
}) {}

export class ChatService extends service('ChatService', {
  send: {
    ChatRequest: [2561, { chatType: enumOf<EChatType>(), content: text, partnerId: int64 }],
    GetChatRequest: [2562, {}],
    GetChatPrivateListReq: [2568, {}],
    ChatPrivateTopReq: [2569, ChatPrivateTopReq],
    ChatPrivateRemoveReq: [2570, { playerId: int64 }],
    ChangeCrossChatGroupReq: [2571, {}],
    ShareReq: [2572, ShareReq],
    SendGuildHelpReq: [2575, { cid: int32, flag: bool }],
    DoGuildHelpReq: [2576, { helpId: int64 }],
    GetGuildHelpAwardReq: [2578, {}],
    GetGuildBeHelpInfoReq: [2581, {}, 'repeatable'],
  },
  on: {
    ChatResponse: [2561, { chat: list(ChatInfo) }],
    NoticeMsg: [2563, {}],
    GetNoticeMsg: [2564, {}],
    DelRepeatNoticeMsg: [2565, {}],
    JoinGuildNoticeChatMsg: [2566, {}],
    DelChatMsg: [2567, { chatType: enumOf<EChatType>() }],
    GetChatPrivateListRes: [2568, { infos: list(PrivateChatInfo) }],
    ChatPrivateTopRes: [2569, { playerId: int64, top: bool }],
    ChatPrivateRemoveRes: [2570, { playerId: int64 }],
    ChangeCrossChatGroupRes: [2571, {}],
    ShareResp: [2573, {}],
    SyncShare: [2574, {}],
    MyGuildHelpInfoResp: [2575, MyGuildHelpInfoResp],
    UpdateGuildHelpResp: [2577, { info: GuildHelpInfo }],
    GuildHelpListResp: [2579, { infos: list(GuildHelpInfo) }],
    GuildBeHelpInfoResp: [2581, { infos: list(GuildHelpRecord) }],
  },
}) {}
