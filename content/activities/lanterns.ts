import { EActivityType as Activity, EGuiGuFreelyGiftType as Gift, EHeadResType as Res } from '#enums';
import { campTicket, Item, spiritBody, Trigger } from '../ids';
import { Goal } from '../welfare/goals';
import { goods, resource, stones } from '../write';
import { daysOf, packsOf, stepsOf } from './lists';

const STREET = Activity.WITCH_ADVENTURE;

const dice = (num: number) => goods(Item.NORMAL_DICE, num);
const luckyDice = (num: number) => goods(Item.LUCKY_DICE, num);

const rolls: Goal = { trigger: Trigger.ACTIVITY_DICE, words: n => `在花灯街掷骰${n}次`, jump: 0 };

export const lanternTasks = stepsOf(STREET, 1, [
  [rolls, [5, 15, 30, 50, 80], step => [dice(step), stones(30 * step)]],
  [Goal.LOGIN, [1, 2, 3, 4, 5, 6, 7], () => [dice(2)]],
  [Goal.IDLE, [2, 6, 10, 14], () => [dice(2)]],
  [Goal.ERRANDS, [3, 8, 15, 25], () => [dice(2)]],
  [Goal.KINDNESS, [5, 15, 30], () => [dice(1)]],
  [Goal.STONES, [500, 2000, 5000, 10_000], step => [dice(2 * step), luckyDice(1)]],
]);

export const lanternDays = daysOf(
  STREET,
  day => [dice(day === 7 ? 3 : 1), resource(Res.COIN, 20_000 * day)],
  day => [dice(3), day === 7 ? luckyDice(3) : stones(80)],
);

export const lanternGifts = [
  ...packsOf(STREET, Gift.STREET_LOGIN_PASS, [{ name: '灯会通行证', yuan: 30, times: 1, things: [dice(5)] }]),
  ...packsOf(STREET, Gift.STREET_DICE, [{ name: '花灯骰', price: stones(50), times: 10, things: [dice(1)] }]),
  ...packsOf(STREET, Gift.STREET_GIFT, [
    { name: '提灯', yuan: 6, times: 3, off: 50, things: [dice(5), stones(60)] },
    { name: '走马灯', yuan: 30, times: 3, off: 55, things: [dice(20), luckyDice(2), stones(300)] },
    {
      name: '孔明灯',
      yuan: 98,
      times: 2,
      off: 60,
      standsOut: true,
      things: [dice(50), luckyDice(10), goods(campTicket(5), 3), goods(spiritBody(0, 6))],
    },
  ]),
];
