import type { Row, Rows } from '#content/compiler/Feature';
import { ECampType as Camp, EGeniusType as Genius, EOutlineType as Outline } from '#enums';

/** The first eight missions are of the campaign; from here on they say what a line-up must be. */
const First = 11;

/** What a condition looks at, and whether it asks for at least or at most so many. */
const By = { CAMP: 1, OUTLINE: 2, GENIUS: 3 } as const;
const LEAST = 1;
const MOST = 0;

type Part = readonly [by: number, value: number, sign: number, count: number];

const { WARRIOR, ZEN, TAOISM, CONFUCIANIST } = Camp;
const { ATTACK, DEFENSE, CURE, CONTROL, FEATHER } = Outline;

const wishes: readonly (readonly [name: string, ...parts: Part[]])[] = [
  ['至少2名兵家侠客上阵', [By.CAMP, WARRIOR, LEAST, 2]],
  ['至少2名禅门侠客上阵', [By.CAMP, ZEN, LEAST, 2]],
  ['至少2名道门侠客上阵', [By.CAMP, TAOISM, LEAST, 2]],
  ['至少2名儒门侠客上阵', [By.CAMP, CONFUCIANIST, LEAST, 2]],
  ['至少2名防御侠客上阵', [By.OUTLINE, DEFENSE, LEAST, 2]],
  ['至少2名治疗侠客上阵', [By.OUTLINE, CURE, LEAST, 2]],
  ['至少2名控制侠客上阵', [By.OUTLINE, CONTROL, LEAST, 2]],
  ['至少2名辅助侠客上阵', [By.OUTLINE, FEATHER, LEAST, 2]],
  ['至多1名攻击侠客上阵', [By.OUTLINE, ATTACK, MOST, 1]],
  ['至少3名甲等以上侠客上阵', [By.GENIUS, Genius.JIA, LEAST, 3]],
  ['兵家与禅门各有2名侠客上阵', [By.CAMP, WARRIOR, LEAST, 2], [By.CAMP, ZEN, LEAST, 2]],
  ['道门与儒门各有2名侠客上阵', [By.CAMP, TAOISM, LEAST, 2], [By.CAMP, CONFUCIANIST, LEAST, 2]],
];

export const stageMisson: Rows<'stageMisson'> = wishes.map(
  ([name, ...parts], i): Row<'stageMisson'> => ({
    id: First + i,
    name,
    type: First + i,
    condition: parts.map(part => part.join('_')).join('|'),
  }),
);

/** Victory, the line-up, and then that nobody falls or that it does not take long. */
const Victory = 1;
const afterwards = [2, 4, 3, 5];

export const starsOf = (stage: number): string =>
  [Victory, First + (stage % wishes.length), afterwards[stage % afterwards.length]].join('|');
