import { expect, test } from 'vitest';
import { drawnHero } from '#art/heroes';
import { loadedRows } from '#battle/loadedRows';
import { BattleTables } from '#battle/sim/BattleTables';
import { simulate } from '#battle/simulate';
import { loadTables } from '#content/compiler/loadTables';
import { startEngine } from '#testing';
import { battleConstants } from './constants';
import { buffImmune, buffs, jointSpells, roleIdeas, roleSkill, roleSpellAttribute, skillsOfRoles } from './index';
import { randomFight } from './randomFight';
import { sampleRows, sampleTables } from './tables';

const repeated = <T>(values: readonly T[]) => values.filter((value, index) => values.indexOf(value) < index);

test('every skill has a rule for all that it names', () => {
  const warnings: unknown[][] = [];
  const tables = new BattleTables(sampleRows(), { warn: (...words) => warnings.push(words) });
  for (const { id } of roleSkill) {
    const skill = tables.skill(id)!;
    for (const { buffId } of skill.buffs) tables.buff(buffId);
    const entries = [...skill.effects, ...skill.buffs];
    expect([id, skill.triggerRate > 0, entries.every(({ rate }) => rate > 0)]).toEqual([id, true, true]);
  }
  for (const { buffId } of buffs) tables.buff(buffId);
  expect(warnings).toEqual([]);
});

test('the roles follow one another, each with skills and texts of its own', () => {
  expect(roleIdeas.map(({ id }) => id)).toEqual(roleIdeas.map((_, i) => 1001 + i));
  expect([...skillsOfRoles.values()].filter(({ passiveSkill }) => passiveSkill.length !== 2)).toEqual([]);
  const first = roleSkill.filter(({ id }) => id % 10 === 1);
  expect(repeated(first.map(({ name }) => name)), 'skills of one name').toEqual([]);
  expect(repeated(first.map(({ infoDes }) => infoDes)), 'skills of one text').toEqual([]);
  expect(repeated(roleSkill.map(({ id }) => id)), 'skills of one id').toEqual([]);
  expect(jointSpells.every(({ costAnger = 0 }) => costAnger > 0)).toBe(true);
});

test('every role has a face', async () => {
  const faces = await Promise.all(roleIdeas.map(({ id }) => drawnHero(id)));
  const strangers = roleIdeas.filter((_, index) => !faces[index]);
  expect(strangers.map(({ id, name }) => `${name} (${id}) is missing in src/art/heroes`)).toEqual([]);
});

test('the compiled tables give the same fights', async () => {
  startEngine();
  const role = roleIdeas.map(({ id, camp, outline, sex }) => ({ id, camp, outline, sex }));
  const rows = { role, buff: buffs, buffImmune, roleSkill, roleSpellAttribute, constants: battleConstants };
  const loaded = new BattleTables(loadedRows(await loadTables(rows)));
  for (let seed = 0; seed < 5; seed++)
    expect(simulate(randomFight(seed), loaded)).toEqual(simulate(randomFight(seed), sampleTables()));
});
