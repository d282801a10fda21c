import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ActivityService } from '#protocol/activity';

export class Activity extends CompBase {
  activityService!: ActivityService;

  override onServerConnect(server: Server): void {
    this.activityService = new ActivityService(server);
  }
}
