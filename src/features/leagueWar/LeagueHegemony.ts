import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { firstTime } from '#core/storage/firstTime';
import { Locale } from '#core/text/Locale';
import { HEGEMONY_STATUS, HEGEMONY_STATUS2 } from '#enums';
import {
  type HegemonyContest,
  type HegemonyInfoResp,
  type HegemonyLeagueRank,
  type HegemonyMonthInfo,
  type HegemonyPreview,
  LeagueHegemonyService,
} from '#protocol/leagueHegemony';
import { Alert } from '#ui/kit/alert';
import { MessageLeagueAD } from '#ui/kit/queue/messages';
import { MONTHLY } from './season/rules';

/**
 * The league war's season: its phase, the own guild's registration and the five matches. It is kept when the connection
 * is lost, so that its window stays on the match that was chosen.
 */
export class LeagueHegemony extends CompBase {
  /** The season's state has come or changed, or the guild has registered. */
  readonly eventRegisterSuccess = new Event(this);
  /** The match of a day that was asked for. */
  readonly eventApplyRegisterHegemonyContest = new Event1<HegemonyContest>(this);
  readonly eventApplyRegisterPreviewContest = new Event(this);

  status = HEGEMONY_STATUS.NOT_BEGIN;
  status2 = HEGEMONY_STATUS2.NONE;
  /** 0 without a zone. */
  zoneId = 0;
  /** When the current phase ends; 0 without a season. */
  enrollRemain = 0;

  // Of the latest preview.
  weekContestList: readonly HegemonyContest[] = [];
  monthInfo: HegemonyMonthInfo | null = null;
  championInfo: HegemonyLeagueRank | null = null;

  private _service!: LeagueHegemonyService;
  private _season: HegemonyInfoResp | undefined;

  override onServerConnect(server: Server): void {
    this._service = new LeagueHegemonyService(server)
      .on('HegemonyInfoResp', season => this.onSeason(season))
      .on('SyncHegemonyStatusMsg', season => {
        this.onSeason(season);
        this.advertise();
      })
      .on('HegemonyEnrollResp', () => this.onEnrolled())
      .on('HegemonyContestPreviewResp', preview => this.onPreview(preview))
      .on('HegemonyContestRankResp', match => this.eventApplyRegisterHegemonyContest.trigger(match));
  }

  get isRegistered(): boolean {
    return this.status === HEGEMONY_STATUS.HAD_REGISTER;
  }

  /** The own guild could still enter the current match. */
  get isInvited(): boolean {
    return this.status2 === HEGEMONY_STATUS2.REGISTERING && !this.isRegistered && this.getRegisteState() > 0;
  }

  /** The four weekly matches, then the monthly one; none until the season is known. */
  getListData(): readonly HegemonyContest[] {
    const monthly = this._season?.monthInfo?.monthContest;
    return this._season && monthly ? [...this._season.weekContestList, monthly] : [];
  }

  currentMatchDay(): number {
    return this._season?.currentDay ?? 0;
  }

  /** The current match's place in the list, or -1. */
  get currentIndex(): number {
    return this.getListData().findIndex(({ data }) => data === this.currentMatchDay());
  }

  checkCurrentIsMonth(): boolean {
    return this.currentIndex === MONTHLY;
  }

  checkCanRegister(): boolean {
    return this._season?.canRegister ?? false;
  }

  /** The prosperity, then the members. */
  getLeagueRegisterConditions(): readonly number[] {
    return this._season?.conditions ?? [];
  }

  /** What the own guild has of each condition. */
  get conditionProgress(): readonly number[] {
    const { boom = 0, memberCount = 0 } = this.dal.guild.myGuildInfo ?? {};
    return [boom, memberCount];
  }

  checkFullCondition(): boolean {
    return this.getLeagueRegisterConditions().every((needed, index) => this.conditionProgress[index] >= needed);
  }

  /** 1 where the guild has or may get a part in the current match: the monthly one is for those who have qualified. */
  getRegisteState(): number {
    return Number(this.checkCurrentIsMonth() ? this.isRegistered : this.dal.guild.myGuildInfo !== undefined);
  }

  onApplyHegemonyInfoReq(): void {
    this._service.HegemonyInfoReq();
  }

  onApplyHegemonyEnrollReq(): void {
    this._service.HegemonyEnrollReq();
  }

  onApplyHegemonyContestPreviewReq(): void {
    this._service.HegemonyContestPreviewReq();
  }

  onApplyHegemonyContestRankReq(day: number): void {
    this._service.HegemonyContestRankReq({ data: day });
  }

  private onSeason(season: HegemonyInfoResp): void {
    this._season = season;
    this.status = season.status;
    this.status2 = season.status2;
    this.zoneId = season.zoneId;
    this.enrollRemain = season.enrollRemain;
    this.eventRegisterSuccess.trigger();
  }

  private onEnrolled(): void {
    this.status = HEGEMONY_STATUS.HAD_REGISTER;
    Alert.show(Locale('slg.season.registered'));
    this.eventRegisterSuccess.trigger();
  }

  private onPreview({ weekContestList, monthInfo, championInfo }: HegemonyPreview): void {
    this.weekContestList = weekContestList;
    this.monthInfo = monthInfo;
    this.championInfo = championInfo;
    this.eventApplyRegisterPreviewContest.trigger();
  }

  /** Once for each registration. It counts when its turn has come, since the game may be closed before. */
  private advertise(): void {
    if (!this.isInvited) return;
    const { session, typeMQ } = this.dal;
    const key = `leagueWarAdvert_${session.playerId}`;
    const message = new MessageLeagueAD();
    message.isDue = () => this.isInvited && firstTime(key, this.currentMatchDay());
    typeMQ.push(message);
  }
}
