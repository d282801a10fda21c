import { fighterBesideField, jointSpellBeside } from '#battle/rules/beside';
import { FULL_HEALTH, hpOfShare } from '#battle/rules/wounds';
import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BeginRecord, FighterRecord } from '#battle/sim/BeginRecord';
import { attrList } from '#battle/sim/battleAttributes';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { CreatureProperty } from '#battle/sim/CreatureProperty';
import { EFightRoleType } from '#battle/sim/wireEnums';
import type { TableSet } from '#config/TableSet';
import { EAttributeType } from '#enums';
import { skillAttributes } from '#roles/rules/attributes';
import { campBonus } from '#roles/rules/camps';
import { type Sums, sumOf } from '#roles/rules/sums';
import { type Encounter, type Fighter, isAlive, type Side } from './Side';

export type Entrant = FighterRecord & { readonly instanceId: number };

/** A begin record whose fighters can be told by their instance ids. */
export type Begin = Omit<BeginRecord, 'rolelist'> & { readonly rolelist: readonly Entrant[] };

/** The hit points of the fighter when it is whole, as the simulation counts them. */
export const fullHpOf = (fighter: FighterRecord): number => new CreatureProperty(fighter).maxHp;

function entrant(fighter: Fighter, posindex: number, added: Sums, side: Side): Entrant {
  const { npcId, instanceId, level, quality, power, spellId, health = FULL_HEALTH } = fighter;
  const attributes = sumOf(fighter.attributes, added);
  const anger = fighter.anger ?? attributes.get(EAttributeType.DEFALUT_ANGER) ?? 0;
  const whole: Entrant = {
    typeid: npcId ? EFightRoleType.NPC : EFightRoleType.PLAYER,
    roleId: npcId ?? fighter.roleId,
    instanceId,
    posindex,
    level,
    quality,
    power,
    maxhp: 0,
    anger: Math.min(anger, BattleMaxAnger),
    // The wire carries whole numbers, and both ends must compute from the same.
    attr: attrList(attributes).map(Math.floor),
    spellId,
    passiveskill: [...fighter.passiveskill, ...(side.skills ?? [])],
  };
  return { ...whole, maxhp: hpOfShare(health, fullHpOf(whole)) };
}

function entrantsOf(tables: TableSet, side: Side, grids: readonly number[]): Entrant[] {
  const roleIds = side.slots.filter(isAlive).map(({ roleId }) => roleId);
  const added = sumOf(campBonus(tables, roleIds), side.attributes ?? [], skillAttributes(tables, side.skills ?? []));
  return side.slots.flatMap((fighter, slot) => (isAlive(fighter) ? entrant(fighter, grids[slot], added, side) : []));
}

const jointSpellOf = ({ jointSpellId }: Side, team: readonly Entrant[], posindex: number): FighterRecord[] =>
  jointSpellId ? jointSpellBeside(team, jointSpellId, posindex) : [];

function carrierOf({ carriedSkills: passiveskill = [] }: Side, team: readonly Entrant[]): FighterRecord[] {
  if (passiveskill.length === 0) return [];
  const posindex = BattleConfig.XytBattleBuffGrid;
  return fighterBesideField(team, { typeid: EFightRoleType.XYT, posindex, spellId: null, passiveskill });
}

/** Everybody of a wave with the final numbers. The fallen are left out. */
export function fightersOf(tables: TableSet, { own, enemy }: Encounter): Pick<Begin, 'rolelist' | 'otherRolelist'> {
  const red = entrantsOf(tables, own, BattleConfig.SelfRoleGridList);
  const blue = entrantsOf(tables, enemy, BattleConfig.EmeryRoleGridList);
  return {
    rolelist: [...red, ...blue],
    otherRolelist: [
      ...jointSpellOf(own, red, BattleConfig.SelfJoinSpellGrid),
      ...jointSpellOf(enemy, blue, BattleConfig.EmeryJoinSpellGrid),
      ...carrierOf(own, red),
    ],
  };
}

/** The hit points with which an unhurt side begins, by slot; 0 for an empty one. */
export function fullHpsOf(tables: TableSet, side: Side): number[] {
  const slots = [...side.slots.keys()];
  const entrants = entrantsOf(tables, side, slots);
  return slots.map(slot => entrants.find(({ posindex }) => posindex === slot)?.maxhp ?? 0);
}
