import { EActivityType as Activity } from '#enums';
import type { Rows } from '../compiler/Feature';
import { Item, piecesOf, spiritBody } from '../ids';
import { goods, type Thing } from '../write';
import { hostsOf, idOf } from './activities';

/** Places of a list of the best: the first three have a medal each. */
const placings = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 50],
  [51, 200],
] as const;

const rankRewards = (activityId: number, prize: (row: number) => readonly Thing[]): Rows<'wishListRewardTpl'> =>
  placings.map(([beginRank, endRank], i) => ({
    key: 100 * activityId + i + 1,
    id: i + 1,
    activityId,
    beginRank,
    endRank,
    rewards: [...prize(placings.length - i)],
  }));

/** The journey looks a place up among all rows, so its own stand first. */
export const wishListRewardTpl: Rows<'wishListRewardTpl'> = [
  ...hostsOf(Activity.GUI_GU_FREELY).flatMap((host, turn) =>
    rankRewards(idOf(Activity.GUI_GU_FREELY, turn), share => [
      goods(Item.TRAVEL_TICKET, 5 * share),
      goods(piecesOf(host), 10 * share),
    ]),
  ),
  ...rankRewards(0, share => [goods(Item.WISH_TICKET, 5 * share), goods(spiritBody(0, 5), share)]),
];
