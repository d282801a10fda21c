import { CompBase } from '#core/CompBase';
import { Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ActivityService, type GetActDataResp } from '#protocol/activity';

export class Activity extends CompBase {
  activityService!: ActivityService;
  readonly evtActivityInfoEvent = new Event1<GetActDataResp>(this);

  override onServerConnect(server: Server): void {
    this.activityService = new ActivityService(server);
  }

  onGetActDataReq(_actId: number): void {}
}
