import type { Table, tpl } from '#config/schema';
import type { EHeadResType } from '#enums';
import { isTwin } from '#features/gear/shared/isTwin';
import type { Plain } from './keys';

type Fields<T extends keyof typeof tpl> = keyof (typeof tpl)[T]['fields'];

/** Line-ups with the field that tells the boss: its place from 1, or 0 for none. A list tells one for each line-up. */
const bosses = {
  ClimbTpl: [['npc', 'bossIndex']],
  DemonBossTpl: [['npcId', 'bossIndex']],
  EndlessTowerTpl: [['monster', 'bossIndex']],
  EquipBossTpl: [
    ['npc', 'bossIndex'],
    ['npc2', 'bossIndex'],
    ['npc3', 'bossIndex'],
  ],
  GuildExorcismBossTpl: [['bossFormation', 'bossIndex']],
  HeavenEarthTpl: [['npc', 'bossIndex']],
  ReturnRuinsWavesTpl: [['npcList', 'bossIndex']],
  StageDataTpl: [
    ['npc', 'bossIndex'],
    ['npc2', 'bossIndex2'],
    ['npc3', 'bossIndex3'],
  ],
  XuanYuanNpcArrayTpl: [
    ['npcs', 'bossIndex'],
    ['npcs2', 'bossIndex'],
  ],
} as const satisfies { readonly [T in keyof typeof tpl]?: readonly (readonly [Fields<T>, Fields<T>])[] };

/** Lists that are read side by side. */
const inStep = {
  DestinyGridTpl: [['awakenCost', 'awakenAddition', 'awakenWeight']],
  EquipBossTpl: [
    ['bossIndex', 'recommendId'],
    ['npc', 'npc2', 'npc3'],
  ],
  RoleEquipTpl: [['awakenCost', 'awakenAddition', 'awakenWeight']],
  RoleTpl: [['passiveSkill', 'serverPassiveSkill']],
  StageDataTpl: [['hangupDrop', 'hangupDropShow']],
  XuanYuanNpcArrayTpl: [['npcs', 'npcs2']],
} as const satisfies { readonly [T in keyof typeof tpl]?: readonly (readonly Fields<T>[])[] };

/** Lists of which a record fills one at most. */
const alternatives = {
  FunctionOpenTpl: [['condition1', 'condition2']],
} as const satisfies { readonly [T in keyof typeof tpl]?: readonly (readonly Fields<T>[])[] };

/** Awakenings spend one twin, the one that the player picks. */
const withTwin = new Set(['DestinyGridAwakenCost', 'RoleEquipAwakenCost']);

/** Chances in 1/10000. */
const chances = {
  RoleSkillBuffInfo: ['rate'],
  RoleSkillEffectInfo: ['rate'],
  RoleSkillTpl: ['triggerRate'],
} as const satisfies { readonly [T in keyof typeof tpl]?: readonly Fields<T>[] };

const rulesOf = <R>(rules: Readonly<Record<string, readonly R[]>>, { title }: Table): readonly R[] =>
  rules[title] ?? [];

/** A list, or a text that joins its parts. */
const partsOf = (value: unknown): readonly unknown[] =>
  typeof value === 'string' ? value.split(/[,|]/).filter(part => part !== '') : ((value ?? []) as readonly unknown[]);

/** Yields the faults of a record that can be seen without any other record. */
export function* brokenRules(table: Table, row: Plain): Generator<string> {
  for (const [i, [lineUp, index]] of rulesOf<readonly [string, string]>(bosses, table).entries()) {
    const places = partsOf(row[lineUp]);
    const place = Number((Array.isArray(row[index]) ? row[index][i] : row[index]) ?? 0);
    if (places.length > 0 && place > 0 && !(Number(places[place - 1]) > 0)) yield `${index} finds nobody in ${lineUp}`;
  }
  for (const lists of rulesOf<readonly string[]>(inStep, table)) {
    const lengths = lists.map(list => partsOf(row[list]).length).filter(length => length > 0);
    if (new Set(lengths).size > 1) yield `${lists.join(', ')} differ in length`;
  }
  for (const lists of rulesOf<readonly string[]>(alternatives, table)) {
    if (lists.filter(list => partsOf(row[list]).length > 0).length > 1) yield `${lists.join(', ')} are both filled`;
  }
  for (const chance of rulesOf<string>(chances, table)) {
    if (Number(row[chance] ?? 0) > 10_000) yield `${chance} is more than certain`;
  }
  if (withTwin.has(table.title)) {
    const twins = ((row.cost ?? []) as readonly Plain[]).filter(({ type }) => isTwin(type as EHeadResType));
    if (twins.reduce((sum, { num }) => sum + Number(num ?? 0), 0) > 1) yield 'cost takes more than one twin';
  }
  yield* fallingSteps(table, row);
}

/** Steps of damage that do not rise. */
function* fallingSteps(table: Table, row: Plain): Generator<string> {
  for (const [name, field] of Object.entries(table.fields)) {
    if (field.kind !== 'records' || !('damage' in field.of().fields)) continue;
    const steps = ((row[name] ?? []) as readonly Plain[]).map(({ damage }) => Number(damage ?? 0));
    if (steps.some((damage, i) => damage <= steps[i - 1])) yield `${name} does not rise`;
  }
}
