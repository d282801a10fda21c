import { AttrInfo } from '#config/values';
import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { Locale } from '#core/text/Locale';
import { EAttributeType, EQualityType } from '#enums';
import { type DestinyGridItemInfo, DestinyGridService } from '#protocol/destinyGrid';
import { DestinyGridInfo, type RoleInfo } from '#roles/records';

export class DestinyGrid extends CompBase {
  readonly evtGetDestinyGridMsg = new Event(this);
  readonly evtDestinyGridEquipResponse = new Event(this);
  readonly evtDestinyGridUnEquipResponse = new Event(this);
  readonly evtDestinyGridIntensifyResponse = new Event(this);
  readonly evtDestinyGridAwakenResponse = new Event(this);

  /** The owned grids by instance id. */
  readonly destinyGridInfoMap = new Map<number, DestinyGridItemInfo>();
  destinyGridService!: DestinyGridService;

  override onServerConnect(server: Server): void {
    this.destinyGridService = new DestinyGridService(server);
  }

  getDestinyGridInfo(instanceId: number): DestinyGridInfo | undefined {
    const record = this.destinyGridInfoMap.get(instanceId);
    return record && new DestinyGridInfo(record);
  }

  /** By place on the circle, 1 to 6. */
  getRoleDestinyGridInfosByRoleId(_roleId: number): ReadonlyMap<number, DestinyGridInfo> {
    return new Map();
  }

  /** The grids of a place and a suit, 0 for any; with `isFreeOnly` those in the bag that the role may wear. */
  getGridInfosByPos(_pos: number, _suitId: number, _role: RoleInfo, _isFreeOnly = false): DestinyGridInfo[] {
    return [];
  }

  /** The main attribute of a grid. */
  getAttrInfoByIdAndLevel(_id: number, _mainId: number, _level: number, _awakenLevel: number): AttrInfo {
    return new AttrInfo(EAttributeType.NONE, 0);
  }

  /** The rows of the suits that are active on a role. */
  getRoleSuitIds(_roleId: number): readonly number[] {
    return [];
  }

  getMeIsActive(_suitId: number, _quality: EQualityType, _roleId: number): boolean {
    return false;
  }

  getStarLevelByQuality(quality: EQualityType): number {
    return Math.max(0, quality - EQualityType.NINGQI);
  }

  /** What an empty place shows. */
  getWordByPos(pos: number): string {
    return Locale(`destinyGrid.place.${pos}`);
  }

  /** The first place is at the top; the others follow clockwise. */
  getAngleByPos(pos: number): number {
    return -60 * (pos - 1);
  }
}
