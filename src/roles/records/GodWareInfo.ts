import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import type { GodWareItemInfo } from '#protocol/godWare';

/** A sky book. It never changes: each record of the server makes a new one. */
export class GodWareInfo {
  readonly level: number;
  /** The owned role that carries it; 0 for none. */
  readonly roleId: number;
  /** Also the id of its item. */
  readonly godwareId: number;

  constructor({ level = 0, roleId = 0, godwareId = 0 }: Partial<GodWareItemInfo> = {}) {
    this.level = level;
    this.roleId = roleId;
    this.godwareId = godwareId;
  }

  get itemTpl(): tpl.ItemTpl | null {
    return dal.tploader.itemTpl.getItem(this.godwareId);
  }

  get godWareTpl(): tpl.GodWareTpl | null {
    return dal.tploader.godWareTpl.getConfigById(this.godwareId);
  }

  /** The row of its level, with the price of the next. */
  get godSoulTpl(): tpl.GodWareSoulTpl | null {
    return dal.tploader.godwareSoulTpl.getConfigByGodwareIdAndLevel(this.godwareId, this.level);
  }
}
