import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { EActivityType, EGuiGuFreelyGiftType as Gift } from '#enums';
import type { ActGiftInfo } from '#protocol/actGift';
import {
  ActivityService,
  type BuyPassResp,
  type GetActDataResp,
  type RandomEventResp,
  type RollDiceResp,
} from '#protocol/activity';
import type { ActTaskInfo } from '#protocol/actTask';
import {
  Base_ActivityInfo,
  createActivityInfo,
  GuiGuActivityInfo,
  mergeById,
  PassActivityInfo,
  type RecordOf,
  type RecordType,
  redPointKeysOf,
  SmeltMedalActivityInfo,
  WishActivityInfo,
  WitchAdventureActivityInfo,
} from './records';

const LOGIN_PASSES = [Gift.BADGE_LOGIN_PASS, Gift.WISH_LOGIN_PASS];
const WEEK_CARDS = [Gift.WEEK_CARD, Gift.PRAY_HOUSE_WEEK_CARD];

/** The record of each running activity, and the requests that change them. */
export class Activity extends CompBase {
  /** After every change of a record. The events below follow it. */
  readonly evtActivityInfoEvent = new Event1<Base_ActivityInfo>(this);
  readonly evtLoginAwardEvent = new Event1<Base_ActivityInfo>(this);
  readonly evtExclusiveGiftEvent = new Event(this);
  readonly evtWeeklyCardEvent = new Event(this);
  readonly evtSmeltLoginUpdate = new Event(this);
  readonly evtSmeltBadgeUpdate = new Event(this);
  readonly evtHuaDengUseDiceUpdate = new Event1<RollDiceResp>(this);
  readonly evtHuaDengGetStarUpdate = new Event(this);
  readonly evtHuaDengSelectFinalStarAward = new Event(this);
  readonly evtHuaDengRandomEventpdate = new Event1<RandomEventResp>(this);
  private _service!: ActivityService;
  private readonly _records = new Map<number, Base_ActivityInfo>();

  override onServerConnect(server: Server): void {
    this._service = new ActivityService(server);
    this.listenForSharedAnswers();
    this.listenForPasses();
    this.listenForBadges();
    this.listenForWishList();
    this.listenForLanternStreet();
    const { evtActivityDeleteUpdate } = this.dal.activityV2;
    evtActivityDeleteUpdate.detachForObject(this);
    evtActivityDeleteUpdate.attach(this.dropRecords, this);
  }

  getActivityData(actId: number): Base_ActivityInfo | undefined {
    return this._records.get(actId);
  }

  /** The record of the activity of a type that runs now, once it has come. */
  recordOf<T extends RecordType>(type: T): RecordOf<T> | undefined {
    const info = this.dal.activityV2.getActivityForType(type);
    const record = info && this._records.get(info.id);
    return record?.type === type ? (record as RecordOf<T>) : undefined;
  }

  updateActivityGiftInfo(gifts: readonly ActGiftInfo[], actId: number): void {
    this.change(actId, Base_ActivityInfo, record => mergeById(record.gift, gifts));
  }

  updateActivityTaskInfo(tasks: readonly ActTaskInfo[], actId: number): void {
    this.change(actId, Base_ActivityInfo, record => mergeById(record.taskList, tasks));
  }

  /** Changes a record, if there is one of that class, and tells of it. Answers the record. */
  change<Record extends Base_ActivityInfo>(
    actId: number,
    kind: new (actId: number) => Record,
    apply: (record: Record) => unknown,
  ): Record | undefined {
    const record = this._records.get(actId);
    if (!(record instanceof kind)) return undefined;
    apply(record);
    this.evtActivityInfoEvent.trigger(record);
    this.dal.redPoint.updateRedPoint(redPointKeysOf(record.type));
    return record;
  }

  // Dots of the login days: of one day, or of any

  checkWishListSignRedPoint(day?: number): boolean {
    return this.recordOf(EActivityType.WISH_LIST)?.hasSignDot(day) ?? false;
  }

  checkSmeltMedalSignRedPoint(day?: number): boolean {
    return this.recordOf(EActivityType.SMELT_MEDAL)?.hasLoginAward(day) ?? false;
  }

  checkPrayHouseSignRedPoint(day?: number): boolean {
    return this.recordOf(EActivityType.PRAY_HOUSE)?.hasLoginAward(day) ?? false;
  }

  checkHuaDnegSignRedPoint(day?: number): boolean {
    return this.recordOf(EActivityType.WITCH_ADVENTURE)?.hasLoginAward(day) ?? false;
  }

  // Requests

  onGetActDataReq(actId: number): void {
    this._service.GetActDataReq({ actId });
  }

  GetLoginAwardReq(actId: number, ids: readonly number[]): void {
    this._service.GetLoginAwardReq({ actId, ids });
  }

  /** Claims all days that are due. */
  GetWeekCardAwardReq(actId: number): void {
    this._service.GetWeekCardAwardReq({ actId });
  }

  /** Claims all levels of the passport that are due. */
  GgzhTreasureAwardReq(actId: number): void {
    this._service.GgzhTreasureAwardReq({ actId });
  }

  /** Begins a trial or the fight against the wish boss: the activity tells which. */
  GgzhChallengeReq(actId: number, id: number, slots: readonly number[]): void {
    this._service.GgzhChallengeReq({ actId, id, slots });
  }

