import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { type GetLjtInfoResp, LunjiantaiService } from '#protocol/lunjiantai';

export class Lunjiantai extends CompBase {
  lunjiantaiService!: LunjiantaiService;
  ljtInfo: GetLjtInfoResp | undefined;

  override onServerConnect(server: Server): void {
    this.lunjiantaiService = new LunjiantaiService(server);
  }
}
