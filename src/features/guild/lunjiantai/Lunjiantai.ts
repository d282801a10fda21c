import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { LjtPosInfo } from '#protocol/lunjiantai';
import { type GetLjtInfoResp, LunjiantaiService } from '#protocol/lunjiantai';

export class Lunjiantai extends CompBase {
  lunjiantaiService!: LunjiantaiService;
  /** Instance ids of the roles that may not fight. */
  banList: readonly number[] = [];
  ljtInfo: GetLjtInfoResp | undefined;
  /** Of the round's present state. */
  endTime = 0;
  readonly evtGetLjtInfoResp = new Event(this);

  override onServerConnect(server: Server): void {
    this.lunjiantaiService = new LunjiantaiService(server);
  }

  getInfoByPos(_pos: number, _isOwnSide: boolean): LjtPosInfo | undefined {
    return undefined;
  }

  GetLjtInfoReq(_flag: boolean): void {}

  GetLjtPRankReq(): void {}

  /** Queues the season's notice, if it is due. */
  openNoticeView(): void {}
}
