import { EQualityType, EFateTravelType as Line, EHeadResType as Res } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { campTicket, firstId, Item, piecesOf, stageId } from '../ids';
import { costs, type Yuan } from '../shop/prices';
import { Goal, rolesOf } from '../welfare/goals';
import { goods, resource, series } from '../write';

interface Journey {
  /** Whoever goes all the way has called this one with the pieces alone. */
  readonly companion: number;
  readonly pieces: number;
  readonly yuan: Yuan;
  /** What each of its steps is about. */
  readonly steps: readonly string[];
}

const journeys: readonly Journey[] = [
  {
    companion: 1013,
    pieces: 8,
    yuan: 30,
    steps: ['出门不看黄历', '渡口只有一条船', '纸人也要吃饭', '竹子比人先到', '第一位同路人'],
  },
  {
    companion: 1022,
    pieces: 12,
    yuan: 68,
    steps: ['关外的风', '将军的回信', '雪下有人说话', '借一件棉衣', '打雷时别站在树下'],
  },
  {
    companion: 1012,
    pieces: 12,
    yuan: 98,
    steps: ['庙里没有门', '香灰里的名字', '逾期三百年', '水底下的灯', '有人替你留了座'],
  },
  {
    companion: 1031,
    pieces: 16,
    yuan: 128,
    steps: ['云上的早市', '一句话几斤几两', '回头路也是路', '最后一级台阶', '宿命请你先坐'],
  },
];

const StepsOfJourney = 5;
/** The stage that opens the journey: whoever has come that far has done the first step, and the guide can show it. */
const FirstStage = stageId(3, 8);
const StagesPerStep = 3.7;

const stageAt = (step: number) => Math.round(FirstStage + StagesPerStep * step);

/** Between the road and the company there is something else to do each time. */
const pastimes: readonly (readonly [name: string, Goal, perStep: number])[] = [
  ['问一问来客', Goal.RECRUITS, 10],
  ['收一收灯油钱', Goal.IDLE, 3],
  ['抄一抄近路', Goal.FAST_IDLE, 2],
  ['磨一磨刀', Goal.HARDENING, 8],
];

/** Not only the best are to rise, so each step asks for less than the road does. */
const StagesPerQuality = 25;

type Ask = readonly [name: string, Goal, target: number];

const firstAsks: readonly Ask[] = [
  ['先把灯守稳了', Goal.PLAYER_LEVEL, 10],
  ['再把力气练出来', Goal.ROLE_LEVEL, 15],
];

const idOf = (step: number, place: number) => firstId.activity + 10 * step + place;

const tasksAt = (step: number, title: string): Row<'fateTravelTask'>[] => {
  const stage = stageAt(step);
  const [pastime, habit, perStep] = pastimes[step % pastimes.length];
  const company = rolesOf(EQualityType.ZHUHUN + Math.floor(stage / StagesPerQuality));
  const others: readonly Ask[] = [
    [pastime, habit, perStep * (step + 1)],
    ['添一副碗筷', company, 1 + (step % StepsOfJourney)],
  ];
  const asks: readonly Ask[] = [[title, Goal.STAGE, stage], ...(step === 0 ? firstAsks : others)];
  return asks.map(([name, goal, targetValue], i) => ({
    id: idOf(step, i + 1),
    name,
    groupID: step,
    triggerType: goal.trigger,
    conition: Number(goal.condition ?? 0),
    targetValue,
    desc: goal.words(targetValue),
    rewards: [i === 0 ? resource(Res.LING_SHI, 20 + 5 * step) : resource(Res.ROLEEXP, 10_000 * (step + 1))],
    jumpPath: String(goal.jump),
  }));
};

const stepsOf = (journey: number) => series(0, StepsOfJourney - 1, i => StepsOfJourney * journey + i);

export const fateTravelTask: Rows<'fateTravelTask'> = journeys.flatMap(({ steps }, i) =>
  stepsOf(i).flatMap((step, k) => tasksAt(step, steps[k])),
);

export const fateTravelReward: Rows<'fateTravelReward'> = journeys.flatMap(({ companion, pieces, steps }, i) =>
  stepsOf(i).flatMap((taskGroupID, k) => {
    const isLast = k === steps.length - 1;
    const common = { taskGroupID, taskNum: 3, rewardGroupID: i + 1 };
    return [
      {
        id: idOf(taskGroupID, 1),
        ...common,
        rewardType: Line.NORMAL,
        reward: [goods(piecesOf(companion), pieces), goods(Item.RECRUIT_TICKET, isLast ? 5 : 1)],
      },
      {
        id: idOf(taskGroupID, 2),
        ...common,
        rewardType: Line.ADVANCE,
        reward: [
          goods(piecesOf(companion), pieces),
          isLast ? goods(campTicket(5), 3 + i) : resource(Res.LING_SHI, 100 * (i + 1)),
        ],
      },
    ];
  }),
);

export const fateTravel: Rows<'fateTravel'> = journeys.flatMap(({ yuan }, i) => [
  { id: 10 * (i + 1) + Line.NORMAL, rewardGroupID: i + 1, rewardType: Line.NORMAL },
  { id: 10 * (i + 1) + Line.ADVANCE, rewardGroupID: i + 1, rewardType: Line.ADVANCE, rechageID: costs(yuan) },
]);
