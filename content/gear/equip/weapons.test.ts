import { expect, test } from 'vitest';
import { world } from '#content/world';
import { fightSkills, replaceSkills } from '#roles/rules/skills';
import { weaponBonus } from '#roles/rules/weapon';
import { Content } from '#server/frame/Content';
import { taught, taughtEffect } from './weaponEffects';

test('a weapon changes every step of its main skill, from its level on', () => {
  const tables = new Content(world);
  const role = tables.roleTpl.getRoleTpl(taught.roleId)!;
  const mainSkill = (roleLevel: number, weaponLevel: number) => {
    const main = fightSkills(tables, role, roleLevel).mainSkill!;
    replaceSkills([main], weaponBonus(tables, taught.roleId, weaponLevel).replacements);
    return main.skillId;
  };
  expect([mainSkill(300, taught.level - 1), mainSkill(300, taught.level)]).toEqual([
    100 * taught.roleId + 13,
    taughtEffect + 2,
  ]);
  expect(mainSkill(1, 30)).toBe(taughtEffect);
});
