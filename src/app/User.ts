import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Event, Event1, Event2 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { getTime } from '#core/time/serverTime';
import { EHeadResType, EItemType, EMenuFrameTabType, EWindowType } from '#enums';
import type { GameNoticeInfo, UserService } from '#protocol/user';
import type { MessageOf } from '#protocol/wire';
import { Alert } from '#ui/kit/alert';
import { MessagePowerUp } from '#ui/kit/queue/messages';
import { WindowKit } from '#ui/kit/WindowKit';
import { boxFor } from './user/boxFor';
import { UserLooks } from './user/UserLooks';

type Message<Name extends keyof (typeof UserService)['rows']['on']> = MessageOf<typeof UserService, Name>;

/** The player's own account. */
export class User extends UserLooks {
  readonly evtUserPowerUpdate = new Event2<number, number>(this);
  readonly evtSexUpdateMsg = new Event(this);
  readonly evtNameUpdateMsg = new Event(this);
  readonly evtUpdateSetting = new Event(this);
  readonly evtDownloadPrizedUpdate = new Event(this);
  /** The list of notices has arrived. */
  readonly eventGameNotice = new Event(this);
  /** The notice window has opened. */
  readonly eventGameNotice1 = new Event(this);
  readonly noticeClickTabs = new Event1<{ data: GameNoticeInfo; selected: number }>(this);
  /** Asks the main screen for one of its tabs. */
  readonly evtMenuCheck = new Event<[tab: EMenuFrameTabType, flag?: boolean]>(this);
  /** The main screen shows another tab. */
  readonly evtMenuCheckUpdate = new Event1<EMenuFrameTabType>(this);

  userPower = 0;
  /** Changes of power then push no popup. */
  isShowPowerTips = false;
  /** -1 until it is reported. */
  currentSex = -1;
  signature = '';
  /** When a running deletion of the account takes effect, on the server's clock. */
  zhuXiaoEndTime = 0;
  modifySexNum = 0;
  modifyNameNum = 0;
  menuFrameSelectTabType = EMenuFrameTabType.NONE;
  pingTime = 0;
  private _notices: readonly GameNoticeInfo[] = [];
  private _powerMessage: MessagePowerUp | undefined;
  /** A change that waits until the popup queue is free. */
  private _heldPower: { readonly old: number; power: number } | undefined;

  override onServerConnect(server: Server): void {
    super.onServerConnect(server);
    this.guideService
      .on('UserPowerUpdate', ({ power }) => this.onUserPowerUpdate(power))
      .on('SettingMsg', settings => this.takeSettings(settings))
      .on('UnsubscribeResponse', settings => this.update(settings, this.evtUpdateSetting))
      .on('CancelUnsubscribeResponse', () => this.update({ zhuXiaoEndTime: 0 }, this.evtUpdateSetting))
      .on('SaveSignatureResponse', saved => this.update(saved, this.evtUserInfoUpdate))
      .on('UpdateUserName', reply => this.onUpdateUserName(reply))
      .on('UpdateUserSex', reply => this.onUpdateUserSex(reply))
      .on('ReceiveDownloadPrizeRes', () => this.onDownloadPrized())
      .on('GetGameNoticeResponse', ({ infos }) => this.takeNotices(infos))
      .on('ReportPlayerResponse', () => Alert.show(Locale('player.reportDone')))
      .on('DelayTestRes', ({ time }) => (this.pingTime = getTime() - time));
  }

  // Power

  /** The queue is free again: what was held back shows as one change. */
  unLockPower(): void {
    const held = this._heldPower;
    this._heldPower = undefined;
    if (held) this.tellPower(held.old, held.power);
  }

  /** A change that still waits is told with this one: a popup for each level would hold up all others for minutes. */
  private tellPower(old: number, power: number): void {
    const { mq } = this.dal;
    const last = this._powerMessage;
    this._powerMessage = new MessagePowerUp(last && mq.withdraw(last) ? last.oldPower : old, power);
    mq.push(this._powerMessage);
  }

