import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { Vec2 } from '#engine';
import type { ECampType, EOutlineType } from '#enums';
import type { CommonRole } from '#features/towers/buffs/records';
import {
  type EraNpcInfoMsgV2,
  type EraPopUps,
  type EraRoleState,
  type EraRunStageMsgV2,
  type EraStageMsgV2,
  EraV2Service,
  type UpdateEventV2Notice,
} from '#protocol/eraV2';
import type { MessageOf } from '#protocol/wire';
import { commonRoles } from '#roles/buffChoice';
import { getRoleListSort } from '#roles/lists';
import type { RoleInfo } from '#roles/records';
import { EraBoxes } from './EraBoxes';
import { type AssistRole, assistRole, woundedRole } from './eraRoles';

type AssistOffer = MessageOf<typeof EraV2Service, 'EraSelectAssistRoleNoticeV2'>;

/** What is sent to have an object's event carried out. */
export interface EraEvent {
  readonly objId: number;
  readonly eventId: number;
  readonly subIndex: number;
  readonly funcIndex: number;
  readonly param: string;
}

/** The era's stages, and the adventure that runs in one of them. */
export class Era extends EraBoxes {
  readonly evtEarCharacterUpdate = new Event(this);
  readonly evtEndEra = new Event(this);
  /** The adventure has come, with the id of its stage; 0 says that none runs. */
  readonly evtEraMapRunStageEvent = new Event1<number>(this);
  /** The server has the player on another tile than the map. */
  readonly evtEraMapSetPosition = new Event(this);
  readonly evtMapEventUpdate = new Event1<UpdateEventV2Notice>(this);
  readonly evtEraNpcInfoUpdateEvent = new Event(this);
  /** The fight or the choice of the object with that id is to begin. */
  readonly evtMapBuildingClick = new Event1<number>(this);
  /** An enemy was tapped: the map's story goes on. */
  readonly evtStaetQueen = new Event(this);
  readonly evtSelectedResult = new Event(this);
  /** A role was revived, or has joined. */
  readonly evtEraPopUps = new Event1<EraPopUps>(this);
  /** Buffs are offered or, after a lost connection, no longer offered. */
  readonly evtBuffOffer = new Event(this);
  /** One of them is chosen. */
  readonly eventSelectedBuffFinish = new Event(this);
  /** A battle has closed. */
  readonly evtEraUpdateBuff = new Event(this);

  /** Of the map that is shown. */
  eraMapId = 0;
  /** The enemies of the fight that was last asked for. */
  eraNpcInfoList: EraNpcInfoMsgV2 = { npcs: [] };
  /** The roles of the last offer. */
  list: readonly AssistRole[] = [];
  /** The buffs chosen in the adventure that runs. */
  buffIds: readonly number[] = [];
  /** Those of which one is still to be chosen. */
  offeredBuffIds: readonly number[] = [];

  private _eraService!: EraV2Service;
  private _roleData: AssistOffer | undefined;
  private _roles: readonly EraRoleState[] = [];
  private _finished = new Set<number>();
  private _tile: Vec2 = { x: 0, y: 0 };

  /**
   * Keeps everything when the connection is lost: an open map stays as it is until the server has sent its state again.
   */
  override onServerConnect(server: Server): void {
    this._eraService = new EraV2Service(server)
      .on('EraStageMsgV2', message => this.onStages(message))
      .on('EraActiveEndV2Result', () => this.evtEndEra.trigger())
      .on('EraRunStageMsgV2', run => this.onRun(run))
      .on('EraNpcInfoMsgV2', message => this.onEnemies(message))
      .on('UpdateEventV2Notice', notice => this.onEvent(notice))
      .on('EraSelectBuffNoticeV2', ({ buffIds }) => this.onBuffs(buffIds))
      .on('EraDoSelectBuffResult', () => this.onBuffChosen())
      .on('EraSelectAssistRoleNoticeV2', offer => this.onOffer(offer))
      .on('EraDoSelectAssistRoleResultV2', () => this.evtSelectedResult.trigger())
      .on('EraPopUps', news => this.evtEraPopUps.trigger(news));
  }

