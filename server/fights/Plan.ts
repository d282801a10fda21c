import type { InputLog } from '#battle/flow/InputPlayer';
import type { EFightType } from '#enums';
import type { FightUnitInfo } from '#protocol/fight';
import type { GameServer } from '../frame/GameServer';
import { type Begin, fightersOf } from './beginRecord';
import { digest } from './digest';
import type { Encounter } from './Side';

export interface PlannedWave {
  readonly begin: Begin;
  /** How it was played. Without one it runs on auto. */
  log?: InputLog;
  /** Its player has not watched it to the end. */
  isSkipped?: boolean;
  /** Won without a fight. */
  isGiven?: boolean;
}

/** All that a battle is computed from, now or again later. Plain JSON. */
export interface Plan {
  readonly fightType: EFightType;
  readonly waves: readonly PlannedWave[];
  /** Attacker and defender, in a battle between players. */
  readonly units: readonly FightUnitInfo[];
}

export interface WaveRules {
  /** 0 for the usual limit of turns. */
  readonly maxRound?: number;
  readonly stageId?: number;
  /** The wave's number and the count of waves, where they are not those of the battle itself. */
  readonly process?: number;
  readonly maxProcess?: number;
  /** With the same seed and the same sides a battle goes the same way, so that it need not be kept. */
  readonly seed?: number;
}

/** By the time and a count, so that a test, whose clock is turned by hand, meets the same fights in each run. */
function drawSeed(server: GameServer): number {
  const seeds = server.store.get('fights/seeds', () => ({ drawn: 0 }));
  return digest([server.now(), ++seeds.drawn]);
}

export function plan(
  server: GameServer,
  fightType: EFightType,
  encounters: readonly Encounter[],
  rules: WaveRules,
): Plan {
  const count = encounters.length;
  const { maxRound = 0, stageId = 0, seed, process, maxProcess = count > 1 ? count : 0 } = rules;
  const waves = encounters.map((encounter, index) => ({
    begin: {
      fighttype: fightType,
      randomSeed: seed === undefined ? drawSeed(server) : digest([seed, index]),
      maxRound,
      stageId,
      process: process ?? index + 1,
      maxProcess,
      ...fightersOf(server.content, encounter),
    },
  }));
  const [attacker, defender] = [encounters[0]?.own.owner, encounters[0]?.enemy.owner];
  return { fightType, waves, units: attacker && defender ? [attacker, defender] : [] };
}