  private onUserPowerUpdate(power: number): void {
    const old = this.userPower;
    this.userPower = power;
    this.evtUserPowerUpdate.trigger(old, power);
    const isWishing = WindowKit.instance.getWindow(EWindowType.SHUI_YUE_DONG_TIAN_UPLIFT_TREE_WISH) !== undefined;
    if (old === 0 || old === power || this.isShowPowerTips || isWishing) return;
    if (!this.dal.mq.isLock()) this.tellPower(old, power);
    else if (this._heldPower) this._heldPower.power = power;
    else this._heldPower = { old, power };
  }

  // Costs

  /** The owned amount of an item for `GOODS`, else of a resource. */
  getResourceOrGoodsAmount(type: EHeadResType, itemId = 0): number {
    if (type === EHeadResType.GOODS) return dal.goods.getFreeAmount(itemId);
    return this.dal.general.getResourceAmountByType(type);
  }

  /** With `showTips` the player is offered a box that holds what is missing, or told its name. */
  checkCostEnough(costList: readonly ItemIconParamsInfo[], showTips = false): boolean {
    const lack = this.lackOf(costList);
    if (lack && showTips && !this.checkOpenItemView(lack)) this.tellLack(lack);
    return !lack;
  }

  /** With `showTips` the player is only told what is missing. */
  checkCostEnough2(costList: readonly ItemIconParamsInfo[], showTips = false): boolean {
    const lack = this.lackOf(costList);
    if (lack && showTips) this.tellLack(lack);
    return !lack;
  }

  /** Offers a box from the bag that yields what a cost asks for; answers whether there is one. */
  checkOpenItemView(cost: ItemIconParamsInfo): boolean {
    const box = boxFor(cost, dal.goods.getBagItemsByType(EItemType.PROP));
    if (!box) return false;
    const info = new ItemIconParamsInfo(EHeadResType.GOODS, box.itemId, box.amount, { scale: 0.8 });
    dal.goods.openItemUseTips(info);
    return true;
  }

  private lackOf(costList: readonly ItemIconParamsInfo[]): ItemIconParamsInfo | undefined {
    return costList.find(({ type, itemId, amount }) => this.getResourceOrGoodsAmount(type, itemId) < amount);
  }

  private tellLack({ name }: ItemIconParamsInfo): void {
    Alert.show(LocaleFormat('common_consume_not_enough', name));
  }

  // Everything else that the server tells

  getNoticeListData(): readonly GameNoticeInfo[] {
    return this._notices;
  }

  private takeNotices(infos: readonly GameNoticeInfo[]): void {
    this._notices = infos;
    this.eventGameNotice.trigger();
  }

  /** Among them are the times at which the player last looked at portraits and frames. */
  private takeSettings(settings: Message<'SettingMsg'>): void {
    this.update(settings, this.evtUpdateSetting);
    this.announceNews();
  }

  private update(news: Partial<Message<'SettingMsg'>>, event: Event): void {
    Object.assign(this, news);
    event.trigger();
  }

  private onUpdateUserName({ name, modifyNameNum }: Message<'UpdateUserName'>): void {
    const { playerInfo } = this.dal.session;
    if (playerInfo) playerInfo.name = name;
    this.modifyNameNum = modifyNameNum;
    this.evtNameUpdateMsg.trigger();
  }

  private onUpdateUserSex({ sex, modifySexNum }: Message<'UpdateUserSex'>): void {
    const { playerInfo } = this.dal.session;
    if (playerInfo) playerInfo.sex = sex;
    this.currentSex = sex;
    this.modifySexNum = modifySexNum;
    this.evtSexUpdateMsg.trigger();
  }

  private onDownloadPrized(): void {
    const { playerInfo } = this.dal.session;
    if (playerInfo) playerInfo.downloadPrized = true;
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