  applyGetEraStageMsg(): void {
    this._eraService.GetEraStageMsgV2();
  }

  applyBeginEraStage(stageId: number): void {
    this._eraService.EraStartStageV2({ stageId });
  }

  applyEraRunStageInfo(): void {
    this._eraService.GetEraRunStageMsgV2();
  }

  applyEraActiveEndV2(stageId: number): void {
    this._eraService.EraActiveEndV2({ stageId });
  }

  /** Asks how the enemies of a fight stand. */
  applyEraStageInfo(fightId: number): void {
    this._eraService.GetEraNpcInfoMsgV2({ fightId });
  }

  applyChangePlayerPos(x: number, y: number): void {
    this._tile = { x, y };
    this._eraService.EraUpdatePosV2(this._tile);
  }

  applyEraMapEventUpdate(event: EraEvent): void {
    this._eraService.UpdateEventV2(event);
  }

  /** Takes one of the last offer, by its npc row. */
  applyEraRoleSelect(roleId: number): void {
    if (!this._roleData) return;
    const { objId, eventId, subIndex, funcIndex } = this._roleData;
    this._eraService.EraDoSelectAssistRoleV2({ roleId, objId, eventId, subIndex, funcIndex });
  }

  applyEraBuffSelect(buffId: number): void {
    this._eraService.EraDoSelectBuffV2({ buffId });
  }

  /** Whether an object's event is done. */
  getEraFinishedEvent(objId: number): boolean {
    return this._finished.has(objId);
  }

  getPlayerStanPos(): Vec2 {
    return this._tile;
  }

  /** Own and lent ones, with health and anger. The filters are not applied. */
  getAllCanUseRoles(_camp: ECampType, _outline: EOutlineType, sort: boolean): RoleInfo[] {
    const roles = this.getAllBagRoleInfo();
    return sort ? roles.sort(getRoleListSort) : roles;
  }

  getAllBagRoleInfo(): RoleInfo[] {
    return this._roles.flatMap(state => woundedRole(state) ?? []);
  }

  /** The roles that buffs can affect: the lent ones, too, but nobody who has come since the start. */
  getAllRoleInfo(): CommonRole[] {
    return commonRoles(this.getAllBagRoleInfo());
  }

  private onStages(message: EraStageMsgV2): void {
    this.eracharacterMessage = message;
    this.evtEarCharacterUpdate.trigger();
    this.dal.redPoint.updateRedPoint(['redPointEra']);
  }

  private onRun({ stageId, x, y, roles, finished, buffIds }: EraRunStageMsgV2): void {
    const hasMoved = x !== this._tile.x || y !== this._tile.y;
    this._tile = { x, y };
    this._roles = roles;
    this._finished = new Set(finished);
    this.buffIds = buffIds;
    if (hasMoved) this.evtEraMapSetPosition.trigger();
    this.evtEraMapRunStageEvent.trigger(stageId);
  }

  private onEnemies(message: EraNpcInfoMsgV2): void {
    this.eraNpcInfoList = message;
    this.evtEraNpcInfoUpdateEvent.trigger();
  }

  private onEvent(notice: UpdateEventV2Notice): void {
    for (const id of notice.finished) this._finished.add(id);
    this.evtMapEventUpdate.trigger(notice);
  }

  private onBuffs(buffIds: readonly number[]): void {
    this.offeredBuffIds = buffIds;
    this.evtBuffOffer.trigger();
  }

  private onBuffChosen(): void {
    this.offeredBuffIds = [];
    this.eventSelectedBuffFinish.trigger();
  }

  private onOffer(offer: AssistOffer): void {
    this.list = offer.roleIds.flatMap(id => assistRole(id) ?? []);
    this._roleData = offer;
    this.evtMapBuildingClick.trigger(offer.objId);
  }
}
