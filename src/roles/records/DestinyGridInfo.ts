import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EQualityType } from '#enums';
import type { DestinyGridItemInfo } from '#protocol/destinyGrid';
import { gridAwakenCost, placeOfGrid } from '../rules/grids';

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

  get maxAwakenLevel(): number {
    return elements(this.destinyGridTpl, 'awakenAddition').length;
  }

  /** Also true of a grid that cannot awaken. */
  get isMaxAwakenLevel(): boolean {
    return this.awakenLevel >= this.maxAwakenLevel;
  }

  get canAwaken(): boolean {
    return this.maxAwakenLevel > 0;
  }

  get isMaxLevel(): boolean {
    return this.level >= dal.tploader.destinyGridResolveTpl.getMaxLevelByResolveId(this.destinyGridTpl.resolveId());
  }

  /** What leads from that awakening level to the next. */
  getAwakenUpgradeCost(level: number): tpl.DestinyGridAwakenCost | undefined {
    return gridAwakenCost(this.destinyGridTpl, level);
  }

  /** Its place on the circle, 1 to 6. */
  getGridPos(): number {
    return placeOfGrid(dal.tploader, this.id);
  }

  getAngleByPos(): number {
    return dal.destinyGrid.getAngleByPos(this.getGridPos());
  }

  getStarNumByQuality(): number {
    return dal.destinyGrid.getStarLevelByQuality(this.quality);
  }
}
