import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { Item } from '#content/ids';
import { goods, type RewardItem } from '#core/text/rewards';
import { EHomeRaffleType as Kind } from '#enums';
import type { Content } from '#server/frame/Content';
import { toThings } from '#server/owned/things';
import { type Trade, trade } from './Trade';

/** What the luckiest picks of a plain plunder bring, as a multiple of the mansion's amount. */
const BEST_MARKS = 1.6;
/** The same for the one pick of a high plunder. */
const BEST_HOME = 1.5;

/** The average of the big awards, which hang above the reels one after the other. */
function bigAward({ homeRaffleAwardTpl }: Content): RewardItem[] {
  const awards: RewardItem[][] = [];
  for (let row = homeRaffleAwardTpl.getTpl(1); row; row = homeRaffleAwardTpl.getTpl(row.id() + 1))
    awards.push(toThings(elements(row, 'reward')));
  return awards.flat().map(thing => ({ ...thing, number: thing.number / awards.length }));
}

/** What a row of the reels brings in the greatest mansion. */
function prizes(content: Content, row: tpl.HomeRaffleTpl): RewardItem[] {
  const mansion = content.homeBuild.getMainBuildLevelList().at(-1);
  const own = toThings(elements(row, 'reward'));
  switch (row.type()) {
    case Kind.LEVEL_UP:
      return toThings(elements(mansion, 'raffleUpReward'), own[0].number).filter(
        ({ type, itemId }) => type === own[0].type && itemId === own[0].itemId,
      );
    case Kind.PLUNDER:
      return toThings(elements(mansion, 'rafflePlunderReward'), BEST_MARKS);
    case Kind.HIGH_PLUNDER:
      return [...toThings(elements(mansion, 'raffleSeniorPlunderReward'), BEST_HOME), ...bigAward(content)];
    default:
      return own;
  }
}

/** Strength for the reels, and what it turns into. */
export function reels(content: Content): Trade[] {
  const power = content.resTpl.getTpl(Item.RAFFLE_POWER)!;
  const odds = content.constantTpl.getConstantPairs('home.raffle.odds');
  const all = odds.reduce((sum, [, weight]) => sum + weight, 0);
  const average = odds.flatMap(([id, weight]) =>
    prizes(content, content.homeRaffleTpl.getTpl(id)!).map(thing => ({
      ...thing,
      number: (thing.number * weight) / all,
    })),
  );
  return [
    trade('strength for the reels', toThings(elements(power, 'price')), [goods(Item.RAFFLE_POWER, power.giveNum())]),
    trade('spin', [goods(Item.RAFFLE_POWER)], average),
  ];
}
