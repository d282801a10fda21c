import { EHeadResType as Res } from '#enums';
import type { Feature } from '../compiler/Feature';
import { constants } from './constants';
import { functionOpen } from './functions';
import { unitExp } from './levels';
import { mission } from './missions';
import { rule } from './rules';
import { texts } from './texts';
import { vipReward, vipRule } from './vip';
import { resway, reswayInfo } from './ways';

/** The main screen, the player, and the order in which the game opens. */
export const main: Feature = {
  unitExp,
  functionOpen,
  reswayInfo,
  resway,
  mission,
  rule,
  vipReward,
  vipRule,
  recoverResource: [
    // Fast idling.
    { id: 1, init: 1, max: 5, costType: Res.LING_SHI, price: [50, 80, 100, 150, 200] },
    // The golden hand.
    { id: 27, init: 1, max: 20, costType: Res.LING_SHI, price: [0, 10, 20, 20, 40, 40, 60, 80, 100] },
  ],
  texts,
  constants,
};
