import { buildSettings } from '#core/settings/buildSettings';
import { ERechargePriceType as Pay } from '#enums';
import type { Row, Rows } from '../compiler/Feature';

/** What things cost in yuan, and in cents abroad. Whatever costs the same is one product of the store. */
const steps = [
  [1, 99],
  [3, 99],
  [6, 99],
  [12, 199],
  [18, 299],
  [30, 499],
  [45, 699],
  [68, 999],
  [98, 1499],
  [128, 1999],
  [168, 2499],
  [198, 2999],
  [268, 3999],
  [328, 4999],
  [358, 5399],
  [648, 9999],
] as const;

export type Yuan = (typeof steps)[number][0];

/** The recharge id of whatever costs so much. */
export const costs = (yuan: Yuan): number => 1000 + yuan;

/** Sums in the money of a build, for whatever names or counts one without being a price. */
export function moneyOf(priceType: Pay) {
  const isAbroad = priceType === Pay.OVERSEAS;
  const [mostYuan, mostCents] = steps.at(-1)!;
  const unit = isAbroad ? '美元' : '元';
  /** In hundredths. Abroad it is reached by what reaches it at home. */
  const sum = (yuan: number): number => {
    if (!isAbroad) return 100 * yuan;
    return steps.find(([step]) => step === yuan)?.[1] ?? 100 * Math.floor((yuan * mostCents) / mostYuan / 100);
  };
  return {
    unit,
    sum,
    words: (yuan: number): string => `${sum(yuan) / 100}${unit}`,
    /** A required spending in whole units. Small sums abroad count as 1, since 0 would let everybody in. */
    wholeUnits: (yuan: number): number => yuan && Math.max(1, Math.floor(sum(yuan) / 100)),
    /** How long a casket brings vouchers: each pays one unit, and a dollar is some six yuan. */
    casketDays: isAbroad ? 5 : 30,
  };
}

/** The money in which this build sells. */
export const money = moneyOf(buildSettings.priceType);

/** Spirit stones for one yuan. */
const StonesPerYuan = 10;

/** The bigger the pack, the more comes on top each time. The first purchase of each counts double. */
const packs: readonly (readonly [yuan: Yuan, title: string, share: number])[] = [
  [6, '一捧灵玉', 0],
  [30, '一袋灵玉', 0.05],
  [68, '一匣灵玉', 0.08],
  [128, '一箱灵玉', 0.1],
  [198, '一车灵玉', 0.12],
  [328, '一座小矿', 0.15],
  [648, '一条灵脉', 0.2],
];

const titleKey = (place: number) => `store.pack.${place + 1}`;

export const packTitles = Object.fromEntries(packs.map(([, title], i) => [titleKey(i), title]));

const Kind = { STONES: 1, GIFT: 2 } as const;

export const recharge: Rows<'recharge'> = [
  ...packs.map(([yuan, , share], i) => ({
    id: i + 1,
    type: Kind.STONES,
    sycee: StonesPerYuan * yuan,
    multiple: 1,
    extraSycee: Math.round(StonesPerYuan * yuan * share),
    displayId: i + 1,
    title: titleKey(i),
  })),
  ...steps.map(([yuan]) => ({ id: costs(yuan), type: Kind.GIFT })),
];

const Abroad = 100_000;

/** At home the row of a price has the number of its product. */
function pricesOf(rechargeId: number, yuan: Yuan): Row<'rechargePrice'>[] {
  const cents = steps.find(([step]) => step === yuan)![1];
  const productId = `lamp.${rechargeId}`;
  return [
    { id: rechargeId, rechargeId, type: Pay.NONE, price: 100 * yuan, productId },
    { id: Abroad + rechargeId, rechargeId, type: Pay.OVERSEAS, price: cents, productId },
  ];
}

export const rechargePrice: Rows<'rechargePrice'> = [
  ...packs.flatMap(([yuan], i) => pricesOf(i + 1, yuan)),
  ...steps.flatMap(([yuan]) => pricesOf(costs(yuan), yuan)),
];
