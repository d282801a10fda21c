import { fighterBesideField } from '#battle/rules/beside';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BeginRecord, FighterRecord } from '#battle/sim/BeginRecord';
import { attrList, battleAttrIdxList } from '#battle/sim/battleAttributes';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { CreatureProperty } from '#battle/sim/CreatureProperty';
import { EFightRoleType } from '#battle/sim/wireEnums';
import { dal } from '#core/dal';
import { EAttributeType, EFightType } from '#enums';
import { allAttributes, skillAttributes } from '#roles/rules/attributes';
import { replaceSkills, skillsAt, skillsOf } from '#roles/rules/skills';
import { sumOf } from '#roles/rules/sums';
import { weaponBonus } from '#roles/rules/weapon';
import { getAllSkillList } from '#roles/skills';
import { addedSkills, changeSkills, type Skills } from './extraSkills';
import { type GridSettings, idOnGrid, readGrid } from './storage';

const SEEDS = 2 ** 31;
const AGILITIES = [EAttributeType.AGILITY, EAttributeType.AGILITY_PERCE_PERCENT];

/** Whether the attribute is an agility. For fighters beside the field, nothing else can be set. */
export const isAgility = (type: EAttributeType | undefined): boolean => type !== undefined && AGILITIES.includes(type);

const roleRow = (roleId: number) => dal.tploader.roleTpl.getRoleTpl(roleId);

export function ownSkills(roleId: number, level: number): Skills {
  const { mainSkill, passiveSkillList } = getAllSkillList(roleId, level);
  return { spellId: mainSkill ?? null, passiveskill: passiveSkillList };
}

/** What a role has at a level, with what its skills give, in the order of a fighter record. */
export function ownAttributes(roleId: number, level: number): number[] {
  const row = roleRow(roleId);
  return attrList(row ? allAttributes(dal.tploader, { id: roleId, level, quality: row.quality() }) : new Map());
}

function attributesOf(roleId: number, settings: GridSettings): number[] {
  const { tploader: tables } = dal;
  const { roleLevel, weaponId, weaponLevel, hasSkillAttr } = settings;
  const listed = settings.attrList ?? ownAttributes(roleId, roleLevel);
  const ofWeapon = attrList(sumOf(weaponBonus(tables, weaponId, weaponLevel).attributes));
  const leftOut = hasSkillAttr ? [] : skillsAt(tables, roleRow(roleId)!, roleLevel);
  const ofSkills = attrList(skillAttributes(tables, leftOut));
  return ofWeapon.map((value, index) => Math.floor((listed[index] ?? 0) + value - ofSkills[index]));
}

function skillsWith(roleId: number, settings: GridSettings, isForServer: boolean): Skills {
  const { roleLevel, weaponId, weaponLevel, extraSkillStr } = settings;
  const weapon = weaponBonus(dal.tploader, weaponId, weaponLevel);
  const own = ownSkills(roleId, roleLevel);
  replaceSkills([...(own.spellId ? [own.spellId] : []), ...own.passiveskill], weapon.replacements);
  const { spellId, passiveskill } = isForServer ? own : changeSkills(own, extraSkillStr);
  return { spellId, passiveskill: [...passiveskill, ...weapon.skills, ...addedSkills(extraSkillStr)] };
}

function fighterOn(posindex: number, isForServer: boolean): FighterRecord[] {
  const roleId = idOnGrid(posindex);
  const row = roleRow(roleId);
  if (!row) return [];
  const settings = readGrid(posindex);
  const fighter: FighterRecord = {
    typeid: EFightRoleType.PLAYER,
    roleId,
    posindex,
    level: settings.roleLevel,
    quality: row.quality(),
    power: 0,
    maxhp: 0,
    anger: Math.min(settings.angerNum, BattleMaxAnger),
    attr: attributesOf(roleId, settings),
    ...skillsWith(roleId, settings, isForServer),
  };
  const fullHp = new CreatureProperty(fighter).maxHp;
  return [{ ...fighter, maxhp: Math.min(settings.nowHp || fullHp, fullHp) }];
}

function withOwnAgility(record: FighterRecord): FighterRecord {
  const { attrList: listed = [] } = readGrid(record.posindex);
  const attr = record.attr.map((value, index) => (isAgility(battleAttrIdxList[index]) && listed[index]) || value);
  return { ...record, attr };
}

function jointSpellOn(posindex: number, team: readonly FighterRecord[]): FighterRecord[] {
  const [spellId] = skillsOf([idOnGrid(posindex)]);
  if (!spellId) return [];
  const anger = Math.min(readGrid(posindex).angerNum, BattleMaxAnger);
  const own = { typeid: EFightRoleType.JOIN_SPELL, posindex, spellId, passiveskill: [] };
  return fighterBesideField(team, own).map(record => ({ ...record, anger }));
}

function carrierFor(team: readonly FighterRecord[]): FighterRecord[] {
  const posindex = BattleConfig.XytBattleBuffGrid;
  const passiveskill = [...skillsOf([idOnGrid(posindex)]), ...addedSkills(readGrid(posindex).extraSkillStr)];
  return passiveskill.length > 0
    ? fighterBesideField(team, { typeid: EFightRoleType.XYT, posindex, spellId: null, passiveskill })
    : [];
}

/** The wave that stands on the workbench, with a new seed. */
export function previewFight(isForServer = false): BeginRecord {
  const [own, enemy] = [BattleConfig.SelfRoleGridList, BattleConfig.EmeryRoleGridList].map(grids =>
    grids.flatMap(grid => fighterOn(grid, isForServer)),
  );
  const others = [
    ...jointSpellOn(BattleConfig.SelfJoinSpellGrid, own),
    ...jointSpellOn(BattleConfig.EmeryJoinSpellGrid, enemy),
    ...carrierFor(own),
  ];
  return {
    fighttype: EFightType.NODE,
    randomSeed: Math.floor(Math.random() * SEEDS),
    maxRound: 0,
    rolelist: [...own, ...enemy],
    otherRolelist: others.map(withOwnAgility),
  };
}
