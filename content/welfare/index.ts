import type { Feature } from '../compiler/Feature';
import { dailyGift, integralGift } from './dailyGifts';
import { firstRecharge, payGift } from './firstGifts';
import { growFund, growFundRecharge, monthFund, monthFundRewards } from './funds';
import { fundTexts } from './fundTexts';
import { fortuneSlip, limitTask, limitTaskOpen, limitTaskRecruit } from './limitTasks';
import { monthTask, monthTaskSelectReward, monthTitles } from './monthTasks';
import { noviceSign, noviceSignTime } from './noviceSigns';
import {
  formationRecommendGift,
  giftOpenControl,
  limitGift,
  limitGiftGear,
  limitGiftShop,
  limitGiftV2,
  recommendGift,
} from './offers';
import { gatePass, gatePassRecharge } from './passes';
import { rules } from './rules';
import { marks, sevenChallengeTask, sevenDayChallenge, sevenDayChallengeGood, shownBook } from './sevenDays';
import { weekMonthGift } from './storeGifts';
import { mission } from './tasks';

/** What comes to those who come back: tasks, calendars, passes, funds and gifts. */
export const welfare: Feature = {
  item: [...marks, shownBook, ...fortuneSlip],
  mission,
  monthTask,
  monthTaskSelectReward,
  noviceSign,
  noviceSignTime,
  sevenDayChallenge,
  sevenChallengeTask,
  sevenDayChallengeGood,
  gatePass,
  gatePassRecharge,
  growFund,
  growFundRecharge,
  monthFund,
  monthFundRewards,
  weekMonthGift,
  dailyGift,
  integralGift,
  firstRecharge,
  payGift,
  recommendGift,
  limitGift,
  limitGiftShop,
  limitGiftV2,
  limitGiftGear,
  formationRecommendGift,
  giftOpenControl,
  limitTask,
  limitTaskOpen,
  limitTaskRecruit,
  rule: rules,
  texts: { ...monthTitles, ...fundTexts },
};
