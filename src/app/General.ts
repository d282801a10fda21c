import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { LocaleErrorCode } from '#core/text/Locale';
import { type EFormationType, EHeadResType, type ErrorCode } from '#enums';
import { GeneralService, type PlayerDetail } from '#protocol/general';
import type { MessageOf } from '#protocol/wire';
import { Alert } from '#ui/kit/alert';
import { MessageGainReward } from '#ui/kit/queue/messages';

type Message<Name extends keyof (typeof GeneralService)['rows']['on']> = MessageOf<typeof GeneralService, Name>;

/** The levels of the mystical realm are listed in this order. */
export enum MysticalTaskStatus {
  /** Can be challenged. */
  ACTIVE = 0,
  PASS = 1,
  /** Still locked. */
  UNLOCK = 2,
}

/** What all features share: resources, refusals, rewards, other players and how battles run. */
export class General extends CompBase {
  readonly evtResourceUpdate = new Event(this);
  readonly evtErrorCodeMsg = new Event1<ErrorCode>(this);
  /** A refusal or a lost connection: whoever waits for an answer gives up. */
  readonly evtNoAnswer = new Event(this);
  /** `queryData` holds the player who was asked for. */
  readonly evtGetPlayerMsgSuccess = new Event1<PlayerDetail | null>(this);
  readonly evtGetPlayerFormation = new Event1<Message<'GetPlayerFormationMsg'>>(this);
  /** A recoverable resource was bought. */
  readonly evtRecoverResource = new Event(this);
  readonly evtBattleSpeedAutoChanged = new Event(this);
  /** Another level of the mystical realm is passed. */
  readonly eventUpdateMystical = new Event(this);
  /** The result of a won fight in the mystical realm was closed. */
  readonly eventUpdateMysticalResult = new Event(this);

  generalService!: GeneralService;
  queryData: Message<'GetPlayerMsg'> | undefined;
  /** 0 is the normal speed. */
  speedIndex = 0;
  /** The speed that was last chosen in the battle preview, as a factor. */
  speedRate = 1;
  isAuto = false;
  /** Choices of these two that the server has not answered. */
  private _unansweredPaces = 0;
  private readonly _resources = new Map<EHeadResType, number>();
  private _recovered = new Map<number, number>();
  private _mysticalLevel = 0;

  override onInit(): void {
    for (const end of [this.evtErrorCodeMsg, this.dal.evtServerClose])
      end.attach(() => this.evtNoAnswer.trigger(), this);
    this.evtNoAnswer.attach(() => {
      this._unansweredPaces = 0;
    }, this);
  }

  override onServerConnect(server: Server): void {
    this.generalService = new GeneralService(server)
      .on('ErrorCodeMsg', ({ code }) => this.onErrorCode(code))
      .on('RewardMsg', ({ items }) => this.dal.mq.push(new MessageGainReward({ items, simple: false })))
      .on('ResourceUpdateMsg', message => this.onResourceUpdate(message))
      .on('GetRecoverResourceMsg', message => this.onRecoverResource(message))
      .on('GetPlayerMsg', message => this.onGetPlayer(message))
      .on('GetPlayerFormationMsg', message => this.evtGetPlayerFormation.trigger(message))
      .on('SaveBattleSpeedResponse', message => this.onBattleSpeed(message))
      .on('GetVortexInfoResp', ({ level }) => this.onMysticalLevel(level));
  }

  getResourceAmountByType(type: EHeadResType): number {
    return this._resources.get(type) ?? 0;
  }

  /** Towards the player's next level. */
  get currentPlayerExp(): number {
    return this.getResourceAmountByType(EHeadResType.EXP);
  }

  /** How often it was bought in the current period. */
  getRecoverResourceNumById(id: number): number {
    return this._recovered.get(id) ?? 0;
  }

  /** The highest level passed. */
  getCurrentMysticalLevel(): number {
    return this._mysticalLevel;
  }

  /** The next level of the mystical realm waits for its challenge. */
  getMystaticlRed(): boolean {
    const next = this.dal.tploader.mysticalTpl.getTpl(this._mysticalLevel + 1);
    return next !== null && FunctionOpenConditionDetectionStr(next.condition() ?? '');
  }

  /** `roleIds` are the level's own npc rows, by slot. */
  challengeVortex(stageId: number, roleIds: readonly number[]): void {
    this.generalService.ChallengeVortexReq({ stageId, roleIds });
  }

  getPlayerRequest(playerId: number, type: number): void {
    this.generalService.GetPlayerRequest({ playerId, type });
  }

  getPlayerFormation(playerId: number, types: readonly EFormationType[]): void {
    this.generalService.GetPlayerFormationRequest({ playerId, types });
  }

  buyRecoverResourceRequest(purchase: { readonly id: number; readonly number: number }): void {
    this.generalService.BuyRecoverResourceRequest(purchase);
  }

  /** Keeps how battles run for later ones, on every device. */
  saveBattleSpeed(): void {
    const { speedIndex, isAuto } = this;
    if (this.dal.serverConnected) this._unansweredPaces++;
    this.generalService.SaveBattleSpeedRequest({ speedIndex, isAuto });
  }

  private onErrorCode(code: ErrorCode): void {
    Alert.show(LocaleErrorCode(code));
    this.evtErrorCodeMsg.trigger(code);
  }

  private onResourceUpdate({ infos }: Message<'ResourceUpdateMsg'>): void {
    for (const { type, number } of infos) this._resources.set(type, number);
    this.evtResourceUpdate.trigger();
  }

  private onRecoverResource({ infos }: Message<'GetRecoverResourceMsg'>): void {
    this._recovered = new Map(infos.map(({ id, number }) => [id, number]));
    this.evtRecoverResource.trigger();
  }

  private onGetPlayer(message: Message<'GetPlayerMsg'>): void {
    this.queryData = message;
    this.evtGetPlayerMsgSuccess.trigger(message.info);
  }

  private onBattleSpeed({ speedIndex, isAuto }: Message<'SaveBattleSpeedResponse'>): void {
    this._unansweredPaces = Math.max(0, this._unansweredPaces - 1);
    // The answer to an earlier choice would undo the latest one.
    if (this._unansweredPaces > 0) return;
    this.speedIndex = speedIndex;
    this.isAuto = isAuto;
    this.evtBattleSpeedAutoChanged.trigger();
  }

  private onMysticalLevel(level: number): void {
    this._mysticalLevel = level;
    this.eventUpdateMystical.trigger();
    this.dal.redPoint.updateRedPoint(['equipBoss']);
  }
}
