import { ShareChat } from '#app/channels/share/ShareChat';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { Locale } from '#core/text/Locale';
import { EChatType } from '#enums';
import {
  type ChatInfo,
  type ChatPrivateTopReq,
  ChatService,
  type GuildHelpInfo,
  type PrivateChatInfo,
  type ShareReq,
} from '#protocol/chat';
import type { Draft } from '#protocol/wire';
import { Alert } from '#ui/kit/alert';
import { isSelf } from '#ui/people/isSelf';
import { GuildHelp } from './model/GuildHelp';
import { MarqueeQueue } from './model/MarqueeQueue';
import { isKnown, markUnread } from './model/marks';
import { noticeText } from './model/noticeText';
import { OwnLines } from './model/OwnLines';
import { chatLimit } from './rules';

/** With whom a private conversation is. */
export interface PrivateChat {
  readonly nickName: string;
  readonly playerId: number;
}

/** A line of a channel. Only the model makes help cards, so no text that somebody types can pass for one. */
export type ChatRecord = ChatInfo & { readonly help?: GuildHelpInfo };

/** What is shared in the system channel is a card like any other. */
export const isNotice = ({ chatType, shareInfo }: ChatInfo): boolean =>
  chatType === EChatType.CHAT_SYSTEM && !shareInfo;

/** The lines of all channels, the private conversations and the marquee's notices. They outlast a lost connection. */
export class Chat extends GuildHelp {
  readonly evtChatUpdate = new Event(this);
  readonly evtChatSetUpdate = new Event(this);
  /** The conversations have changed: one has come or gone, has a new last line, or was pinned. */
  readonly privateChatUpdate = new Event(this);
  /** A conversation is to be shown. */
  readonly evtOnOpenChatWin = new Event1<PrivateChat>(this);
  /** A conversation has opened from their list, or has given way to it. */
  readonly evtOnShowDetail = new Event1<boolean>(this);
  /** A player's card leads to the chat. */
  readonly evtOpenChat = new Event(this);
  /** A speaker's head was held. */
  readonly chatSomeOne = new Event1<ChatRecord>(this);
  /** False while a conversation's buttons are slid out. */
  readonly forbidScroll = new Event1<boolean>(this);
  /** A line was not said, and can be taken back. */
  readonly evtRefused = new Event(this);
  /** The server has taken a share. */
  readonly evtShared = new Event(this);
  readonly evtMarqueeStartUpdate = new Event(this);
  readonly shareCache = new ShareChat();
  readonly getChatSystemMsg = noticeText;
  currentChat: PrivateChat | null = null;

  /** By id, in the order of their arrival. */
  private readonly _chats = new Map<number, ChatInfo>();
  private _privateChats: readonly PrivateChatInfo[] = [];
  private readonly _marquee = new MarqueeQueue();
  private readonly _ownLines = new OwnLines();
  private _alreadyInitChat = false;
  private _isAlreadyEnterGame = false;

  override onInit(): void {
    this.dal.reconnectSuccessEvent.attach(() => {
      this._ownLines.loseAll();
      this.evtRefused.trigger();
    }, this);
  }

  override onServerConnect(server: Server): void {
    this.chatService = new ChatService(server)
      .on('ChatResponse', response => this.handChatResponse(response))
      .on('DelRepeatNoticeMsg', () => this._marquee.endReplay())
      .on('DelChatMsg', ({ chatType }) => this.forget(record => record.chatType === chatType))
      .on('GetChatPrivateListRes', ({ infos }) => this.storeConversations(infos))
      .on('ChatPrivateTopRes', ({ playerId, top }) =>
        this.storeConversations(this._privateChats.map(one => (one.playerId === playerId ? { ...one, top } : one))),
      )
      .on('ChatPrivateRemoveRes', ({ playerId }) => {
        this.forget(record => record.partnerId === playerId);
        this.storeConversations(this._privateChats.filter(one => one.playerId !== playerId));
      })
      .on('ShareResp', () => {
        Alert.show(Locale('share.channel.success'));
        this.evtShared.trigger();
      });
    this.listenForHelp();
    this.dal.general.generalService.on('ErrorCodeMsg', ({ msgId }) => {
      if (msgId !== ChatService.rows.send.ChatRequest[0]) return;
      this._ownLines.refuse();
      this.evtRefused.trigger();
    });
  }

