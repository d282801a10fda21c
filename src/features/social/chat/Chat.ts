import { ShareChat } from '#app/channels/share/ShareChat';
import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ChatService, type ShareReq } from '#protocol/chat';
import type { Draft } from '#protocol/wire';

/** With whom a private conversation is. */
export interface PrivateChat {
  readonly nickName: string;
  readonly playerId: number;
}

export class Chat extends CompBase {
  chatService!: ChatService;
  readonly evtMarqueeStartUpdate = new Event(this);
  readonly shareCache = new ShareChat();
  readonly evtOnOpenChatWin = new Event1<PrivateChat>(this);
  currentChat: PrivateChat | null = null;

  override onServerConnect(server: Server): void {
    this.chatService = new ChatService(server);
  }

  /** The JSON text of a notice, or an empty one. */
  getNextMarqueeMsg(): string {
    return '';
  }

  /** The rich text of a notice. */
  getChatSystemMsg(_notice: unknown, _forMarquee = false): string {
    return '';
  }

  onApplyShareReq(_request: Draft<ShareReq>): void {}

  triggerMarqueeStart(_isFirst: boolean): void {}
}
