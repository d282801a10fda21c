import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EQualityType } from '#enums';
import type { DestinyGridItemInfo } from '#protocol/destinyGrid';

/** A destiny grid. */
export class DestinyGridInfo {
  instanceId = 0;
  /** Of its item. */
  id = 0;
  quality = EQualityType.NONE;
  /** The owned role that wears it; 0 in the bag. */
  roleId = 0;
  level = 0;
  awakenLevel = 0;
  mainId = 0;
  extraAttrIds: readonly number[] = [];
  /** Only recommended: it shows neither level nor stars. */
  isStrategy = false;

  constructor(record?: Partial<DestinyGridItemInfo & { isStrategy: boolean }>) {
    Object.assign(this, record);
  }

  get itemTpl(): tpl.ItemTpl | null {
    return dal.tploader.itemTpl.getItem(this.id);
  }

  get destinyGridTpl(): tpl.DestinyGridTpl {
    return dal.tploader.destinyGridTpl.getDestinyGridTpl(this.id);
  }

  /** Its place on the circle, 1 to 6. */
  getGridPos(): number {
    return this.itemTpl?.destinyGrid()?.pos() ?? 0;
  }

  getStarNumByQuality(): number {
    return dal.destinyGrid.getStarLevelByQuality(this.quality);
  }
}
