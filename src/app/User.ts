import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { Locale } from '#core/text/Locale';
import { getTime } from '#core/time/serverTime';
import { EMenuFrameTabType } from '#enums';
import { type SettingMsg, UserService } from '#protocol/user';
import type { MessageOf } from '#protocol/wire';
import { Alert } from '#ui/kit/alert';
import { UserLooks } from './user/UserLooks';
import { UserNotices } from './user/UserNotices';
import { UserPower } from './user/UserPower';
import { UserPurse } from './user/UserPurse';

type Message<Name extends keyof (typeof UserService)['rows']['on']> = MessageOf<typeof UserService, Name>;

/** The player's own account: name and sex, the settings, and the main screen's tab. */
export class User extends CompBase {
  readonly looks = new UserLooks(this);
  readonly power = new UserPower(this);
  readonly purse = new UserPurse(this);
  readonly notices = new UserNotices(this);

  readonly evtSexUpdateMsg = new Event(this);
  readonly evtNameUpdateMsg = new Event(this);
  readonly evtUpdateSetting = new Event(this);
  readonly evtDownloadPrizedUpdate = new Event(this);
  /** The signature, the looks or the attributes that were chosen together have been saved. */
  readonly evtUserInfoUpdate = new Event(this);
  /** Asks the main screen for one of its tabs. */
  readonly evtMenuCheck = new Event<[tab: EMenuFrameTabType, flag?: boolean]>(this);
  /** The main screen shows another tab. */
  readonly evtMenuCheckUpdate = new Event1<EMenuFrameTabType>(this);

  guideService!: UserService;
  signature = '';
  /** When a running deletion of the account takes effect, on the server's clock. */
  zhuXiaoEndTime = 0;
  modifySexNum = 0;
  modifyNameNum = 0;
  menuFrameSelectTabType = EMenuFrameTabType.NONE;
  /** Milliseconds that the last test of the connection took there and back. */
  pingTime = 0;

  override onServerConnect(server: Server): void {
    this.guideService = new UserService(server)
      .on('SettingMsg', settings => this.takeSettings(settings))
      .on('UnsubscribeResponse', settings => this.update(settings, this.evtUpdateSetting))
      .on('CancelUnsubscribeResponse', () => this.update({ zhuXiaoEndTime: 0 }, this.evtUpdateSetting))
      .on('SetPlayerInfoResponse', () => this.evtUserInfoUpdate.trigger())
      .on('SaveSignatureResponse', saved => this.update(saved, this.evtUserInfoUpdate))
      .on('UpdateUserName', reply => this.onUpdateUserName(reply))
      .on('UpdateUserSex', reply => this.onUpdateUserSex(reply))
      .on('ReceiveDownloadPrizeRes', () => this.onDownloadPrized())
      .on('ReportPlayerResponse', () => Alert.show(Locale('player.reportDone')))
      .on('DelayTestRes', ({ time }) => (this.pingTime = getTime() - time));
  }

  private takeSettings(settings: SettingMsg): void {
    const { signature, modifyNameNum, modifySexNum, zhuXiaoEndTime } = settings;
    this.looks.takeSeenTimes(settings);
    this.update({ signature, modifyNameNum, modifySexNum, zhuXiaoEndTime }, this.evtUpdateSetting);
  }

  private update(news: Partial<SettingMsg>, event: Event): void {
    Object.assign(this, news);
    event.trigger();
  }

  private onUpdateUserName({ name, modifyNameNum }: Message<'UpdateUserName'>): void {
    this.dal.session.changePlayer({ name });
    this.modifyNameNum = modifyNameNum;
    this.evtNameUpdateMsg.trigger();
  }

  private onUpdateUserSex({ sex, modifySexNum }: Message<'UpdateUserSex'>): void {
    this.dal.session.changePlayer({ sex });
    this.modifySexNum = modifySexNum;
    this.evtSexUpdateMsg.trigger();
  }

  private onDownloadPrized(): void {
    this.dal.session.changePlayer({ downloadPrized: true });
    this.evtDownloadPrizedUpdate.trigger();
  }

  // Requests

  ModifyUserName(name: string): void {
    this.guideService.ModifyUserName({ name });
  }

  /** 0 male, 1 female. */
  ModifyUserSex(sex: number): void {
    this.guideService.ModifyUserSex({ sex });
  }

  SaveSignatureRequest(signature: string): void {
    this.guideService.SaveSignatureRequest({ signature });
  }

  /** `reason` is 1 to 3. */
  ReportPlayerRequest(playerId: number, reason: number): void {
    this.guideService.ReportPlayerRequest({ playerId, reason });
  }

  /** Begins the deletion of the account. */
  UnsubscribeRequest(): void {
    this.guideService.UnsubscribeRequest();
  }

  CancelUnsubscribeRequest(): void {
    this.guideService.CancelUnsubscribeRequest();
  }

  /** Claims the reward for having downloaded everything. */
  ReceiveDownloadPrizeReq(): void {
    this.guideService.ReceiveDownloadPrizeReq();
  }
}
