import { EActivityType as Activity, EGuiGuFreelyGiftType as Gift } from '#enums';
import { Item, Trigger } from '../ids';
import { Goal } from '../welfare/goals';
import { goods, stones } from '../write';
import { daysOf, packsOf, stepsOf, weekOf } from './lists';

const HOUSE = Activity.PRAY_HOUSE;

const incense = (num: number) => goods(Item.ACTIVITY_TICKET, num);
const fineIncense = (num: number) => goods(Item.FINE_ACTIVITY_TICKET, num);
const greatIncense = (num: number) => goods(Item.GREAT_ACTIVITY_TICKET, num);

const prayers: Goal = { trigger: Trigger.ACTIVITY_DRAWS, words: n => `在祈灵阁焚香${n}炷`, jump: 0 };

export const prayerTasks = stepsOf(HOUSE, 1, [
  [prayers, [10, 30, 60, 100, 150], step => [fineIncense(step), stones(30 * step)]],
  [Goal.LOGIN, [1, 2, 3, 4, 5, 6, 7], () => [incense(2)]],
  [Goal.HARVESTS, [5, 15, 30], step => [incense(2 * step)]],
  [Goal.CLIMB, [20, 50, 90, 140], step => [fineIncense(step)]],
  [Goal.CAMP_RECRUITS, [2, 5, 10, 20], step => [fineIncense(step)]],
  [Goal.STONES, [1000, 3000, 8000, 15_000], step => [greatIncense(step)]],
]);

export const prayerDays = daysOf(HOUSE, day => [day === 7 ? greatIncense(1) : incense(2), stones(10 * day)]);

export const prayerGifts = [
  ...packsOf(HOUSE, Gift.PRAY_HOUSE_WEEK_CARD, [{ name: '祈灵周卡', yuan: 30, times: 1, things: [fineIncense(5)] }]),
  ...packsOf(HOUSE, Gift.PRAY_HOUSE_GIFT, [
    { name: '散香', price: stones(150), times: 10, off: 25, things: [incense(5)] },
    { name: '束香', yuan: 18, times: 5, off: 50, things: [fineIncense(8), stones(180)] },
    { name: '盘香', yuan: 68, times: 3, off: 55, things: [greatIncense(10), stones(680)] },
    {
      name: '镇阁之香',
      yuan: 268,
      times: 1,
      off: 60,
      standsOut: true,
      things: [greatIncense(45), fineIncense(45), incense(45)],
    },
  ]),
];

export const prayerWeek = weekOf(HOUSE, [incense(2)], [fineIncense(3), stones(100)]);
