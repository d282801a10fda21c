/*
 * Runs miniFight on small hand-made rows and compares the grid and passive skills of each fighter
 * in both lists of the record.
 */
import { expect, test } from 'vitest';
import { EHiddenSpellType, ESpellType } from '#enums';
import type { SkillRow } from '../sim/BattleTables';
import { miniFight } from './miniFight';

const skills: Record<number, SkillRow> = {
  71: { type: ESpellType.FIGHT_ATTRIBUTES },
  72: { type: ESpellType.SIDE_ATTRIBUTES },
  73: { hiddenSpell: EHiddenSpellType.OPENING },
};

const rows = {
  npc: (id: number) => (id < 9 ? { roleId: 1000 + id, passiveSkill: [id] } : undefined),
  skill: (id: number) => skills[id],
};

test('every own fighter learns the role spells, and one carrier the side spells', () => {
  // Id 0 and id 9, which has no row, give no fighter, yet npc 2 keeps the grid of its slot. Spell
  // 72 is a side spell by its type, 73 by its hiddenSpell.
  const { rolelist, otherRolelist } = miniFight(rows, { own: [1, 0, 2, 9], foes: [0, 0, 3], spellIds: [71, 72, 73] });
  const known = [...rolelist, ...otherRolelist].map(one => [one.posindex, ...one.passiveskill.map(s => s.skillId)]);
  expect(known).toEqual([
    [0, 1, 71],
    [2, 2, 71],
    [11, 3],
    [100, 72, 73],
  ]);
});
