import type { RewardItem } from '#core/text/rewards';
import { type FightResultMsg, FightService, type ServerFightMsg } from '#protocol/fight';
import type { Draft } from '#protocol/wire';
import type { Player } from '../frame/Player';
import type { Outcome, WaveOutcome } from './Outcome';

/** What a mode adds to the results of a battle. */
export interface Verdict {
  /** What was fought, such as the stage. */
  readonly id?: number;
  /** The stars of a win. They replace the 1 that a won last wave has as its result. */
  readonly result?: number;
  /** What the mode has paid. It is shown with the last wave. */
  readonly itemlist?: readonly RewardItem[];
  readonly score?: number;
}

/** What the fight itself decides. */
export function waveResult({ planned, fight }: Pick<WaveOutcome, 'planned' | 'fight'>) {
  const { fighttype, isWin, round, livelist, hurtInfo, killInfo } = fight;
  const { begin: beginInfo, isSkipped: skip } = planned;
  return { fighttype, result: isWin ? 1 : 0, skip, beginInfo, round, livelist, hurtInfo, killInfo };
}

export function resultsOf({ waves, units: unitInfos }: Outcome, verdict: Verdict): Draft<FightResultMsg>[] {
  const { id, score, itemlist, result: stars } = verdict;
  return waves.map(wave => {
    const result = { ...waveResult(wave), id, score, unitInfos };
    if (wave !== waves.at(-1)) return result;
    return { ...result, itemlist, result: wave.isWin ? stars || 1 : 0 };
  });
}

/** The wave as a fight that is only played back. */
export function shownFight(outcome: Outcome, verdict: Verdict, wave: number): Draft<ServerFightMsg> {
  const { round, skip: _, ...settleInfo } = resultsOf(outcome, verdict)[wave];
  const [attacker, defender] = outcome.units.map(({ unitId }) => unitId);
  return { beginInfo: settleInfo.beginInfo, round, settleInfo, attacker, defender };
}

/**
 * Shows a player the first wave of a battle that the server has fought. The client must have a battle of its type open.
 */
export function show(player: Player, outcome: Outcome): void {
  player.service(FightService).ServerFightMsg(shownFight(outcome, {}, 0));
}

/** Like `show`, but only the result of its last wave. */
export function showResult(player: Player, outcome: Outcome): void {
  player.service(FightService).FightResultMsg({ ...resultsOf(outcome, {}).at(-1), skip: true });
}
