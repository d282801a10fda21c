import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import { timestampMs } from '#core/time/serverTime';
import { SECOND } from '#core/time/units';
import { ErrorCode } from '#enums';
import type { ChatService, GuildHelpInfo, GuildHelpRecord } from '#protocol/chat';
import { type HelpTimes, nextHelpTime } from '../rules';
import { helpsGiven } from './helpsGiven';

/** The part of the chat model that knows who in the guild asks for help. */
export abstract class GuildHelp extends CompBase {
  chatService!: ChatService;
  /** Requests have come, gone or got on. */
  readonly evtGuildHelpUpdate = new Event(this);
  readonly evtSelfGuildUpdate = new Event(this);
  readonly evtGuildHelpRecords = new Event(this);
  private _guildHelpList: readonly GuildHelpInfo[] = [];
  private _guildHelpData: HelpTimes | null = null;
  private _guildHelpRecordList: readonly GuildHelpRecord[] = [];

  getHelpList(): readonly GuildHelpInfo[] {
    return this._guildHelpList;
  }

  getMySelfGuildHelpInfo(): GuildHelpInfo | undefined {
    return this._guildHelpList.find(({ helpId }) => helpId === this.ownId);
  }

  /** Those that still need help, the player's own among them. One without its row counts as done. */
  getOpenHelpList(): GuildHelpInfo[] {
    const awards = this.dal.tploader.guildHelpAwardTpl;
    return this._guildHelpList.filter(({ cid, times }) => times < (awards.getAwardTplById(cid)?.needHelpNum() ?? 0));
  }

  /** Open requests of others that the player has not helped yet; none once the day's helps are given. */
  getHelpableCount(): number {
    const { ownId } = this;
    if (helpsGiven.get()) return 0;
    return this.getOpenHelpList().filter(({ helpId, helpPid }) => helpId !== ownId && !helpPid.includes(ownId)).length;
  }

  /** The player has a request, and it has all its helps. */
  canClaimHelp(): boolean {
    const own = this.getMySelfGuildHelpInfo();
    return own !== undefined && !this.getOpenHelpList().includes(own);
  }

  /** Milliseconds until the player may ask again; 0 or less when nothing is in the way. */
  getGuildHelpTimes(): number {
    return this._guildHelpData ? nextHelpTime(this.dal.tploader, this._guildHelpData) - timestampMs() : 0;
  }

  /** Whether the player must still wait before asking for help again. The last second does not count. */
  isInHelpTime(): boolean {
    return this.getGuildHelpTimes() >= SECOND;
  }

  getGuildHelpRecordList(): readonly GuildHelpRecord[] {
    return this._guildHelpRecordList;
  }

  /** `flag` is true for a new request, and false for the open one once more. */
  onApplyGuildHelpReq(cid: number, flag: boolean): void {
    this.chatService.SendGuildHelpReq({ cid, flag });
  }

  onApplyDoGuildHelpReq(request: { readonly helpId: number }): void {
    this.chatService.DoGuildHelpReq(request);
  }

  onApplyGetGuildHelpAwardReq(): void {
    this.chatService.GetGuildHelpAwardReq();
  }

  onApplyGetGuildBeHelpInfoReq(): void {
    this.chatService.GetGuildBeHelpInfoReq();
  }

  protected listenForHelp(): void {
    this.dal.general.evtErrorCodeMsg.attach(this.onRefusal, this);
    this.chatService
      .on('GuildHelpListResp', ({ infos }) => this.storeRequests(infos))
      .on('UpdateGuildHelpResp', ({ info }) =>
        this.storeRequests(this._guildHelpList.map(one => (one.helpId === info?.helpId ? info : one))),
      )
      .on('MyGuildHelpInfoResp', times => {
        this._guildHelpData = times;
        this.evtSelfGuildUpdate.trigger();
        this.updateDot();
      })
      .on('GuildBeHelpInfoResp', ({ infos }) => {
        this._guildHelpRecordList = infos;
        this.evtGuildHelpRecords.trigger();
      });
  }

  protected updateDot(): void {
    this.dal.redPoint.updateRedPoint(['redPointChat']);
  }

  private onRefusal(code: ErrorCode): void {
    if (code !== ErrorCode.HELP_DAILY_LIMIT) return;
    helpsGiven.set(true);
    this.evtGuildHelpUpdate.trigger();
    this.updateDot();
  }

  private get ownId(): number {
    return this.dal.session.playerInfo?.playerId ?? 0;
  }

  private storeRequests(requests: readonly GuildHelpInfo[]): void {
    this._guildHelpList = requests;
    this.evtGuildHelpUpdate.trigger();
    this.updateDot();
  }
}
