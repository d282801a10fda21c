import type { Rows } from '../../compiler/Feature';

/** What the guild's chronicle records, by the numbers that entries name. */
export const Event = {
  FOUNDED: 1,
  JOINED: 2,
  LEFT: 3,
  DISMISSED: 4,
  PROMOTED: 5,
  HANDED_OVER: 6,
  IMPEACHED: 7,
  LEVEL_UP: 8,
  RENAMED: 9,
  BOSS_OPENED: 10,
  BOSS_BEST: 11,
  EXORCISM_WON: 12,
  EXORCISM_LOST: 13,
  MEDAL: 14,
  SEASON_GRADE: 15,
  HELPED: 16,
  IMPEACHMENT_FAILED: 17,
  WAR_ENTERED: 18,
  WAR_PLACE: 19,
} as const;

/** A league's text for an event has the key of the guild's text plus this number. */
export const LEAGUE_LINES = 100;

/** Every value has the same place, filled in order. */
const lines: readonly (readonly [event: number, line: string])[] = [
  [Event.FOUNDED, '{0}在此立宗，第一天就漏了雨'],
  [Event.JOINED, '{0}加入宗门，带来一双筷子'],
  [Event.LEFT, '{0}离开宗门，筷子留下了'],
  [Event.DISMISSED, '{0}将{0}请出了宗门'],
  [Event.PROMOTED, '{0}被任命为{0}，从此要早起'],
  [Event.HANDED_OVER, '{0}将宗主之位传给了{0}，钥匙一共两把'],
  [Event.IMPEACHED, '众人商议之后，由{0}接替{0}出任宗主'],
  [Event.LEVEL_UP, '宗门升至{0}级，屋顶又补好一片瓦'],
  [Event.RENAMED, '{0}将宗门更名为{0}，匾额重刻，旧匾当了饭桌'],
  [Event.BOSS_OPENED, '{0}请出了{0}，各位同门请带好兵器'],
  [Event.BOSS_BEST, '{0}在{0}身上留下了最深的一道印子'],
  [Event.EXORCISM_WON, '今日降魔胜过{0}，晚饭加菜'],
  [Event.EXORCISM_LOST, '今日降魔惜败于{0}，晚饭照旧'],
  [Event.MEDAL, '{0}升至{0}级'],
  [Event.SEASON_GRADE, '论剑台又打完一场，宗门段位为{0}'],
  [Event.HELPED, '{0}帮{0}凑齐了{0}'],
  [Event.IMPEACHMENT_FAILED, '{0}弹劾{0}未成，两人照旧同桌吃饭'],
  [Event.WAR_ENTERED, '{0}替宗门报名参加了盟战，全宗都能上阵'],
  [Event.WAR_PLACE, '盟战收兵，宗门名列第{0}，伤药管够'],
];

const ofLeague = (line: string) =>
  line.replaceAll('宗门', '联盟').replaceAll('宗主', '盟主').replaceAll('立宗', '立盟');

export const guildLog: Rows<'guildLog'> = [
  ...lines.map(([key, tips]) => ({ key, tips })),
  ...lines.map(([key, tips]) => ({ key: LEAGUE_LINES + key, tips: ofLeague(tips) })),
];
