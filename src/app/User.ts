import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { UserService } from '#protocol/user';

export class User extends CompBase {
  userService!: UserService;

  override onServerConnect(server: Server): void {
    this.userService = new UserService(server);
  }
}
