import { EHeadResType as Res, ENoviceSignType as Sign } from '#enums';
import type { Rows } from '../compiler/Feature';
import { campTicket, Item, piecesOf } from '../ids';
import { goods, resource, type Thing } from '../write';

const tickets = (num: number) => goods(Item.RECRUIT_TICKET, num);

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
const waits: readonly (readonly [minutes: number, tickets: number])[] = [
  [5, 3],
  [15, 5],
  [30, 7],
];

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

export const noviceSignTime: Rows<'noviceSignTime'> = waits.map(([minutes, num], i) => ({
  id: i + 1,
  reward: [tickets(num)],
  time: 60 * minutes,
}));

/** Rounds of a month each: who waits at the end, and what he says about it. */
const rounds: readonly (readonly [roleId: number, des: string])[] = [
  [1003, '燕归鸿在山门外放下一只瓜：“路过。顺便看看你们收不收人。”'],
  [1014, '了尘背着铺盖来了。他说这一个月睡得不好，因为没有人听他念经。'],
  [1023, '青霓说那封信的地址她想起来了，就是这里，只是信弄丢了。'],
  [1034, '闻人清带来一张药方和一张账单，药方给你，账单给隔壁。'],
  [1007, '萧夜行在对面山上看了你们一个月，今晚终于决定走过来。'],
  [1035, '裴守拙把山门的规矩抄了一遍，改了三处，然后在下面签了名。'],
];
const DaysOfRound = 30;
const PiecesAtTheEnd = 40;

/** What the other days bring, again and again. */
const dailyGifts: readonly ((round: number) => Thing)[] = [
  round => resource(Res.COIN, 20_000 * round),
  () => goods(Item.BREAKTHROUGH_PILL, 5),
  () => resource(Res.LING_SHI, 50),
  round => resource(Res.ROLEEXP, 20_000 * round),
  () => tickets(1),
  () => goods(Item.DISPATCH_TOKEN, 2),
  () => resource(Res.SELECT_CAMP, 5),
  () => goods(Item.HARDENING_STONE, 10),
  () => goods(Item.TALENT_DEW, 5),
  () => resource(Res.LING_SHI, 100),
];

export const normalSign: Rows<'normalSign'> = rounds.flatMap(([roleId, des], i) =>
  Array.from({ length: DaysOfRound }, (_, day) => {
    const isLast = day === DaysOfRound - 1;
    return {
      id: 100 * (i + 1) + day + 1,
      round: i + 1,
      days: day + 1,
      rewards: [isLast ? goods(piecesOf(roleId), PiecesAtTheEnd) : dailyGifts[day % dailyGifts.length](i + 1)],
      des: isLast ? des : undefined,
    };
  }),
);
