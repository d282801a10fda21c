import { EHeadResType as Res } from '#enums';
import { Item, stageId } from '../ids';
import { money } from '../shop/prices';
import { goods, resource, thingsText } from '../write';

const player = {
  'Player.ReName.prop': Item.RENAME_CARD,
  'Player.ReSex.prop': Item.SEX_CARD,
  'Player.Sycee.Rename': 300,
  'Player.Sycee.ReSex': 300,
  /** For whoever collects the game on the mini-game platform, once. */
  'collectible.rewards': thingsText(resource(Res.LING_SHI, 200), goods(Item.RECRUIT_TICKET, 2)),
  'frist.rewards': thingsText(goods(Item.RECRUIT_TICKET, 3), resource(Res.COIN, 2000), resource(Res.ROLEEXP, 2000)),
  'download.rewards': thingsText(resource(Res.LING_SHI, 200), resource(Res.COIN, 20_000)),
  'friend.max.limit': 50,
  'friend.give.point.max.number': 20,
  'share.channel.para': '1|3|9',
  'formation.like.max.num': 20,
  mapScale: 80,
};

const purchases = {
  time_limit_coupon_config: thingsText(goods(Item.SMALL_VOUCHER)),
  'vip.daily.score': '1_2|2_3|3_4|4_5|5_6|6_8|7_10',
  'integral.gift.pay.times.price': money.sum(6),
  'paygift.pop.stageId': String(stageId(2, 8)),
  'paygift.pop.stageId1': String(stageId(4, 3)),
  'suming.push': [stageId(4, 6), stageId(6, 2), stageId(8, 1)].join('|'),
};

/** Constants of modes whose folders hold no numbers of their own. */
const modes = {
  'xinyuan.boss.power': 88_888,
  'xinyuan.boss.times': 3,
  'exercise.land.fastfight.num': 6,
  'xinshou.wujin.grade': '1|3',
  'xinshou.shangzhen.wujin.grade': '1|2',
  'god.ware.limit.lv': '60',
  'god.ware.replace.id': Item.SKY_BOOK_SEAL,
  'preach.lock.pos.number': 3,
  'preach.clear.cd.price': 10,
  'adventure.news.event.maxnum': 20,
  'adventure.news.event.flush.type3.cost.num': '10',
  'gather.daily.times': 3,
  'honor.begin.open.server.day': 0,
  'world.boss.rest.time': 5 * 60 * 1000,
  'world.boss.open.day': 1,
};

const guild = {
  'guild.help': `${30 * 60}|${60 * 60}`,
  'guild.gift.time': 14,
  'guild.fmd.openday': 1,
  'guild.ljt.active': 2000,
  'guild.ljt.award': thingsText(resource(Res.LING_SHI, 100), goods(Item.WASHING_SAND, 5)),
  'guild.wish2.break_need_levels': 30,
  'guild.wish2.reset.sycee': 100,
  'guild.log.max.number': 60,
  'guild.create.sycee': 200,
  'guild.rejoin.minutes': 60,
  'guild.operate.minutes': 60,
  'guild.rename.sycee': 500,
  'guild.impeach.sycee': 200,
  'league.log.max.number': 60,
  'league.create.sycee': 200,
  'league.rename.sycee': 1000,
  'league.impeach.sycee': 500,
  'zongmen.condition.num': '5_2000',
  'slg.open.time2': '20:00',
};

/** The game's numbers that belong to no table. Those of roles, recruiting, stages and battles stand in their folders. */
export const constants: Readonly<Record<string, number | string>> = {
  ...player,
  ...purchases,
  ...modes,
  ...guild,
};
