import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { ECampType, KnownItem } from '#enums';

/** Rows of "recruit": for the camps up to the Confucians, and for those above them. */
const LOWER_DRAWS = { one: 35, ten: 37 };
const HIGHER_DRAWS = { one: 34, ten: 36 };

export interface Wish {
  readonly card: number;
  readonly role: tpl.RoleTpl;
  readonly offer: tpl.RecruitWishReplaceTpl;
}

export const roleIdOf = (card: number): number => Number(dal.tploader.itemTpl.getItem(card)?.param1() ?? 0);

/** Nothing while no card is confirmed that this activity offers. */
export function confirmedWish(actId: number): Wish | undefined {
  const card = dal.recruit.wishCard.actRecruitInfoSelectId;
  const offer = dal.tploader.recruitWishReplaceTpl.getTplByActIdAndCard(actId, card);
  const role = offer && dal.tploader.roleTpl.getRoleTpl(roleIdOf(card));
  return offer && role ? { card, role, offer } : undefined;
}

export const drawsFor = (camp: ECampType) => (camp <= ECampType.CONFUCIANIST ? LOWER_DRAWS : HIGHER_DRAWS);

export const withCard = (itemId: number, { card }: Wish): number => (itemId === KnownItem.CHOSEN_CARD ? card : itemId);

/** Until the wish comes true for sure. */
export function drawsLeft({ offer }: Wish): number {
  const row = dal.tploader.recruitTpl.getRecruitTpl(offer.recruitId());
  const sureAfter = Number(row.roleIdNum()?.split('_')[1] ?? 0);
  return Math.max(sureAfter - (dal.recruit.recruitFloorNumInfo.get(row.type())?.floorNum ?? 0), 1);
}
