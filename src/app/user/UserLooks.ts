import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AttrInfo } from '#config/values';
import { ModelPart } from '#core/CompBase';
import { Event } from '#core/Event';
import { timestampMs } from '#core/time/serverTime';
import type {
  DesignationInfo,
  HeadFrameInfo,
  HeadIconInfo,
  PlayerAttrInfo,
  SetPlayerInfoRequest,
  SettingMsg,
} from '#protocol/user';
import type { Draft } from '#protocol/wire';
import type { User } from '../User';
import { EPlayerAttrType } from './EPlayerAttrType';

/** Kinds of news, which end once the player has looked at them. */
export enum ESeenKind {
  ICONS = 1,
  FRAMES = 2,
  ATTRIBUTES = 3,
}

/** How the player appears to others: portrait, head frame and title, and the attributes that these give. */
export class UserLooks extends ModelPart<User> {
  readonly evtUpdateIconsMsg = new Event(this);
  readonly evtUpdateFramesMsg = new Event(this);
  /** The portrait or the frame in use has changed. */
  readonly evtModifyIconWin = new Event(this);
  readonly evtUserTitleUpdate = new Event(this);
  readonly evtUserSaveTitle = new Event(this);
  readonly evtSettingAttrUpdate = new Event(this);

  headIconsMap = new Map<number, HeadIconInfo>();
  headFramsMap = new Map<number, HeadFrameInfo>();
  myTitleMap = new Map<number, DesignationInfo>();
  /** The title that is worn. */
  mySaveTitle: DesignationInfo | undefined;
  mySettingAttrMap = new Map<EPlayerAttrType, number>();
  /** When the player last looked at the portraits, the frames and the attributes. What came later is new. */
  lastIconTime = 0;
  lastFrameTime = 0;
  lastAttrTime = 0;
  /** Frames that are shown without a time limit. */
  readonly spacialFrames: readonly number[] = [407, 404, 1501, 1304, 405, 406, 403];

  override onServerConnect(): void {
    this.owner.guideService
      .on('GetIconsMsg', ({ infos }) => this.takeIcons(infos, new Map()))
      .on('UpdateIconsMsg', ({ infos }) => this.takeIcons(infos, this.headIconsMap))
      .on('GetFramesMsg', ({ infos }) => this.takeFrames(infos, new Map()))
      .on('UpdateFramesMsg', ({ infos }) => this.takeFrames(infos, this.headFramsMap))
      .on('UpdateIconsSuccessMsg', ({ icon }) =>
        this.onLooksChanged(() => this.dal.session.changePlayer({ useIcon: icon })),
      )
      .on('UpdateFramesSuccessMsg', ({ id }) =>
        this.onLooksChanged(() => this.dal.session.changePlayer({ useFrame: id })),
      )
      .on('GetMyDesignationResponse', ({ infos }) => this.takeTitles(infos))
      .on('GetDesignationResponse', ({ info }) => this.wearTitle(info))
      .on('SelectDesignationResponse', () => this.evtUserSaveTitle.trigger())
      .on('SetAttrInfo', ({ list }) => this.takeAttributes(list))
      .on('SetAttrResponse', ({ list }) => this.takeAttributes(list));
  }

  get headIcons(): HeadIconInfo[] {
    return [...this.headIconsMap.values()];
  }

  get headFrams(): HeadFrameInfo[] {
    return [...this.headFramsMap.values()];
  }

  /** The roles that a player can own, for their portraits: this player's first. */
  getHeadIconListData(): tpl.RoleTpl[] {
    const isOwned = (role: tpl.RoleTpl) => Number(this.headIconsMap.has(role.id()));
    const roles = this.dal.tploader.roleTpl.getAllRoleTpl().filter(role => role.onShow() > 0 || isOwned(role));
    return roles.sort((one, other) => isOwned(other) - isOwned(one));
  }

  /** All frames: those that can be used first, among them the new ones first. */
  getHeadFrameListData(): tpl.HeadPicFrameTpl[] {
    const rank = (frame: tpl.HeadPicFrameTpl) => {
      const owned = this.headFramsMap.get(frame.id());
      if (!owned || this.getHeadFrameIsLock(owned)) return 2;
      return owned.createTime > this.lastFrameTime ? 0 : 1;
    };
    const frames = this.dal.tploader.headTpl.getAllConfigs();
    return frames.sort((one, other) => rank(one) - rank(other) || one.id() - other.id());
  }

  getHeadFrameInfoById(frameId: number): HeadFrameInfo | undefined {
    return this.headFramsMap.get(frameId);
  }

  /** A frame whose time has run out. */
  getHeadFrameIsLock({ endTime }: HeadFrameInfo): boolean {
    return endTime > 0 && endTime <= timestampMs();
  }

