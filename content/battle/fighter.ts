import { jointSpellBeside } from '#battle/rules/beside';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BeginRecord, FighterRecord } from '#battle/sim/BeginRecord';
import { attrList } from '#battle/sim/battleAttributes';
import { EFightRoleType } from '#battle/sim/wireEnums';
import { roleAttributes, roleIdeas, roleSkill, roleSpellAttribute, skillsOfRoles } from '#content/battle';
import { EAttributeType as Attr, EFightType, ESpellType } from '#enums';
import type { Row } from '../compiler/Feature';
import type { SkillRow } from './rows';

const ideas = new Map(roleIdeas.map(idea => [idea.id, idea]));
const skills = new Map(roleSkill.map(row => [row.id, row]));
const SampleQuality = 10;

interface Training {
  readonly level?: number;
  readonly skillLevel?: number;
  readonly anger?: number;
}

/** What a skill gives its owner outside battle as well. */
function addSkillAttributes(
  sums: Map<Attr, number>,
  { type, attrAdd = [], attrAddAbsolute = [] }: SkillRow,
  level: number,
) {
  if (type === ESpellType.FIGHT_ATTRIBUTES || type === ESpellType.SIDE_ATTRIBUTES) return;
  const columns = roleSpellAttribute[level - 1] as Record<string, number>;
  const add = (id: Attr, value: number) => sums.set(id, (sums.get(id) ?? 0) + value);
  for (const { id = Attr.NONE, coefficient = 0 } of attrAdd) add(id, columns[`attrAdd${id}`] * coefficient);
  for (const { id = Attr.NONE, value = 0 } of attrAddAbsolute) add(id, value);
}

/** A sample role as it enters a battle, without equipment and at its first quality. */
export function fighterRecord(
  roleId: number,
  posindex: number,
  { level = 100, skillLevel = 2, anger = 0 }: Training = {},
): FighterRecord {
  const idea = ideas.get(roleId);
  const own = skillsOfRoles.get(roleId);
  if (!idea || !own) throw new Error(`There is no sample role ${roleId}`);
  const { attribute, levelUp } = roleAttributes(idea);
  const sums = new Map(attribute.map(({ id, value }, i) => [id, value + levelUp[i].value * (level - 1)]));
  const atLevel = (first: number) => ({ skillId: first - 1 + skillLevel, level: skillLevel });
  const passiveskill = [...own.passiveSkill, ...own.serverSkill.otherSkillId].map(atLevel);
  for (const { skillId } of passiveskill) addSkillAttributes(sums, skills.get(skillId)!, skillLevel);
  const blood = sums.get(Attr.BLOOD)!;
  return {
    typeid: EFightRoleType.PLAYER,
    roleId,
    posindex,
    maxhp: Math.floor(blood + (blood * (sums.get(Attr.BLOOD_PERCE_PERCENT) ?? 0)) / 10000),
    anger,
    level,
    quality: SampleQuality,
    power: sums.get(Attr.FORCE)! * 5 + blood,
    attr: attrList(sums),
    spellId: atLevel(own.skill),
    passiveskill,
  };
}

/** An enemy as its row says. */
export function npcRecord(npc: Row<'npcInstance'>, posindex: number): FighterRecord {
  const { id = 0, level = 1, quality = 0, skill = 0, passiveSkill = [], attribute = [] } = npc;
  const values = new Map(attribute.map(({ id = Attr.NONE, value = 0 }) => [id, value]));
  return {
    typeid: EFightRoleType.NPC,
    roleId: id,
    posindex,
    maxhp: values.get(Attr.BLOOD) ?? 0,
    anger: 0,
    level,
    quality,
    power: 0,
    attr: attrList(values),
    spellId: { skillId: skill, level: 1 },
    passiveskill: passiveSkill.map(skillId => ({ skillId, level: 1 })),
  };
}

export interface SampleSide {
  readonly roles: readonly number[];
  /** 0: none. */
  readonly jointSpell?: number;
}

/** Two sides of sample roles, each in the order of its places; 0 leaves a place empty. */
export function sampleFight(randomSeed: number, own: SampleSide, enemy: SampleSide): BeginRecord {
  const stand = ({ roles }: SampleSide, grids: readonly number[]) =>
    roles.flatMap((roleId, i) => (roleId > 0 ? [fighterRecord(roleId, grids[i])] : []));
  const sides = [
    {
      fighters: stand(own, BattleConfig.SelfRoleGridList),
      spell: own.jointSpell,
      grid: BattleConfig.SelfJoinSpellGrid,
    },
    {
      fighters: stand(enemy, BattleConfig.EmeryRoleGridList),
      spell: enemy.jointSpell,
      grid: BattleConfig.EmeryJoinSpellGrid,
    },
  ];
  return {
    fighttype: EFightType.PVP,
    randomSeed,
    rolelist: sides.flatMap(({ fighters }) => fighters),
    otherRolelist: sides.flatMap(({ fighters, spell, grid }) => (spell ? jointSpellBeside(fighters, spell, grid) : [])),
    maxRound: 0,
  };
}
