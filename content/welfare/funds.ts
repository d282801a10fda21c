import { EGrowFundType as Fund, EMonthFundType as Month } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { campTicket, Item, piecesOf, spiritBody, stageId } from '../ids';
import { costs } from '../shop/prices';
import { goods, stones, type Thing } from '../write';

interface FundIdea {
  readonly type: Fund;
  readonly yuan: 30 | 68 | 98 | 128;
  /** Where its steps lie: stages of the campaign, levels of a role, or days since it was bought. */
  readonly steps: readonly number[];
  /** By the number of the step. */
  readonly pays: (step: number) => Thing[];
}

const ends = (first: number, last: number) =>
  Array.from({ length: 2 * (last - first) + 1 }, (_, i) => stageId(first + Math.floor(i / 2), i % 2 === 0 ? 5 : 10));

const funds: readonly FundIdea[] = [
  { type: Fund.GROW, yuan: 68, steps: ends(2, 6), pays: n => [stones(300 + 60 * n)] },
  { type: Fund.GROW2, yuan: 128, steps: ends(6, 10), pays: n => [stones(800 + 100 * n)] },
  {
    type: Fund.ROLE,
    yuan: 98,
    steps: [20, 40, 60, 80, 100, 120, 140, 160, 180],
    pays: n => [goods(Item.RECRUIT_TICKET, 5 + 2 * n)],
  },
  {
    type: Fund.INVEST,
    yuan: 30,
    steps: [1, 2, 3, 4, 5, 6, 7],
    pays: n => [stones(120 + 40 * n), goods(Item.BREAKTHROUGH_PILL, 5 * n)],
  },
];

const sales = funds.map(({ type, yuan, steps, pays }) => ({
  id: type,
  type,
  rechargeId: costs(yuan),
  rewards: steps.flatMap((_, i) => pays(i + 1)),
  price: 100 * yuan,
}));

/** Both editions sell the same funds. */
export const growFundRecharge: Rows<'growFundRecharge'> = { aiItems: sales, normalItems: sales };

const steps = funds.flatMap(({ type, steps, pays }) =>
  steps.map((stageId, i) => ({ id: 100 * type + i + 1, type, stageId, rewards: pays(i + 1) })),
);

export const growFund: Rows<'growFund'> = {
  aiItems: steps.map(step => ({ ...step, giftId: step.type })),
  normalItems: steps,
};

interface MonthIdea {
  readonly type: Month;
  readonly yuan: 30 | 98;
  /** Day by day, over and over. */
  readonly usual: readonly Thing[];
  /** At the end of each week the player chooses. */
  readonly choices: readonly Thing[];
}

const months: readonly MonthIdea[] = [
  {
    type: Month.WORTH,
    yuan: 30,
    usual: [stones(100), goods(Item.BREAKTHROUGH_PILL, 10), stones(100), goods(Item.HARDENING_STONE, 30)],
    choices: [goods(Item.RECRUIT_TICKET, 5), goods(campTicket(5)), goods(Item.TALENT_DEW, 40)],
  },
  {
    type: Month.LUXURY,
    yuan: 98,
    usual: [stones(250), goods(Item.RECRUIT_TICKET, 2), stones(250), goods(Item.TALENT_DEW, 20)],
    choices: [1002, 1012, 1022, 1032].map(id => goods(piecesOf(id), 15)),
  },
];

const Days = 30;
const Week = 7;

const daysOf = ({ type, usual, choices }: MonthIdea): Row<'monthFundRewards'>[] =>
  Array.from({ length: Days }, (_, i) => {
    const day = i + 1;
    const hasChoice = day % Week === 0;
    const common = { id: 100 * type + day, type, day };
    if (day === Days) return { ...common, rewards: [goods(spiritBody(0, 5 + type), 2)] };
    return { ...common, rewards: hasChoice ? [...choices] : [usual[i % usual.length]], optional: hasChoice ? 1 : 0 };
  });

export const monthFundRewards: Rows<'monthFundRewards'> = months.flatMap(daysOf);

export const monthFund: Rows<'monthFund'> = months.map(({ type, yuan }) => ({
  id: type,
  type,
  rewards: [stones(10 * yuan)],
  rechargeId: costs(yuan),
  totalPrice: 100 * yuan,
}));
