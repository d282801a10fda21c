/*
 * Runs the role, talent, attribute and buff lookups on tables loaded from a few literal rows. The
 * rows leave out most fields on purpose, so the tests also pin down what an absent field or a
 * missing row reads as. Some tests go through several tables at once, such as a role's skills,
 * whose names and groups come from the skill table.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EAttributeType, ECampAttributeType, EGeniusType, EQualityType } from '#enums';
import { startEngine } from '#testing';

// The engine starts anew before each test loads its tables.
beforeEach(() => {
  startEngine();
});

test('a role has its anger skill and then its passive ones', async () => {
  const { roleTpl, roleSpellTpl } = await loadTables({
    role: [
      { id: 1, skill: 11, passiveSkill: [12, 13] },
      { id: 2, skill: 21 },
    ],
    roleSkill: [{ id: 11, name: '断岳', infoDes: '重击', skillGroup: [11, 12, 0] }, { id: 12 }, { id: 13 }, { id: 21 }],
  });
  const skills = roleTpl.getRoleSkillList(1, 3);
  expect(skills.map(({ info, idx, isMainSkill }) => [info?.skillId, info?.level, idx, isMainSkill])).toEqual([
    [11, 3, 0, true],
    [12, 3, 1, false],
    [13, 3, 2, false],
  ]);
  // The row has no `effectDes`, which reads as an empty string and not as undefined.
  expect([skills[0].name, skills[0].infoDes, skills[0].effectDes]).toEqual(['断岳', '重击', '']);
  // The 0 in the skill group is dropped, and levels count from 1 by position, regardless of the
  // level 3 asked for above.
  expect(skills[0].skillGroupInfoList.map(({ skillId, level }) => [skillId, level])).toEqual([
    [11, 1],
    [12, 2],
  ]);
  // Skill 12 has no group of its own, so it stands alone in one.
  expect(skills[1].skillGroup).toEqual([12]);
  expect(roleTpl.getRoleSkillList(2).map(({ level }) => level)).toEqual([0]);
  // An unknown role has an empty list, while an unknown skill below still gives a row, with
  // nothing in it.
  expect(roleTpl.getRoleSkillList(9)).toEqual([]);
  expect(roleSpellTpl.getRoleSkillTpl(9).skillGroupLength()).toBe(0);
});

test('a role at its first quality pays for talent step 1 and trains with step 0', async () => {
  const { roleTpl, roleTalentTpl, roleTrainTpl } = await loadTables({
    role: [{ id: 5, genius: EGeniusType.JIA, quality: EQualityType.LIANTI, skill: 0 }],
    roleTalent: [{ roleId: 5, qualityLevel: 1, type: 71 }],
    roleTrain: [{ genius: EGeniusType.JIA, strengThen: 72 }],
  });
  const role = { tpl: roleTpl.getRoleTpl(5)!, info: { quality: EQualityType.LIANTI } };
  // The talent row is stored under `qualityLevel` 1, while the train row names no level and so
  // stands at 0. The same role must reach both.
  expect(roleTalentTpl.getRoleTalentTplByRoleInfo(role).type()).toBe(71);
  expect(roleTrainTpl.getRoleTrainTplByRoleInfo(role).strengThen()).toBe(72);
});

test('camp bonuses stand in groups that may be sorted', async () => {
  const { campAttributeTpl, roleLevelLimitTpl, talentLevelTpl } = await loadTables({
    campAttribute: [
      { id: 1, type: ECampAttributeType.NORMAL, sort: 2 },
      { id: 2, type: ECampAttributeType.NORMAL, sort: 1 },
    ],
    roleLevelLimit: [
      { level: 3, maxLevel: 10 },
      { level: 3, maxLevel: 20 },
    ],
    talentLevel: [{ id: 1, pos: 2, level: 3 }],
  });
  // Sorts the table's own list in place; the next line sees the new order through `getList`.
  campAttributeTpl.getListByType(ECampAttributeType.NORMAL)?.sort((a, b) => a.sort() - b.sort());
  expect(campAttributeTpl.getList().map(group => group.map(row => row.id()))).toEqual([[2, 1]]);
  expect(campAttributeTpl.getListByType(ECampAttributeType.EMPEROR)).toBeNull();
  // Both rows have level 3, and the later one wins with 20. The full list still holds the two of
  // them.
  expect(roleLevelLimitTpl.getRoleLevelLimitTpl(3).maxLevel()).toBe(20);
  expect(roleLevelLimitTpl.getRoleLevelLimitTpl(4).maxLevel()).toBe(0);
  expect(roleLevelLimitTpl.getRoleLevelLimitList()).toHaveLength(2);
  // The position comes first and the level second, so the swapped pair finds nothing.
  expect([talentLevelTpl.getTpl(2, 3)?.id(), talentLevelTpl.getTpl(3, 2)]).toEqual([1, null]);
});

test('attributes tell how they are read', async () => {
  const { godwareSoulTpl } = await loadTables({
    attribute: [
      { id: EAttributeType.BLOOD, name: '气血', power: 5000 },
      { id: EAttributeType.CRITICAL_PC, name: '暴击', percent: true },
    ],
    item: [{ id: 8 }],
    godWare: [{ id: 8 }],
    godWareSoul: [
      {
        id: 1,
        godWareId: 8,
        baseAttribute: [
          { id: EAttributeType.BLOOD, value: 30 },
          { id: EAttributeType.CRITICAL_PC, value: 1234 },
          { id: EAttributeType.HIT_PC, value: 5 },
        ],
      },
    ],
  });
  const attributes = godwareSoulTpl.getAttrInfoList(8, 0);
  // A percent attribute is stored in ten-thousandths: 1234 reads as 0.1234 and is shown as 12.34%.
  // HIT_PC has no attribute row, so its name is empty and its value stays plain.
  expect(attributes.map(({ name, valueStr, realValue }) => [name, valueStr, realValue])).toEqual([
    ['气血', '30', 30],
    ['暴击', '12.34%', 0.1234],
    ['', '5', 5],
  ]);
  // The power is scaled the same way: 5000 / 10000 = 0.5.
  expect(attributes[0].coefficient).toBe(0.5);
  expect(godwareSoulTpl.getAttrInfoList(8, 1)).toEqual([]);
});

test('buffs know whether they stay and what protects from them', async () => {
  // Keeps the expected warning out of the test output and lets it be counted.
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { buffTpl, buffImmuneTpl } = await loadTables({
    buff: [{ buffId: 501 }, { buffId: 502, isNotClean: true }],
    buffImmune: [
      { attr: EAttributeType.RESIST_STUN_PC, immuneBuffs: [501, 502] },
      { attr: EAttributeType.RESIST_SILENCE_PC, immuneBuffs: [502] },
    ],
  });
  expect([501, 502, 503].map(id => buffTpl.checkBuffNotClean(id))).toEqual([false, true, false]);
  // Only the missing buff 503 warns; 501 exists and is merely not flagged.
  expect(warn).toHaveBeenCalledExactlyOnceWith('buffTpl不存在', 503);
  // Buff 502 is listed by both rows, and the later one decides. Buff 503 is in neither and gives
  // 0.
  expect([501, 502, 503].map(id => buffImmuneTpl.getBuffImmuneAttr(id))).toEqual([3001, 3002, 0]);
  expect(buffImmuneTpl.getBuffImmuneAttr(501, true)).toBe(0);
  warn.mockRestore();
});
