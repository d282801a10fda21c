import {
  EActivityType as Activity,
  EActHuaDengStreetRandomEventType as Card,
  EActHuaDengStreetGridType as Kind,
} from '#enums';
import type { Rows } from '../compiler/Feature';
import { campTicket, Item, piecesOf, spiritBody } from '../ids';
import { frameItemId, frameNamed } from '../items/frames';
import { goods, series, type Thing } from '../write';
import { firstOf } from './activities';

const STREET = Activity.WITCH_ADVENTURE;

interface Stall {
  readonly kind: Kind;
  readonly gives?: Thing;
  readonly title: string;
  readonly about: string;
}

const stalls = {
  card: { kind: Kind.RANDOM, title: '算命摊', about: '先生收摊早，签筒还在。抽一支，好坏自负。' },
  star: { kind: Kind.STAR, title: '星灯', about: '路过便得星。停下来添一回油，灯更亮，星也更多。' },
  turn: { kind: Kind.TURN_ROUND, title: '糖人摊', about: '队排得太长。停在这里，下一掷只好往回走。' },
  dice: { kind: Kind.AWARD, gives: goods(Item.NORMAL_DICE), title: '骰子铺', about: '掌柜手抖，多给了一枚。' },
  pills: {
    kind: Kind.AWARD,
    gives: goods(Item.BREAKTHROUGH_PILL, 5),
    title: '药膳摊',
    about: '补身子的。卡在关口的，多喝一碗。',
  },
  dew: { kind: Kind.AWARD, gives: goods(Item.TALENT_DEW, 3), title: '茶水摊', about: '喝一口，想通一件小事。' },
  tickets: {
    kind: Kind.AWARD,
    gives: goods(Item.RECRUIT_TICKET),
    title: '字画摊',
    about: '画的都是熟人，画上还有地址。',
  },
} as const satisfies Readonly<Record<string, Stall>>;

// biome-ignore format: a street is one line after the other
const street: readonly (keyof typeof stalls)[] = [
  'star', 'dice', 'star', 'card', 'pills',
  'star', 'star', 'turn', 'dew', 'star',
  'card', 'star', 'dice', 'star', 'tickets',
  'star', 'turn', 'star', 'card', 'dew',
];

/** What the box card holds: the reward of the fortune teller's rows. */
const box = [goods(Item.LUCKY_DICE), goods(Item.BREAKTHROUGH_PILL, 10)];

/** Lamps and wares grow when somebody comes by again. */
const Levels = 3;

export const actHuaDengStreetGrid: Rows<'actHuaDengStreetGrid'> = street.flatMap((name, i) => {
  const { kind, gives }: Stall = stalls[name];
  const isLamp = kind === Kind.STAR;
  const levels = gives || isLamp ? Levels : 1;
  // Dice must not pay for each other.
  const growth = gives?.id === Item.NORMAL_DICE ? 0 : 1;
  const wares = (level: number) => (gives ? [{ ...gives, num: gives.num * (1 + growth * (level - 1)) }] : []);
  return series(1, levels, level => ({
    id: firstOf(STREET) + 10 * (i + 1) + level,
    actId: STREET,
    gridIdx: i + 1,
    type: kind,
    reward: kind === Kind.RANDOM ? box : wares(level),
    starNum: isLamp ? level : 0,
    level,
    nextLevel: level < levels ? level + 1 : 0,
  }));
});

const Rounds = 6;
/** Stars that the awards of the first round take. The strip above the board has room for five. */
const stars = [4, 8, 12, 16, 20];

const prizes = (round: number): readonly Thing[] => [
  goods(Item.BREAKTHROUGH_PILL, 5 * round),
  goods(Item.NORMAL_DICE),
  goods(Item.RECRUIT_TICKET, round),
  goods(Item.LUCKY_DICE),
];

/** One of them, as the player likes. */
const lastPrizes = (round: number): readonly Thing[] => [
  ...[1007, 1015, 1022, 1035].map(id => goods(piecesOf(id), 5 + 5 * round)),
  goods(campTicket(5), 1 + round),
  round === 1 ? goods(frameItemId(frameNamed('花灯'))) : goods(spiritBody(0, 5), round),
];

export const actHuaDengStreetTurnAward: Rows<'actHuaDengStreetTurnAward'> = series(1, Rounds, round =>
  stars.map((starNumProgress, i) => {
    const prize = prizes(round).at(i);
    return {
      id: firstOf(STREET) + 10 * round + i + 1,
      actId: STREET,
      round,
      starNumProgress: starNumProgress + 2 * (round - 1) * (i + 1),
      reward: prize ? [prize] : [],
      finalAward: prize ? [] : [...lastPrizes(round)],
    };
  }),
).flat();

/** What the fortune teller has to say, and how often in a hundred times. */
export const omens: readonly (readonly [card: Card, title: string, percent: number, desc: string])[] = [
  [Card.DARK_CLOUD, '乌云', 20, '先生说最近不宜出门。你已经在门外了。下一次掷骰，星灯不亮。'],
  [Card.DOUBLE_POINT, '快腿', 30, '鞋底抹了油。下一次掷骰，一步顶两步。'],
  [Card.DOUBLE_STAR, '双星', 30, '左眼一颗，右眼一颗。下一次掷骰，星数翻倍。'],
  [Card.POWER_BOX, '百宝匣', 20, '有人落下一只匣子，里面写着你的名字。'],
];

export const streetTexts: Readonly<Record<string, string>> = Object.fromEntries([
  // The tips of a ware go by the item.
  ...Object.values<Stall>(stalls).flatMap(({ kind, gives, title, about }) => [
    [`hua.deng.street.grid.${gives?.id ?? kind}.title`, title],
    [`hua.deng.street.grid.${gives?.id ?? kind}.desc`, about],
  ]),
  ...omens.flatMap(([card, title, , desc]) => [
    [`hua.deng.street.random.title.${card}`, title],
    [`hua.deng.street.random.desc.${card}`, desc],
  ]),
]);
