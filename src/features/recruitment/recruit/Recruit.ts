import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { RecruitService } from '#protocol/recruit';

export class Recruit extends CompBase {
  recruitService!: RecruitService;

  override onServerConnect(server: Server): void {
    this.recruitService = new RecruitService(server);
  }
}
