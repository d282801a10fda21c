/*
 * Builds the begin record of a fight whose two sides are given as npc ids by slot. The granted
 * spells are split first: role spells are added to the passive skills of each own fighter, side
 * spells go to one extra fighter in otherRolelist. Own fighters and foes both stand in rolelist
 * and differ there by their grids. The random seed is fixed, so equal input and rows give an equal
 * record.
 */
import { EAttributeType, EFightType, EHiddenSpellType, ESpellType } from '#enums';
import { BattleConfig } from '../sim/BattleConfig';
import type { BattleRows } from '../sim/BattleTables';
import type { BeginRecord, FighterRecord, SkillEntry } from '../sim/BeginRecord';
import { attrList } from '../sim/battleAttributes';
import { BattleMaxAnger, BattleMaxRound } from '../sim/battleRules';
import { EFightRoleType } from '../sim/wireEnums';

type Rows = Pick<BattleRows, 'npc' | 'skill'>;

export interface MiniFight {
  /** Npc ids by slot; 0 leaves one empty. */
  readonly own: readonly number[];
  readonly foes: readonly number[];
  /** What the own side has been granted for this fight. */
  readonly spellIds: readonly number[];
}

const atFirstLevel = (skillId: number): SkillEntry => ({ skillId, level: 1 });

/**
 * Returns a list of one or none, so that flatMap drops a slot whose id is 0, has no row or has a
 * row without a role.
 */
function fighterOf(rows: Rows, npcId: number, posindex: number, granted: readonly number[]): FighterRecord[] {
  const npc = npcId === 0 ? undefined : rows.npc(npcId);
  if (!npc?.roleId) return [];
  const { roleId, level = 1, quality = 0, skill = 0, passiveSkill = [], attribute = [] } = npc;
  // If an attribute id occurs twice, the last value wins. Without BLOOD, maxhp becomes 0.
  const values = new Map(attribute.map(({ id = 0, value = 0 }) => [id, value]));
  return [
    {
      typeid: EFightRoleType.PLAYER,
      roleId,
      posindex,
      maxhp: values.get(EAttributeType.BLOOD) ?? 0,
      anger: BattleMaxAnger,
      level,
      quality,
      power: 0,
      attr: attrList(values),
      spellId: atFirstLevel(skill),
      passiveskill: [...passiveSkill, ...granted].map(atFirstLevel),
    },
  ];
}

const carrierOf = (spellIds: readonly number[]): FighterRecord => ({
  typeid: EFightRoleType.XYT,
  roleId: 0,
  posindex: BattleConfig.XytBattleBuffGrid,
  maxhp: 1,
  anger: 0,
  level: 0,
  quality: 1,
  power: 1,
  attr: [],
  spellId: null,
  passiveskill: spellIds.map(atFirstLevel),
});

/**
 * A spell without a row is no side spell, so it ends up with the role spells.
 */
function isSideSpell(rows: Rows, spellId: number): boolean {
  const row = rows.skill(spellId);
  return row?.type === ESpellType.SIDE_ATTRIBUTES || row?.hiddenSpell === EHiddenSpellType.OPENING;
}

/** A fight in which both sides are given. Every own fighter learns every role spell; side spells have one carrier. */
export function miniFight(rows: Rows, { own, foes, spellIds }: MiniFight): BeginRecord {
  const sideSpells = spellIds.filter(id => isSideSpell(rows, id));
  const roleSpells = spellIds.filter(id => !sideSpells.includes(id));
  // The grids set the length: a slot past the end of the ids stays empty, and ids past the last
  // grid are ignored. An empty slot does not move the later fighters up.
  const side = (npcIds: readonly number[], grids: readonly number[], granted: readonly number[]) =>
    grids.flatMap((grid, slot) => fighterOf(rows, npcIds[slot] ?? 0, grid, granted));
  return {
    fighttype: EFightType.MINI_GAME,
    randomSeed: 0,
    maxRound: BattleMaxRound,
    rolelist: [
      ...side(own, BattleConfig.SelfRoleGridList, roleSpells),
      ...side(foes, BattleConfig.EmeryRoleGridList, []),
    ],
    otherRolelist: sideSpells.length > 0 ? [carrierOf(sideSpells)] : [],
  };
}
