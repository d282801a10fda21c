import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { LjtPosInfo } from '#protocol/lunjiantai';
import { type GetLjtInfoResp, LunjiantaiService } from '#protocol/lunjiantai';

export class Lunjiantai extends CompBase {
  lunjiantaiService!: LunjiantaiService;
  /** Instance ids of the roles that may not fight. */
  banList: readonly number[] = [];
  ljtInfo: GetLjtInfoResp | undefined;

  override onServerConnect(server: Server): void {
    this.lunjiantaiService = new LunjiantaiService(server);
  }

  getInfoByPos(_pos: number, _isOwnSide: boolean): LjtPosInfo | undefined {
    return undefined;
  }

  GetLjtInfoReq(_flag: boolean): void {}
}
