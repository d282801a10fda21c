import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { MissionService } from '#protocol/mission';

export class Mission extends CompBase {
  missionService!: MissionService;

  override onServerConnect(server: Server): void {
    this.missionService = new MissionService(server);
  }
}