  /** A reconnect and midnight bring lines again that are stored already. */
  handChatResponse({ chat }: { readonly chat: readonly ChatInfo[] }): void {
    const isHistory = !this._alreadyInitChat;
    const records = chat.filter(({ id }) => !this._chats.has(id));
    this._alreadyInitChat = true;
    if (records.length === 0) return;
    for (const record of isHistory ? records.filter(one => !isKnown(one)) : records) markUnread(record);
    for (const record of records) {
      this._chats.set(record.id, record);
      if (isSelf(record.playerId) && !record.shareInfo) this._ownLines.confirm(record);
      if (!isNotice(record)) continue;
      if (isHistory) this._marquee.addOld(record.content);
      else this._marquee.addNew(record.content);
    }
    this.updateDot();
    this.evtChatUpdate.trigger();
    this.triggerMarqueeStart();
  }

  /** The oldest first. Recruitment also shows the system's notices, and the guild its requests for help. */
  getChatsByType(channel: EChatType): ChatRecord[] {
    const of = (type: EChatType) => [...this._chats.values()].filter(({ chatType }) => chatType === type);
    const records: ChatRecord[] = of(channel);
    if (channel === EChatType.CHAT_RECURIT) records.push(...of(EChatType.CHAT_SYSTEM));
    if (channel === EChatType.CHAT_GUILD) {
      records.push(...this.getOpenHelpList().flatMap(help => (help.info ? { ...help.info, help } : [])));
    }
    return records.sort((a, b) => a.time - b.time);
  }

  /** Pinned ones first, then the latest. */
  getAllPrivateChatList(): PrivateChatInfo[] {
    return this._privateChats.toSorted((a, b) => Number(b.top) - Number(a.top) || b.time - a.time);
  }

  getPrivateChatsByPlayerId(playerId: number): ChatRecord[] {
    return this.getChatsByType(EChatType.CHAT_USER).filter(({ partnerId }) => partnerId === playerId);
  }

  getChatLimit(channel: EChatType): number {
    return chatLimit(this.dal.tploader, channel);
  }

  /** The JSON text of a notice, or an empty one. */
  getNextMarqueeMsg(): string {
    return this._marquee.next();
  }

  /** The marquee waits for the main screen, which says that the game has been entered. */
  triggerMarqueeStart(hasEnteredGame = false): void {
    this._isAlreadyEnterGame ||= hasEnteredGame;
    if (this._isAlreadyEnterGame) this.evtMarqueeStartUpdate.trigger();
  }

  /** A private line goes to the open conversation. */
  ChatRequest({ chatType, content }: Pick<ChatInfo, 'chatType' | 'content'>): void {
    const line = { chatType, content, partnerId: this.partnerIn(chatType) };
    this._ownLines.note(line);
    this.chatService.ChatRequest(line);
  }

  /** What was written for this channel, or for the open conversation, and not said. */
  takeBackLine(chatType: EChatType): string {
    return this._ownLines.takeBack({ chatType, partnerId: this.partnerIn(chatType) });
  }

  onApplyShareReq(request: Draft<ShareReq>): void {
    this.chatService.ShareReq(request);
  }

  onApplyChatPrivateTopReq(request: ChatPrivateTopReq): void {
    this.chatService.ChatPrivateTopReq(request);
  }

  onApplyChatPrivateRemoveReq(request: { readonly playerId: number }): void {
    this.chatService.ChatPrivateRemoveReq(request);
  }

  private partnerIn(channel: EChatType): number | undefined {
    return channel === EChatType.CHAT_USER ? this.currentChat?.playerId : 0;
  }

  private forget(isMeant: (record: ChatInfo) => boolean): void {
    for (const [id, record] of this._chats) if (isMeant(record)) this._chats.delete(id);
    this.evtChatUpdate.trigger();
  }

  private storeConversations(conversations: readonly PrivateChatInfo[]): void {
    this._privateChats = conversations;
    this.privateChatUpdate.trigger();
  }
}
