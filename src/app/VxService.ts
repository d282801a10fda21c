import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { WXService } from '#protocol/wx';

/** The mini-game platform's reward for collecting the game. */
export class VxService extends CompBase {
  /** The server has answered the request for the reward. */
  readonly evtVXupdateEvent = new Event(this);
  wXService!: WXService;
  private _drawState = false;

  override onServerConnect(server: Server): void {
    this.wXService = new WXService(server)
      .on('WXCollectibleRewardResponse', ({ collectibleReward }) => {
        this._drawState = collectibleReward;
        this.evtVXupdateEvent.trigger();
      })
      .on('WXPlayerRecord', ({ collectibleReward }) => (this._drawState = collectibleReward));
  }

  /** Whether the reward was drawn, as the server last told. */
  get drawState(): boolean {
    return this._drawState;
  }

  applyDarwVx(): void {
    this.wXService.GetWXCollectibleReward();
  }
}
