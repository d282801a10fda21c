import { EHeadResType as Res } from '#enums';
import type { Rows } from '../compiler/Feature';
import { Item } from '../ids';
import { playerPriceOf, priceOf } from '../stage/pace';
import { goods, resource, rounded, series } from '../write';

const Highest = 420;
/** After so many levels a role has to break through. */
const Stretch = 20;
const CoinShare = 1.2;

/** The first level of each stretch. */
const isBreakthrough = (level: number) => level > 1 && level % Stretch === 1;

export const unitExp: Rows<'unitExp'> = series(1, Highest, level => ({
  level,
  playerExp: rounded(playerPriceOf(level)),
  consume:
    level === 1
      ? []
      : [
          resource(Res.ROLEEXP, rounded(priceOf(level))),
          resource(Res.COIN, rounded(CoinShare * priceOf(level))),
          ...(isBreakthrough(level) ? [goods(Item.BREAKTHROUGH_PILL, (5 * (level - 1)) / Stretch)] : []),
        ],
  breakType: isBreakthrough(level),
  preachPos: Math.floor(level / 50),
  toppedGrowParam: 10000,
  toppedUpParam: 10000,
}));
