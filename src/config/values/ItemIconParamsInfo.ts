import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { hasId } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import type { tpl } from '../schema';
import type { ItemIconOptions } from './ItemIconOptions';

type Row = tpl.ItemTpl | tpl.RoleTpl | tpl.ResourceTypeTpl;

function rowOf(type: EHeadResType, itemId: number): Row | null {
  const { itemTpl, roleTpl, resourceTpl } = dal.tploader;
  if (type === EHeadResType.GOODS) return itemTpl.getItem(itemId);
  return type === EHeadResType.ROLE ? roleTpl.getRoleTpl(itemId) : resourceTpl.getResourceTpl(type);
}

/** An amount of one thing, as icons show it and as costs and rewards are counted. */
export class ItemIconParamsInfo {
  #row: { readonly type: EHeadResType; readonly itemId: number; readonly tpl: Row | null } | undefined;

  constructor(
    public type: EHeadResType,
    /** Item or role; a resource is told by its type alone. */
    public itemId = 0,
    public amount = 0,
    public options?: ItemIconOptions,
  ) {}

  /** Looked up once for as long as the record names the same thing. */
  get tpl(): Row | null {
    const { type, itemId } = this;
    if (this.#row?.type !== type || this.#row.itemId !== itemId) this.#row = { type, itemId, tpl: rowOf(type, itemId) };
    return this.#row.tpl;
  }

  get toItem(): tpl.ItemTpl | null {
    return this.type === EHeadResType.GOODS ? (this.tpl as tpl.ItemTpl | null) : null;
  }

  get toRole(): tpl.RoleTpl | null {
    return this.type === EHeadResType.ROLE ? (this.tpl as tpl.RoleTpl | null) : null;
  }

  get toResource(): tpl.ResourceTypeTpl | null {
    return hasId(this.type) ? null : (this.tpl as tpl.ResourceTypeTpl | null);
  }

  get localQuality(): number {
    return this.options?.quality || (this.tpl?.quality() ?? 0);
  }

  get scale(): number {
    return this.options?.scale || 1;
  }

  get name(): string {
    return LocaleDesc(this.tpl?.name());
  }

  get description(): string {
    const id = this.toItem?.details() ?? this.toRole?.description() ?? this.toResource?.desc() ?? 0;
    return LocaleDesc(id);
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
