import { EActivityType as Activity, EGuiGuFreelyGiftType as Gift, EHeadResType as Res } from '#enums';
import { campTicket, Item, spiritBody, Trigger } from '../ids';
import { Goal } from '../welfare/goals';
import { goods, resource, shortened, stones } from '../write';
import { daysOf, packsOf, tasksOf } from './lists';

const WISH = Activity.WISH_LIST;

const ticket = (num: number) => goods(Item.WISH_TICKET, num);

const List = { DRAWS: 1, BOSS: 2 } as const;

const draws: Goal = { trigger: Trigger.ACTIVITY_DRAWS, words: n => `挂上心愿笺${n}张`, jump: 0 };

/** What keeps wishes from coming true, and how much of it has to go. */
const blows: readonly (readonly [damage: number, name: string])[] = [
  [100_000, '敲门'],
  [500_000, '再敲门'],
  [1_500_000, '推门'],
  [4_000_000, '拆门'],
  [9_000_000, '进门'],
];

const damage: Goal = { trigger: Trigger.ACTIVITY_DAMAGE, words: n => `累计造成${shortened(n)}伤害`, jump: 0 };

const bossTasks = tasksOf(
  WISH,
  List.BOSS,
  blows.map(([target], i) => [damage, [target], () => [ticket(i + 1), stones(50)]]),
).map((task, i) => ({ ...task, name: blows[i][1] }));

export const wishTasks = [
  ...tasksOf(WISH, List.DRAWS, [
    [draws, [10, 30, 60, 100, 150, 200], step => [ticket(2 * step), stones(50 * step)]],
    [Goal.RECRUITS, [10, 30, 60, 100], step => [ticket(step)]],
    [Goal.LOGIN, [1, 3, 5, 7], step => [ticket(step)]],
    [Goal.STONES, [1000, 3000, 8000, 15_000], step => [ticket(3 * step)]],
  ]),
  ...bossTasks,
];

export const wishDays = daysOf(
  WISH,
  day => [ticket(day === 7 ? 5 : 1), resource(Res.COIN, 20_000 * day)],
  day => [ticket(day === 7 ? 10 : 3), stones(100)],
);

export const wishGifts = [
  ...packsOf(WISH, Gift.WISH_GIFT, [
    { name: '许个小的', price: stones(200), times: 5, off: 30, things: [ticket(1), resource(Res.COIN, 50_000)] },
    { name: '许个中的', yuan: 30, times: 3, off: 50, things: [ticket(12), stones(300)] },
    { name: '许个大的', yuan: 98, times: 3, off: 55, things: [ticket(45), goods(campTicket(5), 3)] },
    {
      name: '许个不敢说的',
      yuan: 328,
      times: 2,
      off: 60,
      standsOut: true,
      things: [ticket(170), goods(spiritBody(0, 7), 3), stones(3280)],
    },
  ]),
  ...packsOf(WISH, Gift.WISH_LOGIN_PASS, [{ name: '点卯通行证', yuan: 30, times: 1, things: [ticket(5)] }]),
];
