import { EnumVipBenefitCode as Benefit, EHeadResType as Res, TaskEnum, EWindowType as Window } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { Currency, Item, jumpTo } from '../ids';
import { Campaign } from '../main/ways';
import { goods, resource, rounded, series } from '../write';

interface Chore {
  readonly desc: string;
  readonly times: number;
  /** Activity points of each time. */
  readonly points: number;
  readonly jump: number;
}

const chore = (desc: string, times: number, points: number, jump: number): Chore => ({ desc, times, points, jump });

const ofGuild: readonly Chore[] = [
  chore('在历练中取胜', 3, 5, Campaign),
  chore('领取历练所得', 2, 5, Campaign),
  chore('派侠客完成机缘悬赏', 3, 10, jumpTo(Window.ADVENTURE_NEWS)),
  chore('挑战上古入侵', 2, 10, jumpTo(Window.EQUIPBOSS_MAIN)),
  chore('在轩辕台上走过5处', 1, 20, jumpTo(Window.XUAN_YUAN_MAIN_VIEW)),
  chore('使用点金手', 2, 5, jumpTo(Window.GOLD_HAND)),
  chore('给道友赠送情谊', 5, 2, jumpTo(Window.FRIEND)),
  chore('招募侠客', 5, 4, jumpTo(Window.RECRUIT_MAIN)),
];

const ofLeague: readonly Chore[] = [
  chore('在历练中取胜', 5, 4, Campaign),
  chore('派侠客完成机缘悬赏', 5, 8, jumpTo(Window.ADVENTURE_NEWS)),
  chore('挑战上古入侵', 4, 10, jumpTo(Window.EQUIPBOSS_MAIN)),
  chore('在轩辕台上走过10处', 1, 40, jumpTo(Window.XUAN_YUAN_MAIN_VIEW)),
];

const daily = (first: number, type: TaskEnum, points: Res, chores: readonly Chore[]): Row<'guildMission'>[] =>
  chores.map(({ desc, times, points: num, jump }, i) => ({
    id: first + i,
    type,
    targetValue: times,
    rewards: [resource(points, num), resource(Currency.GUILD, num)],
    desc,
    jumpPath: String(jump),
  }));

/** What finishing a level of a medal brings. */
const Prize = { PRIVILEGE: 1, BOX: 2, REWARD: 3 } as const;

interface Medal {
  readonly name: string;
  readonly desc: (target: number) => string;
  /** What the guild must do together for the first level, and how much more for each further one. */
  readonly first: number;
  readonly growth: number;
  readonly prize: number;
}

const medals: readonly Medal[] = [
  { name: '勤勉勋章', desc: n => `同门累计活跃${n}`, first: 2000, growth: 1.7, prize: Prize.PRIVILEGE },
  { name: '镇山勋章', desc: n => `同门累计挑战镇山妖王${n}次`, first: 30, growth: 1.7, prize: Prize.PRIVILEGE },
  { name: '降魔勋章', desc: n => `同门累计降魔${n}次`, first: 30, growth: 1.7, prize: Prize.BOX },
  { name: '同心勋章', desc: n => `同门拥有甲等以上侠客${n}名`, first: 20, growth: 1.5, prize: Prize.REWARD },
  { name: '相助勋章', desc: n => `同门累计互助${n}次`, first: 50, growth: 1.7, prize: Prize.REWARD },
];
const Levels = 10;

/** What a medal does for everybody in the guild, at each level. */
const privileges: readonly (readonly [
  Benefit,
  amount: (level: number) => number,
  words: (amount: number) => string,
])[] = [
  [Benefit.Type1009, level => 100 * level, share => `历练所得增加${share / 100}%`],
  [Benefit.Type3304, level => 200 * level, share => `点金手所得增加${share / 100}%`],
];

const FirstRule = 2000;
const ruleId = (medal: number, level: number) => FirstRule + 100 * medal + level;

export const contractRule: Rows<'contractRule'> = privileges.flatMap(([benefitCode, amount, words], medal) =>
  series(1, Levels, level => ({
    id: ruleId(medal, level),
    // Medals are no cards: each level is a set of rules by itself.
    contractId: ruleId(medal, level),
    benefitCode,
    benefitValue: amount(level),
    desc: words(amount(level)),
  })),
);

const rewardOf = (medal: number, level: number) =>
  medals[medal].prize === Prize.BOX
    ? goods(Item.RECRUIT_TICKET, 1 + Math.floor(level / 2))
    : resource(Res.LING_SHI, 30 * level);

const medalRows = medals.flatMap(({ desc, first, growth, prize }, medal) =>
  series(1, Levels, (level): Row<'guildMission'> => {
    const guildTarget = rounded(first * growth ** (level - 1));
    return {
      id: 1000 * (medal + 1) + level,
      badgeId: medal + 1,
      typeRewards: prize,
      level,
      type: TaskEnum.GUILD_ACTIVE_BADGE,
      guildTarget,
      privilege: prize === Prize.PRIVILEGE ? [ruleId(medal, level)] : [],
      rewards: [rewardOf(medal, level)],
      desc: desc(guildTarget),
    };
  }),
);

export const guildMission: Rows<'guildMission'> = [
  ...daily(1, TaskEnum.GUILD_ACTIVE_DAILY, Res.TYPE_41, ofGuild),
  ...daily(101, TaskEnum.LEAGUE_ACTIVE_DAILY, Res.TYPE_40, ofLeague),
  ...medalRows,
];

export const medalTexts: Readonly<Record<string, string>> = Object.fromEntries(
  medals.map(({ name }, i) => [`factionMedal_medal_type${i + 1}`, name]),
);
