import type { tpl } from '#config/schema';
import { timestampMs } from '#core/time/serverTime';
import {
  EFunctionOpenId,
  ERecruitAchievementKind,
  ERecruitOffer,
  ERecruitType,
  ERecruitRedPointId as Id,
} from '#enums';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { type BlessingTier, blessingTiers, isBlessingOpen } from '../rules/blessing';
import { campDraws, DrawId, priceOf } from '../rules/draws';
import { slotOpensAt } from '../rules/wishes';
import { RecruitState } from './RecruitState';

const isHallOpen = () => isFunctionOpen(EFunctionOpenId.TYPE_107);

/** What can be done in the hall now. */
export abstract class RecruitChances extends RecruitState {
  get blessingTiers(): BlessingTier[] {
    return blessingTiers(this.dal.tploader, this);
  }

  get isBlessingOpen(): boolean {
    const openTime = this.dal.session.playerInfo?.openTime ?? 0;
    return isBlessingOpen(this.dal.tploader, timestampMs() - openTime, this.normalTotal);
  }

  /** The box that is to be claimed next; none after the last one. */
  get currentBox(): tpl.RecruitAchievementTpl | undefined {
    const id = this.recruitAchievementInfo.get(ERecruitAchievementKind.KIND1)?.achievementId ?? 0;
    const row = this.dal.tploader.recruitAchievementTpl.getRecruitAchievementTpl(id);
    return row.id() > 0 ? row : undefined;
  }

  get boxProgress(): number {
    return this.recruitAchievementInfo.get(ERecruitAchievementKind.KIND1)?.progress ?? 0;
  }

  canPay(row: tpl.RecruitTpl): boolean {
    const { type, itemId, number } = priceOf(row);
    return this.dal.user.getResourceOrGoodsAmount(type, itemId) >= number;
  }

  /** The normal cards that are missing until a wish slot opens. */
  cardsUntilSlot(slot: number): number {
    return Math.max(slotOpensAt(this.dal.tploader, slot) - this.normalTotal, 0);
  }

  canSetZhuFu(): boolean {
    return isHallOpen() && this.blessingTiers.some(tier => tier.isReady && tier.roleId === 0);
  }

  canReceiveZhuFu(): boolean {
    return isHallOpen() && this.blessingTiers.some(tier => tier.isReady && tier.roleId !== 0);
  }

  getHalfShow(): boolean {
    return isHallOpen() && this.recruitMsg?.simpleStatus === ERecruitOffer.FREE;
  }

  canNormalRecruitById(id: Id): boolean {
    return this.canDraw(id === Id.ID5 ? DrawId.TEN : DrawId.ONE);
  }

  canSetXinYuanById(id: Id): boolean {
    const slot = id - Id.ID7;
    return isHallOpen() && this.cardsUntilSlot(slot) === 0 && !this.wishRoleIds[slot];
  }

  canCampRecruitById(id: Id): boolean {
    // Without a connection there is no camp, which is no fault of the tables.
    if (!isHallOpen() || !this.recruitMsg) return false;
    const rows = campDraws(this.dal.tploader, this.curCamp);
    if (rows.length === 2) return this.canPay(rows[id - Id.ID10]);
    console.warn(`招募阵营配置错误:${id}阵营: ${this.curCamp} 招募类型:${ERecruitType.TYPE3}`);
    return false;
  }

  canReceiveBaoXiang(): boolean {
    const box = this.currentBox;
    return isHallOpen() && box !== undefined && this.boxProgress >= box.progress();
  }

  checkFriendRecruit(): boolean {
    return this.canDraw(DrawId.FRIEND_TEN);
  }

  checkEndlessRecruit(): boolean {
    return this.dal.endlessTower.canRecruit();
  }

  private canDraw(id: number): boolean {
    return isHallOpen() && this.canPay(this.dal.tploader.recruitTpl.getRecruitTpl(id));
  }
}
