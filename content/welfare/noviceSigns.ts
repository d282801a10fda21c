import { EHeadResType as Res, ENoviceSignType as Sign } from '#enums';
import type { Rows } from '../compiler/Feature';
import { campTicket, Item, piecesOf } from '../ids';
import { goods, resource, type Thing, tickets } from '../write';

/** The first week. Whoever comes back on the second day finds somebody waiting. */
const firstWeek: readonly (readonly Thing[])[] = [
  [tickets(5), resource(Res.COIN, 20_000)],
  [goods(piecesOf(1013), 40)],
  [resource(Res.LING_SHI, 200), goods(Item.BREAKTHROUGH_PILL, 10)],
  [tickets(10)],
  [goods(campTicket(5)), resource(Res.ROLEEXP, 100_000)],
  [resource(Res.LING_SHI, 300), goods(Item.TALENT_DEW, 20)],
  [goods(piecesOf(1015), 60)],
];

/** A hundred draws for ten days: nine days and three waits of them make twelve gifts. */
const draws = [10, 5, 5, 10, 5, 10, 10, 10, 20];
/** In minutes. All bring the same: while one waits, the map's button can't tell which of them is next. */
const waits = [5, 15, 30];

const FirstOfDraws = 8;

export const noviceSign: Rows<'noviceSign'> = [
  ...firstWeek.map((reward, i) => ({ id: i + 1, reward, type: Sign.SEVEN_DAY, day: i + 1 })),
  ...draws.map((num, i) => ({
    id: FirstOfDraws + i,
    reward: [tickets(num)],
    type: Sign.HUNDRED_DRAW,
    day: i + 1,
  })),
];

export const noviceSignTime: Rows<'noviceSignTime'> = waits.map((minutes, i) => ({
  id: i + 1,
  reward: [tickets(5)],
  time: 60 * minutes,
}));
