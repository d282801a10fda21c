import { EActivityType as Activity, EHeadResType as Res } from '#enums';
import type { Npc } from '../bosses/foes';
import type { Rows } from '../compiler/Feature';
import { firstId, Item, piecesOf } from '../ids';
import { goods, resource, type Thing } from '../write';
import { firstOf, hostsOf, idOf } from './activities';
import { type Cast, stagedFight } from './guests';

interface Trial extends Cast {
  readonly name: string;
  readonly about: string;
  readonly prize: Thing;
}

const ticket = (num: number) => goods(Item.TRAVEL_TICKET, num);

const trialsOf = (host: number): readonly Trial[] => [
  {
    name: '谷口问路',
    about: '守门的石狮只认一种口音。试试别的办法。',
    lent: [1013, 1005, 1003],
    places: [1, 2, 3, 5],
    foes: [0, 2221, 0, 0, 2101, 0],
    strength: 0.95,
    prize: ticket(2),
  },
  {
    name: '偷钟猿',
    about: '它捂着耳朵，听不见劝。打得要快，钟还得还回去。',
    lent: [1026, 1033, 1023, 1025],
    places: [1, 2, 3, 5],
    foes: [0, 2222, 0, 2101, 0, 2104],
    strength: 1.2,
    prize: resource(Res.LING_SHI, 200),
  },
  {
    name: '雾里点名',
    about: '雾会蒙住眼睛。带上能解开它的人。',
    lent: [1002, 1017, 1013, 1023, 1003],
    places: [1, 2, 3, 4, 6],
    foes: [2103, 2223, 0, 2104, 0, 2108],
    strength: 1.13,
    prize: ticket(3),
  },
  {
    name: '棋瘾祖师',
    about: '他说只下一盘。桌上摆着三盘没下完的。',
    lent: [1035, 1012, 1022, 1014, 1007],
    places: [1, 2, 3, 5, 6],
    foes: [2102, 2225, 0, 2104, 2108, 0],
    strength: 1.06,
    prize: goods(Item.TALENT_DEW, 20),
  },
  {
    name: '攀比魔',
    about: '你有的它都有。所以请带一件它不想要的。',
    lent: [1002, 1024, 1018, 1032, 1015],
    places: [1, 2, 3, 4, 5],
    foes: [2233, 2102, 0, 2104, 0, 2108],
    strength: 1.2,
    prize: ticket(5),
  },
  {
    name: '头一场雨',
    about: '她还没学会停。谷里晾着的被子等不了她学会。',
    lent: [1011, 1012, 1022, 1037, 1015, 1007],
    places: [1, 2, 3, 4, 5, 6],
    foes: [2102, 2242, 2103, 2104, 2108, 0],
    strength: 1.4,
    prize: goods(Item.RECRUIT_TICKET, 5),
  },
  {
    name: '浑沌做东',
    about: '没有七窍的主人备了一桌菜。吃不吃，它都看不出来。',
    lent: [1035, 1024, 1001, 1021, 1031, 1018],
    places: [1, 2, 3, 4, 5, 6],
    foes: [2102, 2241, 2103, 2104, 2108, 2101],
    strength: 1,
    prize: ticket(8),
  },
  {
    name: '谷主的茶',
    about: '谷主说喝完这杯就放你们走。茶很烫，杯子很深。',
    lent: [1011, 1012, 1001, 1022, 1031, 1032, 1007].filter(id => id !== host),
    places: [1, 2, 3, 4, 5, 6],
    foes: [2241, host, 2243, 2242, 2108, 2104],
    strength: 1,
    prize: goods(piecesOf(host), 40),
  },
];

/** The trials begin where a player's first month ends; lent people do not care whose they are. */
const FirstStage = 30;
const StagesPerTrial = 8;

/** Days from one trial to the next: they last as long as the valley. */
const Interval = 13 / 7;

const VALLEY = Activity.GUI_GU_FREELY;

const fights = hostsOf(VALLEY).flatMap((host, turn) =>
  trialsOf(host).map((trial, i) => ({
    ...trial,
    ...stagedFight(firstId.activity + 1000 * turn + 100 * (i + 1), FirstStage + StagesPerTrial * i, trial),
    id: firstOf(VALLEY) + 100 * turn + i + 1,
    activityId: idOf(VALLEY, turn),
    stageId: i + 1,
    openDay: Math.floor(Interval * i),
  })),
);

export const trialPeople: Npc[] = fights.flatMap(({ people }) => people);

export const guiGuFreelyFight: Rows<'guiGuFreelyFight'> = fights.map(
  ({ name, about, places, foes, choice, fixed, prize, id, activityId, stageId, openDay }) => ({
    id,
    activityId,
    stageId,
    stageName: name,
    description: about,
    npc: foes,
    npcSelf: choice,
    pos: [...places],
    npcFix: fixed,
    reward: prize,
    openDay,
  }),
);
