import { Event, Event1 } from '#core/Event';
import type { GetXuanYuanEventResponse, GetXuanYuanResponse } from '#protocol/xuanYuan';
import type { XuanYuanBaseRoleInfo } from './XuanYuanTaiInfo';

export interface BossPreview {
  readonly npcId: number;
  readonly chapter: number;
  readonly difficalty: number;
}

export class XuanYuanEventManager {
  /** The ids of the owned buffs. */
  readonly evtBuffBagUpdate = new Event1<readonly number[]>(this);
  readonly evtRoleInfoUpdate = new Event(this);
  readonly evtXuanYuanInfoUpdate = new Event1<GetXuanYuanResponse>(this);
  /** A node's goods or supporters. */
  readonly evtXuanYuanEventInfoUpdate = new Event1<GetXuanYuanEventResponse>(this);
  readonly evtUseRecoverGoodsUpdate = new Event(this);
  /** The ids of the offered buffs. */
  readonly evtBuffResponseUpdate = new Event1<readonly number[]>(this);
  readonly evtSelectNpcRoleUpdate = new Event(this);
  readonly evtTriggerXuanYuanEventInfoUpdate = new Event(this);
  readonly evtReceiveXuanYuanRewardUpdate = new Event(this);
  readonly evtXuanYuanBossPreviewRespUpdate = new Event1<BossPreview>(this);
  readonly evtSelectXuanYuanBuffUpdate = new Event(this);
  /** Comes before every `evtRoleInfoUpdate`, with the role that was revived or with none. */
  readonly evtRoleResurgenceUpdate = new Event1<readonly XuanYuanBaseRoleInfo[]>(this);
  /** Raised by the battle, once it has closed. */
  readonly evtWindowResetUpdate = new Event(this);

  constructor(readonly model: object) {}
}
