import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { XuanYuanService } from '#protocol/xuanYuan';

export class XuanYuanTai extends CompBase {
  xuanYuanService!: XuanYuanService;

  override onServerConnect(server: Server): void {
    this.xuanYuanService = new XuanYuanService(server);
  }
}
