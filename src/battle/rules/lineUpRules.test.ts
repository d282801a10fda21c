/*
 * Checks two calculations on a line-up before the fight: its estimated power, and whether it meets
 * a reclaim condition. The estimates use a table with one attribute, where a point counts as one
 * power, so each result can be worked out by hand. Conditions go from text through parseConditions
 * to fixed teams, and then to teams that teamFor fills, which must pass meetsConditions as well.
 */
import { describe, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EAttributeType as Attr } from '#enums';
import { startEngine } from '#testing';
import { estimatePower, towerShare } from './estimate';
import { meetsConditions, parseConditions, teamFor } from './reclaimCondition';

const force = (value: number) => new Map([[Attr.FORCE, value]]);

describe('the estimate', () => {
  // Of 1001 points each role gets 100.1 for its slot, plus 400.4 times its part of the team's
  // levels. Level 30 of 40 gives 100.1 + 300.3, rounded to 400.
  test.each([
    ['a role alone gets half', 50, 50, 501],
    ['six alike get a sixth each', 10, 60, 167],
    ['the higher level gets more', 30, 40, 400],
  ])('of the tower’s attributes %s', (_, level, teamLevels, share) => {
    expect(towerShare(force(1001), level, teamLevels)).toEqual([[Attr.FORCE, share]]);
  });

  test('adds joint spell and tower to each role, and falls back on the joint spell', async () => {
    startEngine();
    const tables = await loadTables({ attribute: [{ id: Attr.FORCE, power: 10_000 }] });
    const roles = [10, 30].map(level => ({ level, attributes: force(100) }));
    const jointSpell = [force(5), force(6)];
    expect(estimatePower(tables, { roles: [] })).toBe(0);
    expect(estimatePower(tables, { roles: [], jointSpell })).toBe(11);
    expect(estimatePower(tables, { roles, jointSpell })).toBe(222);
    // The levels sum to 40, so the tower adds 100 + 100 to one role and 100 + 300 to the other.
    // With 100 of their own each, that is 800, and 800 / 3 rounds to 267.
    expect(estimatePower(tables, { roles, extra: force(1000), powerRate: 3 })).toBe(267);
  });
});

describe('a reclaim condition', () => {
  /** Id, camp, outline and genius are its four digits. */
  const role = (digits: number) => {
    const [id, camp, outline, genius] = [...String(digits)].map(Number);
    return { id, camp, outline, genius };
  };

  // A third number of 0 means "at most", which is why an empty team can meet 2_1_0_1.
  test.each([
    ['1_3_1_2', [1311, 2321], true],
    ['1_3_1_2', [1311, 2121], false],
    ['2_1_0_1', [], true],
    ['2_1_0_1', [1111, 2211], false],
    ['3_4_1_2', [1114, 2115], true],
    ['1_1_1_1|1_2_1_1', [1111], false],
    ['', [1111], false],
  ])('%s with %j: %s', (text, team, isMet) => {
    expect(meetsConditions(parseConditions(text), team.map(role))).toBe(isMet);
  });

  // In the last case role 1 serves the first condition and uses up the one place for outline 1, so
  // roles 2 and 4 stay out.
  test.each([
    ['3_4_1_3', [1111, 2114, 2115, 3114, 4111, 5115, 6114, 7111], [2, 3, 5, 1, 4, 6]],
    ['1_2_1_1|1_1_1_2', [1111, 2311, 3111, 4111, 5211], [5, 1, 3, 2, 4]],
    ['2_1_0_1', [1121, 2111, 3111, 4131], [2, 1, 4]],
    ['1_1_1_2|2_1_0_1', [1111, 2111, 3121, 4211], [1, 3]],
  ])('%s is met by the team that is filled for it', (text, candidates, ids) => {
    const conditions = parseConditions(text);
    const team = teamFor(conditions, candidates.map(role));
    expect(team.map(({ id }) => id)).toEqual(ids);
    expect(meetsConditions(conditions, team)).toBe(true);
  });
});
