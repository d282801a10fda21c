import { FULL_HEALTH } from '#battle/rules/wounds';
import type { SkillLevel } from '#config/values';
import type { FightUnitInfo } from '#protocol/fight';
import type { FormationRole } from '#protocol/records';
import type { Amount } from '#roles/rules/sums';
import type { RoleFighter } from '../features/roles/fighter';

export interface Wounds {
  /** Out of 10000; at 0 the fighter stays out of the fight. */
  readonly health: number;
  readonly anger: number;
}

export interface Fighter extends RoleFighter, Partial<Wounds> {
  /** The row that it is made from, where it is no role of a player. */
  readonly npcId?: number;
}

/** One team as it goes into a fight. Plain JSON: a mode may store it, and adds to it by spreading. */
export interface Side {
  readonly slots: readonly (Fighter | null)[];
  /** A skill of the battle's tables. */
  readonly jointSpellId?: number;
  /** Whose it is; none for the world's own enemies. */
  readonly owner?: FightUnitInfo;
  /** Added to each fighter, as are the skills. */
  readonly attributes?: readonly Amount[];
  readonly skills?: readonly SkillLevel[];
  /** Cast from beside the field; only an attacker has a carrier for them. */
  readonly carriedSkills?: readonly SkillLevel[];
}

/** One wave of a battle. */
export interface Encounter {
  readonly own: Side;
  readonly enemy: Side;
}

export const isAlive = (fighter: Fighter | null): fighter is Fighter =>
  fighter !== null && (fighter.health ?? FULL_HEALTH) > 0;

/** As lists of players show it: without the joint spell. */
export const powerOfSide = ({ slots }: Side): number => slots.reduce((sum, fighter) => sum + (fighter?.power ?? 0), 0);

/** As a record lists it, by places that count from `firstPos`. */
export const formationOf = ({ slots }: Side, firstPos = 0): FormationRole[] =>
  slots.flatMap((fighter, slot) => {
    if (!fighter) return [];
    const { roleId, level, quality, instanceId } = fighter;
    return { roleId, level, quality, instanceId, pos: firstPos + slot };
  });

/** The side with the wounds that a mode has kept; whoever has none begins whole. */
export const wounded = (side: Side, woundsOf: (fighter: Fighter, slot: number) => Wounds | null | undefined): Side => ({
  ...side,
  slots: side.slots.map((fighter, slot) => {
    const wounds = fighter && woundsOf(fighter, slot);
    return wounds ? { ...fighter, health: wounds.health, anger: wounds.anger } : fighter;
  }),
});
