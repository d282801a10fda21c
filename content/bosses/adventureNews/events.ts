import type { Rows } from '#content/compiler/Feature';
import { Item, spiritBody } from '#content/ids';
import { goods, HOUR, resource, rounded, series, type Thing } from '#content/write';
import { ECampType, EQualityType as Quality, EHeadResType as Res } from '#enums';
import { errands, type Pay } from './errands';

const pay: Readonly<Record<Pay, (stars: number) => Thing>> = {
  coin: stars => resource(Res.COIN, rounded(8000 * 1.6 ** stars)),
  spirit: stars => resource(Res.ROLEEXP, rounded(6000 * 1.6 ** stars)),
  stone: stars => resource(Res.LING_SHI, 15 * stars),
  ticket: stars => goods(Item.RECRUIT_TICKET, Math.max(1, stars - 4)),
  gear: stars => goods(Item.HARDENING_STONE, 6 * stars),
  lore: stars => goods(Item.SKY_BOOK_INK, 2 * stars),
  body: stars => goods(spiritBody(0, Quality.DONGFU + (stars === 9 ? 1 : 0)), 1),
};

/** Half an hour for the plainest, twelve for the best. */
const hoursOf = (stars: number) => (stars === 1 ? 0.5 : 1.5 * (stars - 1));

export const adventureNewsEvent: Rows<'adventureNewsEvent'> = errands.map(([name, quality, kind, ...roleCamps], i) => ({
  // The first one is the errand of the tutorial.
  id: i + 1,
  type: 1,
  name,
  quality,
  rate: i === 0 ? 0 : 1,
  time: i === 0 ? HOUR / 60 : hoursOf(quality) * HOUR,
  roleQuality: i === 0 ? Quality.FANTI : Math.min(Quality.FANTI + quality - 1, Quality.LONGMEN),
  roleQualityNum: roleCamps[0] !== ECampType.NONE && roleCamps[0] === roleCamps[1] ? 2 : 1,
  roleCamps,
  items: [pay[kind](quality), ...(quality >= 6 ? [resource(Res.JI_YUAN_ACTIVE, quality)] : [])],
}));

const Levels = 12;
const Stars = 9;
/** Weights fall off from the star that a level is about. */
const Width = 1.7;

const weight = (level: number, stars: number) => {
  const middle = 1.5 + 0.5 * level;
  return Math.exp(-(((stars - middle) / Width) ** 2));
};

/** The weights of every level add up to this, so that its shares can stand beside those of the next. */
const Total = 1000;
const sum = (numbers: readonly number[]) => numbers.reduce((all, one) => all + one, 0);

function weightsOf(level: number): number[] {
  const curve = series(1, Stars, stars => weight(level, stars));
  const weights = curve.map(share => Math.round((Total * share) / sum(curve)));
  weights[weights.indexOf(Math.max(...weights))] += Total - sum(weights);
  return weights;
}

const FirstStage = 16;
const StagesPerLevel = 7;

/** Chances of the numbers of stars at a level. Those that only the level below had are listed with 0. */
const chances = (level: number) => {
  const before = weightsOf(Math.max(1, level - 1));
  return weightsOf(level).flatMap((share, i) => (share + before[i] > 0 ? `${i + 1}_${share}` : []));
};

export const adventureNews: Rows<'adventureNews'> = series(1, Levels, level => ({
  id: level,
  level,
  number: 4 + Math.floor(level / 2),
  qualitys: chances(level),
  stage: FirstStage + StagesPerLevel * (level - 1),
}));
