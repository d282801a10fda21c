import { npcRow } from '#battle/rules/enemies';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { FighterRecord } from '#battle/sim/BeginRecord';
import { attrList } from '#battle/sim/battleAttributes';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { EFightRoleType } from '#battle/sim/wireEnums';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { skillsOf } from '#roles/rules/skills';
import { amountsOf, sumOf } from '#roles/rules/sums';
import { skillDifference } from './extraSkills';
import { ownSkills } from './previewFight';
import { putOnGrid, workbench, writeGrid } from './storage';

type Imported = Pick<FighterRecord, 'roleId' | 'posindex'> &
  Partial<Pick<FighterRecord, 'typeid' | 'level' | 'attr' | 'spellId' | 'passiveskill'>>;

const isListOf = (value: unknown, isEntry: (entry: never) => boolean) =>
  Array.isArray(value) && (value as never[]).every(isEntry);

const isSkill = (skill: { skillId?: unknown } | null) => Number.isInteger(skill?.skillId);

function isImported(record: Imported | null): boolean {
  if (!record) return false;
  const { roleId, posindex, level = 1, attr = [], spellId, passiveskill = [] } = record;
  const hasLists = isListOf(attr, Number.isFinite) && isListOf(passiveskill, isSkill);
  const isPlaced = [roleId, posindex, level].every(Number.isInteger) && BattleConfig.isRoleGrid(posindex);
  return isPlaced && hasLists && (!spellId || isSkill(spellId));
}

function parse(text: string): Imported[] | undefined {
  try {
    const records = JSON.parse(text);
    return isListOf(records, isImported) ? records : undefined;
  } catch {
    return undefined;
  }
}

function importRecord(record: Imported): void {
  const { typeid, posindex, level = 1, attr, spellId = null, passiveskill = [] } = record;
  const roleId = typeid === EFightRoleType.NPC ? npcRow(dal.tploader, record.roleId)?.roleId() : record.roleId;
  if (roleId === undefined) return;
  putOnGrid(posindex, roleId);
  writeGrid(posindex, {
    roleLevel: level,
    weaponId: 0,
    weaponLevel: 0,
    angerNum: BattleMaxAnger,
    nowHp: 0,
    hasSkillAttr: true,
    scale: 1,
    attrList: attr ?? attrList(new Map()),
    extraSkillStr: skillDifference(ownSkills(roleId, level), { spellId, passiveskill }),
  });
}

/** Puts the fighters of a begin record, as JSON, in the place of all that stands on the workbench. */
export function importRoles(text: string): void {
  const records = parse(text);
  if (!records) {
    console.warn('仙灵数据格式错误');
    return;
  }
  workbench.roleList = [];
  for (const record of records) importRecord(record);
}

/** The grid takes the npc's role with its level, attributes and skills. */
export function importNpc(posindex: number, npcId: number): void {
  const row = npcRow(dal.tploader, npcId);
  if (!row) return;
  importRecord({
    roleId: row.roleId(),
    posindex,
    level: row.level(),
    attr: attrList(sumOf(amountsOf(elements(row, 'attribute')))),
    spellId: { skillId: row.skill(), level: 1 },
    passiveskill: skillsOf(elements(row, 'passiveSkill')),
  });
}
