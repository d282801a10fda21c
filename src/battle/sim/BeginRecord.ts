import type { FightBeginMsg, FightRoleInfo, FightSkillLevel } from '#protocol/fight';

export type SkillEntry = Readonly<FightSkillLevel>;

/** A fighter as it enters a wave. `maxhp` is what it has at the start; its maximum comes from `attr`. */
export type FighterRecord = Readonly<
  Pick<FightRoleInfo, 'typeid' | 'roleId' | 'posindex' | 'maxhp' | 'anger' | 'level' | 'quality' | 'power' | 'spellId'>
> & { readonly attr: readonly number[]; readonly passiveskill: readonly SkillEntry[] };

/** All that a wave is computed from. */
export type BeginRecord = Readonly<Pick<FightBeginMsg, 'fighttype' | 'randomSeed' | 'maxRound'>> &
  Readonly<Partial<Pick<FightBeginMsg, 'process' | 'maxProcess' | 'stageId'>>> & {
    readonly rolelist: readonly FighterRecord[];
    readonly otherRolelist: readonly FighterRecord[];
  };
