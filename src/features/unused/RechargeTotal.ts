import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type GetRechargeTotalMsg, RechargeTotalService } from '#protocol/unused/purchases';

/** Rewards for what is spent during a campaign. The hub does not create it, since no screen shows such a campaign. */
export class RechargeTotal extends CompBase {
  readonly evtInfoUpdate = new Event(this);
  readonly evtEndUpdate = new Event(this);
  private _service!: RechargeTotalService;
  private _info: GetRechargeTotalMsg | undefined;

  override onServerConnect(server: Server): void {
    this._service = new RechargeTotalService(server)
      .on('GetRechargeTotalMsg', info => {
        this._info = info;
        this.evtInfoUpdate.trigger();
      })
      .on('RechargeTotalRewardsResponse', ({ id }) => {
        this._info?.rewardList.push(id);
        this.evtInfoUpdate.trigger();
      })
      .on('RechargeTotalUpdateMag', ({ rechargeNum, itemInfos }) => {
        if (this._info) Object.assign(this._info, { rechargeNum, itemInfos });
        this.evtInfoUpdate.trigger();
      })
      .on('RechargeTotalDeleteMag', () => this.evtEndUpdate.trigger());
  }

  get info(): GetRechargeTotalMsg | undefined {
    return this._info;
  }

  RechargeTotalRewardsRequest(id: number): void {
    this._service.RechargeTotalRewardsRequest({ id });
  }
}
