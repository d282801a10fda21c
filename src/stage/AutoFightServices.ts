import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type AutoStageFightInfoMsg, BoxService } from '#protocol/box';
import { MessageAutoResult } from '#ui/kit/queue/messages';

/** Whether the server fights the campaign's stages for the player, and its latest report on that. */
export class AutoFightServices extends CompBase {
  boxService!: BoxService;
  readonly eventAutoFightServiceUpdate = new Event(this);
  autoFightState = false;
  /** The player has ended the latest run, and no defeat. */
  isCalledBack = false;
  private _stageCompareDatas: AutoStageFightInfoMsg | null = null;
  private _result: MessageAutoResult | undefined;

  override onServerConnect(server: Server): void {
    this.boxService = new BoxService(server).on('AutoStageFightInfoMsg', report => this.onReport(report));
  }

  getAutoFightDatas(): AutoStageFightInfoMsg | null {
    return this._stageCompareDatas;
  }

  /** The state changes only with the answer. */
  onApplyAutoStageFightReq(start: boolean): void {
    this.isCalledBack = !start;
    this.boxService.AutoStageFightReq({ start });
  }

  private onReport(report: AutoStageFightInfoMsg): void {
    this.autoFightState = report.isAuto;
    // A result that waits for its window must not be emptied by a mere state, such as midnight brings.
    if (report.rewardInfo || this._result?.isFinish !== false) this._stageCompareDatas = report;
    this.eventAutoFightServiceUpdate.trigger();
    if (!report.rewardInfo) return;
    this._result = new MessageAutoResult();
    this.dal.mq.push(this._result);
  }
}
