import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { FriendService } from '#protocol/friend';

export class Friend extends CompBase {
  friendService!: FriendService;

  override onServerConnect(server: Server): void {
    this.friendService = new FriendService(server);
  }
}
