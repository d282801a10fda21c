import { dal } from '#core/dal';
import { ECampType, EQualityType } from '#enums';

/** One unit of a spirit body in the bag, which can stand in for a role where a quality rises. */
export class SpiritBodyInfo {
  /** Made up for lists; the server knows the item's id only. */
  readonly instanceId: number;
  readonly camp: ECampType;
  readonly quality: EQualityType;

  constructor(
    readonly itemId: number,
    /** Units of the item in the bag. */
    readonly amount: number,
    unit: number,
  ) {
    const item = dal.tploader.itemTpl.getItem(itemId);
    this.instanceId = Number(`${dal.goods.spiritBodyBaseId + itemId}${unit}`);
    this.camp = item?.spiritBody()?.subType() ?? ECampType.NONE;
    this.quality = item?.quality() ?? EQualityType.NONE;
  }
}
