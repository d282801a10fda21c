import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ChatService } from '#protocol/chat';

export class Chat extends CompBase {
  chatService!: ChatService;

  override onServerConnect(server: Server): void {
    this.chatService = new ChatService(server);
  }
}