  /** The player has just looked at something of this kind. */
  freshRedPointTime(kind: ESeenKind): void {
    const now = timestampMs();
    if (kind === ESeenKind.ICONS) this.lastIconTime = now;
    if (kind === ESeenKind.FRAMES) this.lastFrameTime = now;
    if (kind === ESeenKind.ATTRIBUTES) this.lastAttrTime = now;
    this.owner.guideService.RedTimeRequest({ type: kind });
    this.announceNews();
  }

  /** The settings say when the player last looked at what. */
  takeSeenTimes({ lastIconTime, lastFrameTime, lastAttrTime }: SettingMsg): void {
    Object.assign(this, { lastIconTime, lastFrameTime, lastAttrTime });
    this.announceNews();
  }

  private announceNews(): void {
    this.dal.redPoint.updateRedPoint(['playerInfo']);
  }

  getRedPointIcon(): boolean {
    return this.headIcons.some(({ createTime }) => createTime > this.lastIconTime);
  }

  getRedPointFrame(): boolean {
    return this.headFrams.some(({ createTime }) => createTime > this.lastFrameTime);
  }

  /** A new frame gives attributes. */
  getRedPointAttr(): boolean {
    const givesAttributes = (id: number) =>
      (this.dal.tploader.headTpl.getHeadTplDataById(id)?.attributeLength() ?? 0) > 0;
    return this.headFrams.some(({ id, createTime }) => createTime > this.lastAttrTime && givesAttributes(id));
  }

  private takeIcons(infos: readonly HeadIconInfo[], known: Map<number, HeadIconInfo>): void {
    this.headIconsMap = new Map([...known, ...infos.map(info => [info.icon, info] as const)]);
    this.evtUpdateIconsMsg.trigger();
    this.announceNews();
  }

  private takeFrames(infos: readonly HeadFrameInfo[], known: Map<number, HeadFrameInfo>): void {
    this.headFramsMap = new Map([...known, ...infos.map(info => [info.id, info] as const)]);
    this.evtUpdateFramesMsg.trigger();
    this.announceNews();
  }

  private onLooksChanged(change: () => void): void {
    change();
    this.evtModifyIconWin.trigger();
  }

  // Titles and the attributes of what is worn

  get myTitleList(): DesignationInfo[] {
    return [...this.myTitleMap.values()];
  }

  /** What the chosen frame and title give, by attribute. */
  getPlayerSetAttribute(): Map<number, AttrInfo> {
    const { headTpl, designationTpl } = this.dal.tploader;
    const frame = headTpl.getHeadTplDataById(this.mySettingAttrMap.get(EPlayerAttrType.FRAME_ATTR) ?? 0);
    const title = designationTpl.getDesignationById(this.mySettingAttrMap.get(EPlayerAttrType.DESIGNATION_ATTR) ?? 0);
    const sums = new Map<number, AttrInfo>();
    for (const attribute of [...elements(frame, 'attribute'), ...elements(title, 'attr')]) {
      const sum = sums.get(attribute.id());
      if (sum) sum.value += attribute.value();
      else sums.set(attribute.id(), new AttrInfo(attribute.id(), attribute.value()));
    }
    return sums;
  }

  private takeTitles(infos: readonly DesignationInfo[]): void {
    this.myTitleMap = new Map(infos.map(info => [info.designationId, info]));
    this.evtUserTitleUpdate.trigger();
  }

  private wearTitle(info: DesignationInfo | null): void {
    const worn = this.mySaveTitle?.designationId;
    this.mySaveTitle = info?.designationId ? info : undefined;
    // After a reconnect the server sends the same title again: that is no news.
    if (this.mySaveTitle?.designationId !== worn) this.evtUserSaveTitle.trigger();
  }

  private takeAttributes(list: readonly PlayerAttrInfo[]): void {
    const hasChanged = list.some(({ type, id }) => id !== (this.mySettingAttrMap.get(type) ?? 0));
    for (const { type, id } of list) this.mySettingAttrMap.set(type, id);
    if (hasChanged) this.dal.role.updateAllRoleData();
    this.evtSettingAttrUpdate.trigger();
  }

  // Requests

  modifyUserIcon(icon: number): void {
    this.owner.guideService.ModifyUserIcon({ icon });
  }

  modifyHeadPicFrame(id: number): void {
    this.owner.guideService.ModifyHeadPicFrame({ id });
  }

  /** A portrait, frame or title that is left out was not chosen. */
  SetPlayerInfoRequest(
    icon: { icon: number } | undefined,
    frame: { pid: number } | undefined,
    title: { infos: DesignationInfo[] } | undefined,
    attributes: Pick<Draft<SetPlayerInfoRequest>, 'list'>,
  ): void {
    this.owner.guideService.SetPlayerInfoRequest({ ...icon, ...frame, ...title, ...attributes });
  }

  /** Wears a title; 0 for none. */
  SelectDesignationRequest(designationId: number): void {
    this.owner.guideService.SelectDesignationRequest({ designationId });
  }

  GetMyDesignationRequest(): void {
    this.owner.guideService.GetMyDesignationRequest();
  }
}
