import {
  EActivityType as Activity,
  EGuiGuFreelyGiftType as Gift,
  EBadgeActivityTaskType as List,
  EHeadResType as Res,
} from '#enums';
import type { Rows } from '../compiler/Feature';
import { campTicket, equipmentPiece, Item, piecesOf, spiritBody, Trigger } from '../ids';
import { Goal } from '../welfare/goals';
import { goods, resource, stones, type Thing } from '../write';
import { firstOf } from './activities';
import { daysOf, packsOf, stepsOf, tasksOf } from './lists';

const BADGES = Activity.SMELT_MEDAL;

const points = (num: number) => resource(Res.BADGE_POINTS, num);

/** The goal of the badge's track: its points in all. */
const track: Goal = { trigger: Trigger.ACTIVITY_POINTS, words: n => `徽章点累计达到${n}`, jump: 0 };
const blows = [100, 200, 400, 600, 900, 1200, 1600, 2000, 2500, 3000];

const trackTasks = tasksOf(BADGES, List.SMELT_MEDAL, [
  [track, blows, step => [goods(Item.HARDENING_STONE, 10 * step), resource(Res.COIN, 20_000 * step)]],
]).map((task, i) => ({
  ...task,
  highRewards: [goods(Item.AWAKENING_STONE, 1 + Math.floor(i / 3)), goods(equipmentPiece(6), 3 * (i + 1))],
}));

export const badgeTasks = [
  ...stepsOf(BADGES, List.BADGE_TASK, [
    [Goal.HARDENING, [5, 20, 50, 100], step => [points(20 * step)]],
    [Goal.HUNTS, [3, 10, 20, 40], step => [points(20 * step)]],
    [Goal.ARENA, [3, 10, 20, 35], step => [points(20 * step)]],
    [Goal.WINS, [5, 15, 30, 50], step => [points(20 * step)]],
    [Goal.RECRUITS, [10, 30, 60, 100], step => [points(30 * step)]],
    [Goal.STONES, [500, 2000, 5000, 10_000], step => [points(50 * step)]],
  ]),
  ...trackTasks,
];

export const badgeDays = daysOf(
  BADGES,
  day => [points(10 * day), resource(Res.COIN, 20_000 * day)],
  day => [points(30 * day), stones(80)],
);

export const badgeGifts = [
  ...packsOf(BADGES, Gift.BADGE_LOGIN_PASS, [{ name: '点卯徽章', yuan: 30, times: 1, things: [points(100)] }]),
  ...packsOf(BADGES, Gift.BADGE_TRACK_PASS, [{ name: '百炼徽章', yuan: 68, times: 1, things: [points(200)] }]),
  ...packsOf(BADGES, Gift.BADGE_GIFT, [
    { name: '一炉炭', yuan: 6, times: 3, off: 50, things: [points(60), goods(Item.HARDENING_STONE, 40)] },
    { name: '一把锤', yuan: 30, times: 3, off: 55, things: [points(300), goods(Item.AWAKENING_STONE, 3)] },
    { name: '一个铁匠', yuan: 128, times: 2, off: 60, things: [points(1400), goods(Item.WEAPON_SOUL, 15)] },
  ]),
];

/** The first one stands above the others. */
const wares: readonly (readonly [thing: Thing, price: number, times: number])[] = [
  [goods(piecesOf(1002), 60), 1500, 1],
  [goods(equipmentPiece(7), 10), 300, 5],
  [goods(Item.WEAPON_SOUL, 3), 200, 5],
  [goods(spiritBody(0, 5)), 180, 3],
  [goods(campTicket(5)), 150, 5],
  [goods(Item.AWAKENING_STONE, 2), 100, 10],
  [goods(Item.RECRUIT_TICKET), 80, 10],
  [goods(Item.HARDENING_STONE, 20), 20, 0],
];

export const activityBadgeShop: Rows<'activityBadgeShop'> = wares.map(([thing, price, times], i) => ({
  id: firstOf(BADGES) + i + 1,
  activityId: BADGES,
  getAward: [thing],
  lostAward: [points(price)],
  limit: String(times),
  specialEquipment: i > 0,
}));

export const badgeTexts = {
  'smeltMedal.days': '点卯',
  'smeltMedal.daysTitle': '炉前点卯',
  'smeltMedal.daysAbout': '铁匠不问你会不会打铁，\n只问你今天来没来。',
  'smeltMedal.daysPitch': '<b>每日多领一份</b><br/>来过的日子也算数',
  'smeltMedal.tasks': '差事',
  'smeltMedal.tasksTitle': '添柴拉风箱',
  'smeltMedal.tasksAbout': '办一件差事，记一笔徽章点。\n办完一件，还有下一件。',
  'smeltMedal.track': '百炼',
  'smeltMedal.trackTitle': '百炼成章',
  'smeltMedal.trackAbout': '本期挣的都算，花掉的也作数。',
  'smeltMedal.trackPitch': '<b>每一档多领一份</b><br/>走过的档位也算数',
  'smeltMedal.shop': '兑换',
  'smeltMedal.shopTitle': '徽章阁',
  'smeltMedal.shopAbout': '只收徽章点。没花完的，下期照样认。',
  'smeltMedal.gifts': '礼包',
  'smeltMedal.giftsTitle': '铁匠的私货',
  'smeltMedal.giftsAbout': '炭、锤子和铁匠本人，都有个价钱。',
  SmeltMedal_reward_tips: '现有徽章点：{0}',
  smeltMedal_shop_tips: '本期镇阁之宝：{0}',
};
