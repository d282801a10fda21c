/*
 * Answers questions about recruitment: which rows a pool or activity offers, in what order, and
 * with what weight or default. The pool class groups its rows by pool and by item, and its methods
 * read those shared groups, copying before they sort or hand out a changeable list. Activity
 * lookups instead filter the whole table on each call and merge the card lists of the matching
 * rows. Where nothing matches, lists come back empty and numbers as 0.
 */
import {
  type ECampType,
  EHeadResType,
  type ERecruitAchievementKind,
  type ERecruitAchievementType,
  type ERecruitType,
} from '#enums';
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';

/** The pool that the endless recruitment draws from. */
const ENDLESS_POOL = 23;

export class RecruitTpl extends KeyedTable(tpl.RecruitDict, 'recruit') {
  getRecruitTpl(id: number) {
    return this.plain(id);
  }

  getAllConfigs() {
    return this.all();
  }

  getRecruitConfigsBuyTypeAndCamp(type: ERecruitType, camp: ECampType) {
    return this.all(row => row.type() === type && row.camp() === camp);
  }

  /**
   * Gives one row, the first of that pool type, although several may share it.
   */
  getRecruitConfigsByPoolType(poolType: number) {
    return this.first(row => row.poolType() === poolType);
  }
}

export class RecruitPoolTpl extends KeyedTable(tpl.RecruitPoolDict, 'recruitPool') {
  private readonly _byPool = this.groupBy(row => row.poolType());
  private readonly _byItem = this.groupBy(row => row.itemId());

  /**
   * Compares the row's own `id`; the pool that a row belongs to is its `poolType`.
   */
  getConfigsByPoolId(id: number) {
    return this.first(row => row.id() === id);
  }

  getAllConfigs() {
    return this.all();
  }

  getConfigsByItemId(itemId: number) {
    // A copy, so that a caller may change the list without touching the group.
    return [...(this._byItem().get(itemId) ?? [])];
  }

  getConfigsByItemId1(itemId: number, itemType = EHeadResType.ROLE, poolType = ENDLESS_POOL) {
    const rows = this.getConfigsByItemId(itemId);
    // An item can stand in several pools and under several types, so both are checked. The last
    // match wins when there are more.
    return rows.findLast(row => row.poolType() === poolType && row.itemType() === itemType) ?? null;
  }

  getRolePointById(itemId: number) {
    // Takes the item's last row in the group, whatever its pool or type, unlike
    // `getConfigsByItemId1`.
    return this._byItem().get(itemId)?.at(-1)?.point() ?? 0;
  }

  /** The rows of whole pools ("3_0"), or of parts of pools ("3_2"). */
  getRecruitPoolList(selectors: readonly string[]) {
    const wanted = new Set(selectors);
    // Part 0 stands for the whole pool: a row with pool 3 and type 2 is taken for "3_0" as well as
    // for "3_2".
    return this.all(row => wanted.has(`${row.poolType()}_0`) || wanted.has(`${row.poolType()}_${row.type()}`));
  }

  /** The featured ones. */
  getRecruitPoolHotList(poolType: number) {
    // `filter` makes a new array, so the sort in place leaves the shared group alone. Lower
    // `isHot` values come first, and 0 means not featured.
    return this.pool(poolType)
      .filter(row => row.isHot() > 0)
      .sort((a, b) => a.isHot() - b.isHot());
  }

  /** The most likely ones first. */
  getRecruitPoolAllList(poolType: number) {
    // `toSorted` copies; a plain `sort` would reorder the group for `pool` and its other callers.
    return this.pool(poolType).toSorted((a, b) => b.itemRate() - a.itemRate());
  }

  getRecruitPoolAllRate(poolType: number) {
    // The total of the weights, by which a row's `itemRate` can be divided to get its share:
    // weights 10, 30 and 10 give 50, so the second has 30/50.
    return this.pool(poolType).reduce((sum, row) => sum + row.itemRate(), 0);
  }

  /** In the order of the table. */
  pool(poolType: number): readonly tpl.RecruitPoolTpl[] {
    // The group itself and not a copy, hence the readonly type.
    return this._byPool().get(poolType) ?? [];
  }
}

export class RecruitAchievementTpl extends KeyedTable(tpl.RecruitAchievementDict, 'recruitAchievement') {
  getRecruitAchievementTpl(id: number) {
    return this.plain(id);
  }

  getRecruitAchievementSize() {
    return this.length;
  }

  getRecruitAchievementConfigsByKindAndType(kind: ERecruitAchievementKind, type: ERecruitAchievementType) {
    return this.all(row => row.kind() === kind && row.type() === type);
  }
}

export class RecruitRecommendTpl extends KeyedTable(tpl.RecruitRecommendDict, 'recruitRecommend') {
  getRecruitRecommendTpl(id: number) {
    return this.plain(id);
  }

  getAllConfigs() {
    return this.all();
  }
}

export class RecruitWishReplaceTpl extends KeyedTable(tpl.RecruitWishReplaceDict, 'recruitWishReplace') {
  getTpl(id: number) {
    return this.plain(id);
  }

  /** The cards to choose from. */
  getCardList(actId: number) {
    // The set drops repeated cards and keeps the place where each first appeared: [31, 32] and
    // [32, 33] give [31, 32, 33].
    return [...new Set(this.ofActivity(actId).flatMap(row => elements(row, 'cards')))];
  }

  getTplByActIdAndCard(actId: number, cardId: number) {
    // When several rows offer the card, the first one is returned.
    return this.ofActivity(actId).find(row => elements(row, 'cards').includes(cardId)) ?? null;
  }

  getGreatReward(actId: number) {
    // Row by row, cards before previews, so a later row's cards follow an earlier row's previews.
    const items = this.ofActivity(actId).flatMap(row => [...elements(row, 'cards'), ...elements(row, 'topPreView')]);
    return [...new Set(items)];
  }

  private ofActivity(actId: number): tpl.RecruitWishReplaceTpl[] {
    return this.all(row => row.activityId() === actId);
  }
}

export class ActivityRecruitPoolTpl extends KeyedTable(tpl.ActivityRecruitPoolDict, 'activityRecruitPool') {
  getPoolTplForAct(actId: number, recruitNumber: number) {
    return this.first(row => row.actId() === actId && row.recruitNumber() === recruitNumber);
  }
}

export class ActChooseRoleTpl extends KeyedTable(tpl.ActChooseRoleDict, 'actChooseRole') {
  getActTpl(actId: number) {
    return this.first(row => row.actId() === actId);
  }

  getSummonDefault(actId: number) {
    return this.getActTpl(actId)?.summonDefault() ?? 0;
  }

  getGiftDefault(actId: number) {
    return this.getActTpl(actId)?.giftDefault() ?? 0;
  }
}

export class ActExclusiveGiftTpl extends KeyedTable(tpl.ActExclusiveGiftDict, 'actExclusiveGift') {
  getActGiftList(actId: number, roleId: number) {
    return this.first(row => row.actId() === actId && elements(row, 'roles').includes(roleId));
  }

  getActList(actId: number) {
    return this.all(row => row.actId() === actId);
  }
}
