import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { EHeadResType, ERankType } from '#enums';
import { type HonorRecordInfo, HonorService, type HonorTargetInfo, type HonorTargetPreviewRes } from '#protocol/honor';
import { type EHonorStage, HONOR_TICKETS } from './rules';

export interface HonorInfo {
  /** Free challenges made today. */
  readonly todayNum: number;
  readonly stage: EHonorStage;
}

/** The honor house. It keeps the hall's state, also when the connection is lost, and passes all other answers on. */
export class HonorHouse extends CompBase {
  readonly evtChallengeEvent = new Event1<readonly HonorTargetInfo[]>(this);
  /** The own reports and those of the top alike. */
  readonly evtBattleRecordEvent = new Event1<readonly HonorRecordInfo[]>(this);
  readonly evtInfoEvent = new Event1<HonorInfo>(this);
  readonly evtForamtionPreview = new Event1<HonorTargetPreviewRes>(this);
  readonly evtUpdateRedPoint = new Event(this);
  private _honorHouse!: HonorService;
  private _info: HonorInfo | undefined;

  get info(): HonorInfo | undefined {
    return this._info;
  }

  override onServerConnect(server: Server): void {
    this._honorHouse = new HonorService(server)
      .on('HonorTargetsRes', ({ targets }) => {
        this.evtChallengeEvent.trigger(targets);
        this.evtUpdateRedPoint.trigger();
      })
      .on('HonorTopBattleRecordRes', ({ records }) => this.evtBattleRecordEvent.trigger(records))
      .on('HonorSelfBattleRecordRes', ({ records }) => this.evtBattleRecordEvent.trigger(records))
      .on('HonorInfoRes', info => {
        this._info = info;
        this.evtInfoEvent.trigger(info);
        this.evtUpdateRedPoint.trigger();
      })
      .on('HonorTargetPreviewRes', preview => this.evtForamtionPreview.trigger(preview));
    this.watchForDot();
  }

  onGetHonorTargetsReq(): void {
    this._honorHouse.HonorTargetsReq();
  }

  onGetHonorChallenge(targetId: number, skip = false): void {
    this._honorHouse.HonorChallenge({ targetId, skip });
  }

  onGetHonorTopBattleRecordReq(): void {
    this._honorHouse.HonorTopBattleRecordReq();
  }

  onGetHonorSelfBattleRecordReq(): void {
    this._honorHouse.HonorSelfBattleRecordReq();
  }

  onGetHonorInfoReq(): void {
    this._honorHouse.HonorInfoReq();
  }

  onGetHonorTargetPreviewReq(targetId: number): void {
    this._honorHouse.HonorTargetPreviewReq({ targetId });
  }

  /** Free ones and tickets together. */
  getHonorHouseChallengeCount(): number {
    const { tploader, general } = this.dal;
    const free = tploader.recoverResourceTpl.getTplById(HONOR_TICKETS)?.init() ?? 0;
    return free + general.getResourceAmountByType(EHeadResType.HONOR_TICKET) - (this._info?.todayNum ?? 0);
  }

  private watchForDot(): void {
    const { general, rank, redPoint } = this.dal;
    for (const event of [this.evtUpdateRedPoint, general.evtRecoverResource, rank.evtRankUpdate])
      event.detachForObject(this);
    this.evtUpdateRedPoint.attach(() => redPoint.updateRedPoint(['honorHouse']), this);
    general.evtRecoverResource.attach(() => this.evtUpdateRedPoint.trigger(), this);
    rank.evtRankUpdate.attach((type, page) => {
      if (type === ERankType.HONOR_HOUSE && page === 1) this.evtUpdateRedPoint.trigger();
    }, this);
  }
}
