import { ironTray } from '#art/dress/activities';
import { dal } from '#core/dal';
import { Sprite } from '#engine';
import { EActivityType, EBadgeActivityTaskType, EGuiGuFreelyGiftType, EHeadResType } from '#enums';
import { Counter } from '#ui/items/counters';
import { ActivityWindow, activityWindow, tabWords } from '../frame';
import { loginPanel } from '../line';
import { giftPanel, taskPanel } from '../lists';
import { art } from './art';
import { loginPass } from './passes';
import { shopPanel } from './shop/SmeltMedalShopPanel';
import { trackPanel } from './track/SmeltMedalRewardPanel';

export class SmeltMedalWindow extends ActivityWindow {}

const days = loginPanel({
  paid: loginPass,
  claim: (actId, ids) => dal.activity.GetBadgeLoginAwardReq(actId, ids),
  claimsAtOnce: true,
  sumsFreeOnly: true,
  redPointKey: day => `smeltMedal-sign-${day}`,
});

const tasks = taskPanel({
  module: EBadgeActivityTaskType.BADGE_TASK,
  countsFromStepBefore: true,
  redPointKey: id => `smeltMedal-task-${id}`,
});

const gifts = giftPanel({ giftType: EGuiGuFreelyGiftType.BADGE_GIFT });

const words = (name: string) => ({ ...tabWords(`smeltMedal.${name}`), help: 'smelt_medal' });

export default activityWindow(SmeltMedalWindow, {
  type: EActivityType.SMELT_MEDAL,
  title: 'smeltMedalName',
  background: art.foundry,
  dress: ironTray,
  host: { right: 186 },
  banner: () => <Sprite picture={art.anvil()} height={172} right={4} bottom={42} />,
  purse: () => <Counter resType={EHeadResType.BADGE_POINTS} />,
  timeText: 'active_common_time_text',
  staysAtEnd: true,
  tabs: [
    { key: '0', ...words('days'), panel: days, redPointKey: () => 'smeltMedal-sign' },
    { key: '1', ...words('tasks'), panel: tasks, redPointKey: () => 'smeltMedal-task' },
    { key: '2', ...words('track'), panel: trackPanel, redPointKey: () => 'smeltMedal-reward' },
    { key: '3', ...words('shop'), panel: shopPanel },
    { key: '4', ...words('gifts'), panel: gifts },
  ],
});
