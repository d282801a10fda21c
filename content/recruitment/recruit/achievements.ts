import type { Rows } from '#content/compiler/Feature';
import { campTicket, Item, piecesOf } from '#content/ids';
import { goods, series, type Thing } from '#content/write';
import { ERecruitAchievementKind as Kind, ERecruitAchievementType as Type } from '#enums';
import { camps } from './pools';

/** Draws after which the list of the beginners gives way to the lasting one. */
export const BeginnersDraws = 200;

/** Pieces of somebody worth waiting for. */
const firstSteps: readonly (readonly [draws: number, ...rewards: Thing[]])[] = [
  [10, goods(Item.RECRUIT_TICKET, 3)],
  [20, goods(piecesOf(1013), 20)],
  [40, goods(piecesOf(1013), 20), goods(Item.RECRUIT_TICKET, 5)],
  [70, goods(piecesOf(1022), 20)],
  [100, goods(piecesOf(1022), 20), goods(Item.TALENT_DEW, 20)],
  [150, goods(piecesOf(1022), 20), goods(Item.RECRUIT_TICKET, 10)],
  [BeginnersDraws, goods(piecesOf(1001), 40)],
];

const lasting = 20;

export const recruitAchievement: Rows<'recruitAchievement'> = [
  ...firstSteps.map(([progress, ...rewards], i) => ({
    id: i + 1,
    kind: Kind.DRAWS,
    type: Type.BEGINNER,
    progress,
    beforeId: i,
    rewards,
  })),
  ...series(1, lasting, n => ({
    id: firstSteps.length + n,
    kind: Kind.DRAWS,
    type: Type.LASTING,
    progress: BeginnersDraws + 50 * n,
    beforeId: firstSteps.length + n - 1,
    rewards: [goods(campTicket(camps[n % camps.length]), 5), goods(Item.RECRUIT_TICKET, 5)],
  })),
];

export const recruitRecommend: Rows<'recruitRecommend'> = [
  {
    id: 1,
    name: '不急不急',
    des: '前排挡得住，后排补得上。慢一点，但总能走到。',
    roleIdJia: [1005, 1013],
    roleIdChaojia: 1002,
  },
  {
    id: 2,
    name: '天干物燥',
    des: '灼烧与蛊毒层层叠加，敌人撑不到第五回合。',
    roleIdJia: [1025, 1033],
    roleIdChaojia: 1018,
  },
  {
    id: 3,
    name: '打雷收衣',
    des: '先手控住，再请天雷。适合没有耐心的守灯人。',
    roleIdJia: [1004, 1023],
    roleIdChaojia: 1022,
  },
  {
    id: 4,
    name: '请君噤声',
    des: '夺走怒气，封住绝技，剩下的慢慢讲理。',
    roleIdJia: [1014, 1034],
    roleIdChaojia: 1032,
  },
];
