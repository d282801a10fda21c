import { EHeadResType } from '#enums';
import type { Rows } from '../../compiler/Feature';
import { Item, piecesOf } from '../../ids';
import { goods, resource, series, type Thing } from '../../write';

const DAYS_OF_ROUND = 30;
/** Day 7 of round 2 has the id 207. */
const IDS_OF_ROUND = 100;

/** Who waits at the end of each round, in as many pieces as it takes to summon them. */
const guests = [
  { roleId: 1003, pieces: 40, des: '他在山门外放下一个瓜：“路过。你们收不收人？”' },
  { roleId: 1014, pieces: 40, des: '背着铺盖来的。他说没人听他念经，就睡不好。' },
  { roleId: 1023, pieces: 40, des: '送信路过，歇了歇脚。第二天她说风停了，走不了。' },
  { roleId: 1034, pieces: 40, des: '背来一筐药草，进门先认了一遍墙根的野花。' },
  { roleId: 1007, pieces: 60, des: '在对面山上看了一个月，终于决定走过来。' },
  { roleId: 1035, pieces: 60, des: '把山门的规矩抄了一遍，改了三处，落了款。' },
];

/** What the days before the last bring, again and again. */
const giftsOf = (round: number): readonly Thing[] => [
  resource(EHeadResType.COIN, 20_000 * round),
  goods(Item.BREAKTHROUGH_PILL, 5),
  resource(EHeadResType.LING_SHI, 50),
  resource(EHeadResType.ROLEEXP, 20_000 * round),
  goods(Item.RECRUIT_TICKET, 1),
  goods(Item.DISPATCH_TOKEN, 2),
  resource(EHeadResType.SELECT_CAMP, 5),
  goods(Item.HARDENING_STONE, 10),
  goods(Item.TALENT_DEW, 5),
  resource(EHeadResType.LING_SHI, 100),
];

export const normalSign: Rows<'normalSign'> = guests.flatMap(({ roleId, pieces, des }, index) => {
  const round = index + 1;
  const gifts = giftsOf(round);
  return series(1, DAYS_OF_ROUND, days => {
    const day = { id: IDS_OF_ROUND * round + days, round, days };
    if (days < DAYS_OF_ROUND) return { ...day, rewards: [gifts[(days - 1) % gifts.length]] };
    return { ...day, rewards: [goods(piecesOf(roleId), pieces)], des };
  });
});
