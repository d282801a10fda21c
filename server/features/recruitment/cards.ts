import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import { Item } from '#content/ids';
import type { RewardItem } from '#core/text/rewards';
import { EGeniusType, EHeadResType, ERecruitType } from '#enums';
import { gradeOf } from '#features/recruitment/recruit/rules/draws';
import type { Content } from '#server/frame/Content';
import { pickWeighted } from '#server/rules/luck';
import type { Counter } from './counters';

/** How often a card of a wished grade is a wished role. */
const WISH_CHANCE = 0.5;

interface Lot extends RewardItem {
  readonly weight: number;
  readonly grade: EGeniusType;
}

/** The card at the count `within` is one that keeps it, unless luck has brought one before. */
interface Guarantee {
  readonly within: number;
  isKeptBy(lot: Lot): boolean;
}

/** What a player brings to a draw. */
export interface Drawer {
  readonly counter: Counter;
  readonly wishRoleIds: readonly number[];
  /** Takes the place of the pool's stand-in for a chosen card. */
  readonly wishCard: number;
  readonly random: () => number;
}

const isChosenCard = ({ type, itemId }: Lot) => type === EHeadResType.GOODS && itemId === Item.CHOSEN_CARD;

function lotsOf(content: Content, row: tpl.RecruitTpl): Lot[] {
  return content.recruitPoolTpl.pool(row.poolType()).map(entry => {
    const thing = { type: entry.itemType(), itemId: entry.itemId(), number: entry.itemNum() };
    return { ...thing, weight: entry.itemRate(), grade: gradeOf(content, thing) };
  });
}

function guaranteeOf(row: tpl.RecruitTpl): Guarantee | undefined {
  const featured = row.roleIdNum();
  if (featured) {
    const [roleId, within] = numbersOf(featured, '_');
    const isFeatured = (lot: Lot) => lot.type === EHeadResType.ROLE && lot.itemId === roleId;
    return { within, isKeptBy: roleId === 0 ? isChosenCard : isFeatured };
  }
  const within = row.genius3Num(0) || row.quality4Num(0);
  return within ? { within, isKeptBy: lot => lot.grade >= EGeniusType.CHAO_JIA } : undefined;
}

const pick = (lots: readonly Lot[], { random }: Drawer) => pickWeighted(random, lots, lot => lot.weight);

/** Wishes move chances within a grade, never between grades. */
function heedWishes(drawn: Lot, lots: readonly Lot[], drawer: Drawer): Lot {
  const peers = lots.filter(lot => lot.grade === drawn.grade);
  const wished = peers.filter(lot => drawer.wishRoleIds.includes(lot.itemId));
  const others = peers.filter(lot => !wished.includes(lot));
  if (wished.length === 0 || others.length === 0) return drawn;
  return pick(drawer.random() < WISH_CHANCE ? wished : others, drawer);
}

/** The role that is promised as a player's card of this number, counted from 1. */
function welcomeCard(content: Content, row: tpl.RecruitTpl, number: number): number | undefined {
  if (row.type() !== ERecruitType.NORMAL) return undefined;
  const cards = content.constantTpl.getConstantPairs('recruit.welcome.cards');
  return cards.find(([place]) => place === number)?.[1];
}

/** Draws the cards of a row one by one, and counts them. */
export function drawCards(content: Content, row: tpl.RecruitTpl, drawer: Drawer): RewardItem[] {
  const { counter, wishCard } = drawer;
  const lots = lotsOf(content, row);
  const guarantee = guaranteeOf(row);
  return Array.from({ length: row.itemNum() }, () => {
    const isDue = guarantee !== undefined && counter.floorNum + 1 >= guarantee.within;
    const welcome = welcomeCard(content, row, counter.totalNum + 1);
    const lot =
      lots.find(({ itemId }) => itemId === welcome) ??
      heedWishes(pick(isDue ? lots.filter(guarantee.isKeptBy) : lots, drawer), lots, drawer);
    counter.totalNum++;
    if (guarantee) counter.floorNum = guarantee.isKeptBy(lot) ? 0 : counter.floorNum + 1;
    return { type: lot.type, itemId: isChosenCard(lot) ? wishCard : lot.itemId, number: lot.number };
  });
}
