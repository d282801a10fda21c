import { dal } from '#core/dal';
import { EHeadResType } from '#enums';
import type { tpl } from '../schema';

/** How an icon looks and what a tap on it does. */
export interface ItemIconOptions {
  scale?: number;
  /** A tap opens the tips. */
  canTouch?: boolean;
  /** Takes the place of the quality that the table gives. */
  quality?: number;
  level?: number;
  showName?: boolean;
  /** Shows the amount of a single thing, too. */
  showAmount?: boolean;
  showRed?: boolean;
  /** Whether a reward was claimed or can be. */
  iconStatus?: { hadDraw?: boolean; canDraw?: boolean };
  /** An animated frame, which runs on unless `isloop` is false. */
  effectInfo?: { bundle: string; path: string; animation: string; isloop?: boolean };
  /** Called with every tap, after the tips. */
  customTouch?: (item: ItemIconParamsInfo) => void;
  /** For whoever handles the tap. */
  customParam?: unknown;
}

/** So many of one thing, as icons show it and as costs and rewards are counted. */
export class ItemIconParamsInfo {
  constructor(
    public type: EHeadResType,
    /** Item or role; a resource is told by its type alone. */
    public itemId = 0,
    public amount = 0,
    public options?: ItemIconOptions,
  ) {}

  get toItem(): tpl.ItemTpl | null {
    return this.type === EHeadResType.GOODS ? dal.tploader.itemTpl.getItem(this.itemId) : null;
  }

  get toRole(): tpl.RoleTpl | null {
    return this.type === EHeadResType.ROLE ? dal.tploader.roleTpl.getRoleTpl(this.itemId) : null;
  }

  get toResource(): tpl.ResourceTypeTpl | null {
    const isResource = this.type !== EHeadResType.GOODS && this.type !== EHeadResType.ROLE;
    return isResource ? dal.tploader.resourceTpl.getResourceTpl(this.type) : null;
  }

  get tpl(): tpl.ItemTpl | tpl.RoleTpl | tpl.ResourceTypeTpl | null {
    return this.toItem ?? this.toRole ?? this.toResource;
  }

  get localQuality(): number {
    return this.options?.quality || (this.tpl?.quality() ?? 0);
  }

  get scale(): number {
    return this.options?.scale || 1;
  }

  get name(): string {
    return dal.tploader.desTpl.getDesc(this.tpl?.name() ?? 0) ?? '';
  }

  get description(): string {
    const id = this.toItem?.details() ?? this.toRole?.description() ?? this.toResource?.desc() ?? 0;
    return dal.tploader.desTpl.getDesc(id) ?? '';
  }

  /** Makes this the record of another thing. */
  resetParamsInfo(type: EHeadResType, itemId = 0, amount = 0, options?: ItemIconOptions): void {
    this.type = type;
    this.itemId = itemId;
    this.amount = amount;
    this.options = options;
  }

  resetOptions(options?: ItemIconOptions): void {
    this.options = options;
  }
}
