import type { InputLog } from '#battle/flow/InputPlayer';
import { endsAtLostWave, hasLivingEnemy } from '#battle/rules/waves';
import { ErrorCode } from '#enums';
import { type FightEndRequest, FightService, type SkipBattleRequest } from '#protocol/fight';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { playerState } from '../frame/state';
import { digest } from './digest';
import { fightWave } from './fightWave';
import { modes } from './modes';
import { decide, giveUp, type Outcome } from './Outcome';
import type { Plan } from './Plan';
import { resultsOf, type Verdict, waveResult } from './results';

/** A player's one fight. It stays after its end, for a client that has missed the result and asks again. */
interface Fight {
  readonly plan: Plan;
  readonly about: unknown;
  /** Digests of the results that the client has reported, by the index of the wave. */
  readonly claims: Record<number, number>;
  /** Set once the mode has settled it. */
  verdict?: Verdict;
}

/** A wave of twenty turns has some hundred at most. */
const MAX_INPUTS = 1000;

const state = playerState('fight', () => ({ fight: null as Fight | null }));

const claimOf = (isWin: boolean, livelist: FightEndRequest['livelist']) =>
  digest([isWin, livelist.map(({ posindex, currhp }) => [posindex, currhp])]);

function settle(player: Player, { plan, about }: Fight, outcome: Outcome): Verdict {
  return modes.get(plan.fightType)?.settle?.(player, about as never, outcome) ?? {};
}

/** Ends the open fight, if there is one, as lost. The client is told nothing: it has left. */
export function abandonFight(player: Player): void {
  const { fight } = state(player);
  if (!fight || fight.verdict) return;
  state(player).fight = null;
  settle(player, fight, giveUp(player.server.content, fight.plan));
}

/** The player has left the battle, and will not ask for its result again. */
export function leaveFight(player: Player): void {
  abandonFight(player);
  state(player).fight = null;
}

/** Begins a fight. One whose waves are all skipped ends at once. */
export function openFight(player: Player, plan: Plan, about: unknown): void {
  abandonFight(player);
  const fight: Fight = { plan, about, claims: {} };
  state(player).fight = fight;
  const fights = plan.waves.map(({ begin }) => begin);
  if (plan.waves.every(wave => wave.isSkipped)) finish(player, fight);
  else if (fights.length > 1) player.service(FightService).MultiFightBeginMsg({ fights });
  else player.service(FightService).FightBeginMsg(fights[0]);
}

/** The server's own outcome counts, whatever the client has reported. */
function finish(player: Player, fight: Fight): void {
  const outcome = decide(player.server.content, fight.plan);
  if (!fight.verdict) {
    logDifferences(player, fight, outcome);
    // Marked first: a mode that looks at its next sides while it pays must not have this fight given up as well.
    fight.verdict = {};
    fight.verdict = settle(player, fight, outcome);
  }
  const fightResults = resultsOf(outcome, fight.verdict);
  if (fight.plan.waves.length > 1) player.service(FightService).MultiFightResultMsg({ fightResults });
  else player.service(FightService).FightResultMsg(fightResults[0]);
}

function logDifferences(player: Player, { claims }: Fight, { waves }: Outcome): void {
  for (const [index, { planned, fight }] of waves.entries()) {
    const isChecked = index in claims && hasLivingEnemy(planned.begin);
    if (isChecked && claims[index] !== claimOf(fight.isWin, fight.livelist))
      console.warn(`Player ${player.id} reports another fight than that of seed ${planned.begin.randomSeed}`);
  }
}

/** `number` counts from 1, and is 0 in a battle of one wave. A wave's first log stands. */
function takeLog(player: Player, number: number, { inputs, steps }: InputLog) {
  const { fight } = state(player);
  const index = Math.max(number - 1, 0);
  const wave = fight?.plan.waves[index];
  allow(fight !== null && wave !== undefined, ErrorCode.FIGHT_NOT_FOUND);
  const isNew = !wave.log && !fight.verdict;
  if (isNew) wave.log = { inputs: inputs.slice(0, MAX_INPUTS), steps };
  return { fight, wave, index, isNew };
}

/** Answers after the last wave that the client has fought. */
export function takeReport(player: Player, { fighttype, wave: number, inputs, win, livelist }: FightEndRequest): void {
  const { fight, index, isNew } = takeLog(player, number, { inputs });
  allow(fight.plan.fightType === fighttype, ErrorCode.FIGHT_NOT_FOUND);
  if (isNew) fight.claims[index] = claimOf(win, livelist);
  if (index === fight.plan.waves.length - 1 || (!win && endsAtLostWave(fighttype))) finish(player, fight);
}

/** Skips the rest of a wave, and sends its result. In a battle of several waves, the others are still to be fought. */
export function takeSkip(player: Player, { wave: number, inputs, steps }: SkipBattleRequest): void {
  const { fight, wave, index, isNew } = takeLog(player, number, { inputs, steps });
  if (isNew) wave.isSkipped = true;
  if (fight.plan.waves.length === 1) {
    finish(player, fight);
    return;
  }
  const result = waveResult({ planned: wave, fight: fightWave(player.server.content, wave) });
  player.service(FightService).FightResultMsg({ ...result, skip: true, skipWave: index + 1 });
}
