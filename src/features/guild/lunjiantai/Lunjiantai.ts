import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { getEndTimeByContinueTime } from '#core/time/serverTime';
import {
  type BattlefieldInfoResp,
  type GetLjtGRankResp,
  type GetLjtInfoResp,
  type GetLjtPRankResp,
  type LjtPosInfo,
  LunjiantaiService,
} from '#protocol/lunjiantai';
import { MessageLunjiantaiNotice } from '#ui/kit/queue/messages';
import { isSelf } from '#ui/people/isSelf';
import { ATTACKS_FOR_PRIZE, attacksAllowed, ELjtState, gradeOf } from './rules';

/** Differs where two infos are about different fields. */
const fieldOf = (info: GetLjtInfoResp | undefined) => `${info?.state} ${info?.ginfo.map(({ gid }) => gid)}`;

/**
 * The round of two guilds on the sword platform. Its records are kept when the connection is lost, until the server
 * sends new ones.
 */
export class Lunjiantai extends CompBase {
  readonly evtGetLjtInfoResp = new Event(this);
  readonly evtBattlefieldInfoResp = new Event(this);
  readonly evtGetLjtPRankResp = new Event(this);
  readonly evtGetLjtGRankResp = new Event(this);
  ljtInfo: GetLjtInfoResp | undefined;
  /** Of the round's present state. */
  endTime = 0;
  battlefieldInfo: BattlefieldInfoResp | undefined;
  pointRank: GetLjtPRankResp | undefined;
  /** As the player has last seen it. */
  lastPRankInfo: GetLjtPRankResp | undefined;
  factionRank: GetLjtGRankResp | undefined;
  private _service!: LunjiantaiService;

  override onServerConnect(server: Server): void {
    const askAgain = () => this.GetLjtInfoReq(false);
    this._service = new LunjiantaiService(server)
      .on('GetLjtInfoResp', info => this.onInfo(info))
      .on('EnrollResp', askAgain)
      .on('LunjiantaiStateResp', askAgain)
      .on('GetLjtAwardResp', askAgain)
      .on('AttackEnemyResp', askAgain)
      .on('BattlefieldInfoResp', field => {
        this.battlefieldInfo = field;
        this.evtBattlefieldInfoResp.trigger();
      })
      .on('GetLjtPRankResp', ranks => {
        this.pointRank = ranks;
        this.evtGetLjtPRankResp.trigger();
      })
      .on('GetLjtGRankResp', ranks => {
        this.factionRank = ranks;
        this.evtGetLjtGRankResp.trigger();
      });
  }

  /** Instance ids of the roles that may not fight. */
  get banList(): readonly number[] {
    return this.ljtInfo?.banList ?? [];
  }

  get ownGrade(): number {
    return this.getStageByScore(this.gradePoints);
  }

  get isInBattle(): boolean {
    return this.ljtInfo?.state === ELjtState.BATTLE;
  }

  get attacksLeft(): number {
    return Math.max(0, attacksAllowed(this.dal.tploader, this.gradePoints) - (this.ljtInfo?.attTimes ?? 0));
  }

  /** The dot and the claim each ask for a score besides. */
  get isResultDue(): boolean {
    return this.ljtInfo?.state === ELjtState.ENDED && this.ljtInfo.awardState1 === 0;
  }

  get isProgressDue(): boolean {
    return this.ljtInfo?.awardState2 === 0 && this.ljtInfo.totalAttTimes >= ATTACKS_FOR_PRIZE;
  }

  getStageByScore(score: number): number {
    return gradeOf(this.dal.tploader, score);
  }

  getSelfRankInfo(): LjtPosInfo | undefined {
    return this.battlefieldInfo?.info1?.pInfo.find(({ info }) => isSelf(info?.playerId));
  }

  getInfoByPos(pos: number, isOwnSide: boolean): LjtPosInfo | undefined {
    const side = isOwnSide ? this.battlefieldInfo?.info1 : this.battlefieldInfo?.info2;
    return side?.pInfo.find(member => member.pos === pos);
  }

  /** The player's row; -1 without one. */
  getSelfPRankInfo(): number {
    return this.pointRank?.prank1.findIndex(({ info }) => isSelf(info?.playerId)) ?? -1;
  }

  /** The score that fills a bar of the personal ranks. */
  getMaxScore(): number {
    const { prank1 = [], prank2 = [] } = this.pointRank ?? {};
    return Math.max(0, ...[...prank1, ...prank2].map(({ score }) => score));
  }

  /** The last battle had an opponent, and so a result to show. */
  isShowIcon(): boolean {
    const { state, ginfo = [] } = this.ljtInfo ?? {};
    return (state === ELjtState.CLOSED || state === ELjtState.ENDED) && ginfo.length > 1;
  }

  /** The queue shows it once a day, during the battle. */
  openNoticeView(): void {
    this.dal.typeMQ.push(new MessageLunjiantaiNotice());
  }

  noteRanksSeen(): void {
    this.lastPRankInfo = this.pointRank;
  }

  GetLjtInfoReq(flag: boolean): void {
    this._service.GetLjtInfoReq({ flag });
  }

  EnrollReq(type: number): void {
    this._service.EnrollReq({ type });
  }

  AttackEnemyReq(index: number): void {
    this._service.AttackEnemyReq({ index });
  }

  GetLjtPRankReq(): void {
    this._service.GetLjtPRankReq();
  }

  GetLjtGRankReq(): void {
    this._service.GetLjtGRankReq();
  }

  GetLjtAwardReq(type: number): void {
    this._service.GetLjtAwardReq({ type });
  }

  private get gradePoints(): number {
    return this.ljtInfo?.ginfo.at(0)?.dwScore ?? 0;
  }

  private onInfo(info: GetLjtInfoResp): void {
    if (fieldOf(info) !== fieldOf(this.ljtInfo)) {
      this.battlefieldInfo = undefined;
      if (info.state !== ELjtState.ENDED) this.lastPRankInfo = undefined;
    }
    this.ljtInfo = info;
    this.endTime = getEndTimeByContinueTime(info.keepTime);
    this.evtGetLjtInfoResp.trigger();
    this.dal.redPoint.updateRedPoint(['lunjiantai']);
  }
}
