import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { ECampType, EOutlineType } from '#enums';
import type { EndlessTowerAttr } from '#protocol/endlessTower';
import { EndlessTowerService } from '#protocol/endlessTower';
import type { RoleInfo } from '#roles/records';

export interface EndlessTowerRecord {
  /** The grade. */
  level: number;
  /** The layers won in it. */
  layerIdList: number[];
  /** Layers passed in all. */
  myLayerNum?: number;
  /** What the tower adds to the own roles. */
  attrList?: readonly EndlessTowerAttr[];
}

export class EndlessTower extends CompBase {
  endlessTowerService!: EndlessTowerService;
  readonly evtEndlessTowerInfoUpdate = new Event(this);
  endlessTowerInfo: EndlessTowerRecord | undefined;
  readonly evtEndlessTowerRefreshUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.endlessTowerService = new EndlessTowerService(server);
  }

  getEndlessTowerLayerName(
    _level: number,
    _layer: number,
    _options: {
      readonly isText?: boolean;
      readonly levelColorStr?: string;
      readonly starOutlineColorStr?: string;
      readonly isHideLayer?: boolean;
    } = {},
  ): string {
    return '';
  }

  /** Whether its recruitment has a batch to give. */
  canRecruit(): boolean {
    return false;
  }

  /** The own roles, then those that the tower lends. */
  getBattleEndlessTowerRoleList(camp: ECampType, outline: EOutlineType, sort: boolean): RoleInfo[] {
    return this.dal.role.getRoleList(camp, outline, sort);
  }
}
