import { EFightType } from '#enums';
import type { GameServer } from '../frame/GameServer';
import type { Player } from '../frame/Player';
import { type ModeExtras, modes, type Settle } from './modes';
import { decide, type Outcome } from './Outcome';
import { openFight } from './openFight';
import { type PlannedWave, plan, type WaveRules } from './Plan';
import { type Encounter, isAlive } from './Side';
import { checkOwnTeams } from './teams';

interface BeginRules extends WaveRules {
  /** An own team may be empty, and then loses its wave. */
  readonly mayLackTeams?: boolean;
}

interface FightMode<About> {
  /** Has the player fight. `about` is plain JSON, and comes back with the outcome. With `skip` only the result is sent. */
  begin(player: Player, about: About, waves: readonly Encounter[], options?: BeginRules & { skip?: boolean }): void;
  /** Settles the battle as won with nobody hurt, and sends the result. */
  winAtOnce(player: Player, about: About, waves: readonly Encounter[]): void;
}

/** Declares, once for its fight type, a mode whose fights the player's client computes. */
export function fightMode<About>(
  fightType: EFightType,
  settle: Settle<About>,
  extras: ModeExtras = {},
): FightMode<About> {
  if (modes.has(fightType)) throw new Error(`Fight type ${EFightType[fightType]} has a mode already`);
  modes.set(fightType, { ...extras, settle });

  function open(
    player: Player,
    about: About,
    waves: readonly Encounter[],
    rules: BeginRules,
    end: Partial<PlannedWave>,
  ) {
    checkOwnTeams(rules.mayLackTeams ? waves.filter(({ own }) => own.slots.some(isAlive)) : waves);
    const planned = plan(player.server, fightType, waves, rules);
    openFight(player, { ...planned, waves: planned.waves.map(wave => ({ ...wave, ...end })) }, about);
  }

  return {
    begin: (player, about, waves, options = {}) => open(player, about, waves, options, { isSkipped: options.skip }),
    winAtOnce: (player, about, waves) => open(player, about, waves, {}, { isSkipped: true, isGiven: true }),
  };
}

/** Fights a battle on auto that nobody watches. It stores no fight, and tells no mode. */
export const fightOut = (
  server: GameServer,
  fightType: EFightType,
  waves: readonly Encounter[],
  rules: WaveRules = {},
): Outcome => decide(server.content, plan(server, fightType, waves, rules));
