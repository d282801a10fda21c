/*
 * Finds gift rows by id or type and decides whether a gift is open in the running edition. Most
 * lookups pass straight to the table by key or by a filter. The open check stands apart: it works
 * on a string handed in by the caller and compares it with Configure.isAI, without reading a row
 * itself.
 */
import { Configure } from '#core/settings/Configure';
import {
  type EGiftOpenControlSystemType,
  EGiftOpenControlType,
  type ERecommendGiftType,
  type EWeekMonthGiftType,
} from '#enums';
import { KeyedTable } from '../KeyedTable';
import { numberGroups } from '../numbers';
import { tpl } from '../schema';

export class LimitGiftGearTpl extends KeyedTable(tpl.LimitGiftGearDict, 'limitGiftGear') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class LimitGiftShopTpl extends KeyedTable(tpl.LimitGiftShopDict, 'limitGiftShop') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class LimitGiftTpl extends KeyedTable(tpl.LimitGiftDict, 'limitGift') {
  getTpl(id: number) {
    return this.plain(id);
  }
}

export class LimitGiftV2Tpl extends KeyedTable(tpl.LimitGiftV2Dict, 'limitGiftV2') {
  /** The gifts that one occasion may bring. */
  getListByType(type: number) {
    return this.all(row => row.type() === type);
  }

  getTpl(id: number) {
    return this.plain(id);
  }
}

export class WeekMonthGiftTpl extends KeyedTable(tpl.WeekMonthGiftDict, 'weekMonthGift') {
  getTpl(type: EWeekMonthGiftType) {
    return this.all(row => row.type() === type);
  }

  /**
   * The rows come in the order of the table, not of the given types, and a type that is named
   * twice doesn't repeat its rows.
   */
  getGiftsForTypeList(types: readonly EWeekMonthGiftType[]) {
    return this.all(row => types.includes(row.type()));
  }

  getTplById(id: number) {
    return this.plain(id);
  }
}

export class RecommendGiftTpl extends KeyedTable(tpl.RecommendGiftDict, 'recommendGift') {
  private readonly _byType = this.groupBy(row => row.type());

  getTpl(id: number) {
    return this.guarded(id);
  }

  getList() {
    return this.all();
  }

  /**
   * An unknown type gives null here, not an empty list, so callers must check before they loop.
   */
  getListByType(type: ERecommendGiftType): readonly tpl.RecommendGiftTpl[] | null {
    return this._byType().get(type) ?? null;
  }
}

/**
 * The state, second number of a group, that means open; any other state closes the gift.
 */
const OPEN = 1;

/** Which gifts an edition of the game offers. */
export class GiftOpenControlTpl extends KeyedTable(tpl.GiftOpenControlDict, 'giftOpenControl') {
  getGiftOpenTpl(id: EGiftOpenControlSystemType) {
    return this.plain(id);
  }

  /** Whether `edition_state|…` opens the gift in this build; an edition that it leaves out has it open. */
  getOpenStatus(states: string | null) {
    const edition = Configure.isAI ? EGiftOpenControlType.AI : EGiftOpenControlType.NORMAL;
    // Only the first group that names the running edition counts. If that edition is numbered 2,
    // then 2_1 opens the gift, 2_0 closes it, and a string with groups for other editions alone
    // leaves it open.
    const own = numberGroups(states).find(([named]) => named === edition);
    return own === undefined || own[1] === OPEN;
  }
}
