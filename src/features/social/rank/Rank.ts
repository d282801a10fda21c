import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { RankV2Service } from '#protocol/rankV2';

export class Rank extends CompBase {
  rankV2Service!: RankV2Service;

  override onServerConnect(server: Server): void {
    this.rankV2Service = new RankV2Service(server);
  }
}
