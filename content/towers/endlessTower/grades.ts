import type { Rows } from '#content/compiler/Feature';
import { series } from '#content/write';

/** Seven grades of five parts with two stars each; whoever is through them all counts stars. */
const grades = ['踏阶', '扶栏', '数檐', '问铃', '触云', '摘星', '守夜', '无尽'];
const parts = ['初', '再', '久', '深', '满'];
const StarsOfPart = 2;
const StarsOfLast = 60;

const Ordinary = (grades.length - 1) * parts.length * StarsOfPart;
export const lastLevel = Ordinary + StarsOfLast;

export const endlessLevel: Rows<'endlessLevel'> = series(1, lastLevel, id => {
  if (id > Ordinary) return { id, level: id, mainLevel: grades.length, star: id - Ordinary };
  const part = Math.floor((id - 1) / StarsOfPart);
  return {
    id,
    level: id,
    mainLevel: Math.floor(part / parts.length) + 1,
    subLevel: (part % parts.length) + 1,
    star: ((id - 1) % StarsOfPart) + 1,
  };
});

const numbered = (prefix: string, names: readonly string[]) =>
  Object.fromEntries(names.map((name, i) => [prefix + (i + 1), name]));

export const gradeTexts: Readonly<Record<string, string>> = {
  ...numbered('endlessTower.main.level.', grades),
  ...numbered(
    'endlessTower.sub.level.',
    parts.map(part => `·${part}`),
  ),
};