  GetBadgeLoginAwardReq(actId: number, ids: readonly number[]): void {
    this._service.GetBadgeLoginAwardReq({ actId, ids });
  }

  GetBaiLianBadgeAwardReq(actId: number, ids: readonly number[]): void {
    this._service.GetBaiLianBadgeAwardReq({ actId, ids });
  }

  BadgeShopExchangeReq(actId: number, id: number, num: number): void {
    this._service.BadgeShopExchangeReq({ actId, id, num });
  }

  onExclusiveGiftSureReq(actId: number, roleId: number): void {
    this._service.ExclusiveGiftSureReq({ actId, roleId });
  }

  /** `dice` is 0 for an ordinary roll, else the face that was picked. */
  onGetRoleDiceReq(actId: number, dice: number): void {
    this._service.RollDiceReq({ actId, dice });
  }

  onGetAdventureStarAwardReq(actId: number, id: number): void {
    this._service.GetAdventureStarAwardReq({ actId, id });
  }

  onSelectStarAwardReq(actId: number, index: number): void {
    this._service.SelectStarAwardReq({ actId, index });
  }

  onFetchRandomEventReq(actId: number, index: number): void {
    this._service.RandomEventReq({ actId, index });
  }

  // Answers

  private listenForSharedAnswers(): void {
    this._service
      .on('GetActDataResp', data => this.store(data))
      .on('BuyPassResp', answer => this.change(answer.actId, Base_ActivityInfo, record => openLine(record, answer)))
      .on('GetLoginAwardResp', ({ actId, info }) => {
        const changed = this.change(actId, Base_ActivityInfo, record => record.updateLoginAward(info));
        if (changed) this.evtLoginAwardEvent.trigger(changed);
      })
      .on('GetWeekCardAwardResp', ({ actId, info }) => {
        this.change(actId, Base_ActivityInfo, record => {
          if (info) record.wkcardInfo = info;
        });
        this.evtWeeklyCardEvent.trigger();
      });
  }

  private listenForPasses(): void {
    this._service
      .on('GgzhTreasureResp', ({ actId, treasure }) =>
        this.change(actId, PassActivityInfo, record => {
          if (treasure) record.treasure = treasure;
        }),
      )
      .on('GgzhChallengeResp', ({ actId, challenge }) =>
        this.change(actId, GuiGuActivityInfo, record => {
          if (challenge) record.activityInfo.ggzh.challenge = challenge;
        }),
      );
  }

  private listenForBadges(): void {
    this._service
      .on('GetBadgeLoginAwardResp', ({ actId, info }) => {
        this.change(actId, SmeltMedalActivityInfo, record => record.updateLoginAward(info));
        this.evtSmeltLoginUpdate.trigger();
      })
      .on('GetBaiLianBadgeAwardResp', ({ actId, blAward }) => {
        this.change(actId, SmeltMedalActivityInfo, record => Object.assign(record, { blAward }));
        this.evtSmeltBadgeUpdate.trigger();
      })
      .on('BadgeShopExchangeResp', ({ actId, shopNum }) =>
        this.change(actId, SmeltMedalActivityInfo, record => Object.assign(record, { shopNum })),
      );
  }

  private listenForWishList(): void {
    this._service.on('ExclusiveGiftSureResp', ({ actId, exGiftInfo }) => {
      this.change(actId, WishActivityInfo, record => {
        if (exGiftInfo) record.exGiftInfo = exGiftInfo;
      });
      this.evtExclusiveGiftEvent.trigger();
    });
  }

  private listenForLanternStreet(): void {
    const storeBoard = ({ actId, advInfo }: Pick<RollDiceResp, 'actId' | 'advInfo'>) =>
      this.change(actId, WitchAdventureActivityInfo, record => record.updateBoard(advInfo));
    this._service
      .on('RollDiceResp', roll => storeBoard(roll) && this.evtHuaDengUseDiceUpdate.trigger(roll))
      .on('GetAdventureStarAwardResp', answer => storeBoard(answer) && this.evtHuaDengGetStarUpdate.trigger())
      .on('SelectStarAwardResp', answer => storeBoard(answer) && this.evtHuaDengSelectFinalStarAward.trigger())
      .on('RandomEventResp', card => storeBoard(card) && this.evtHuaDengRandomEventpdate.trigger(card));
  }

  private store(data: GetActDataResp): void {
    if (!this._records.has(data.actId)) this._records.set(data.actId, createActivityInfo(data));
    this.change(data.actId, Base_ActivityInfo, record => record.fill(data));
  }

  private dropRecords(ids: readonly number[]): void {
    for (const id of ids) this._records.delete(id);
  }
}

function openLine(record: Base_ActivityInfo, { type, pass }: BuyPassResp): void {
  const loginPasses = record instanceof WitchAdventureActivityInfo ? [Gift.STREET_LOGIN_PASS] : LOGIN_PASSES;
  if (loginPasses.includes(type)) record.loginAwardInfo.pass = pass;
  if (WEEK_CARDS.includes(type)) record.wkcardInfo.pass = pass;
  if (type === Gift.BADGE_TRACK_PASS && record instanceof SmeltMedalActivityInfo) record.blAwardPass = pass;
}
