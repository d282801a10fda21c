import { FULL_HEALTH } from '#battle/rules/wounds';
import { letters } from '#content/stage/letters';
import { type Side, wounded } from '#server/fights';
import { today } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { sendMail } from '../social/mail';
import { clearedStage } from './progress';

/** Days after which enemies don't lose any more health. */
const MOST_DAYS = 3;

/** The days on which the player was defeated and passed no new stage. Days are numbered by `dayOf`. */
const exhaustion = playerState('exhaustion', () => ({
  /** The stage of the last such defeat. */
  stageId: 0,
  /** Number of such days at that stage. */
  days: 0,
  lastDay: 0,
  lastDayWithNewStage: 0,
  /** Whether the player has got the letter that explains the rule. */
  isExplained: false,
}));

/** Returns the number of earlier days on which the enemies of the player's next stage have won; 0 for other stages. */
export function daysHeld(player: Player, stageId: number): number {
  const { stageId: lostStage, days, lastDay } = exhaustion(player);
  if (stageId !== lostStage || stageId <= clearedStage(player)) return 0;
  return lastDay === today(player) ? days - 1 : days;
}

/** Returns the enemies of a stage as this player meets them today: each day on which they have won halves their health. */
export function enemiesToday(player: Player, stageId: number, enemies: Side): Side {
  const days = Math.min(daysHeld(player, stageId), MOST_DAYS);
  return days > 0 ? wounded(enemies, () => ({ health: FULL_HEALTH / 2 ** days, anger: 0 })) : enemies;
}

/** Sends the letter that explains the rule when the player first meets exhausted enemies. */
export function explainExhaustion(player: Player): void {
  const state = exhaustion(player);
  if (state.isExplained || daysHeld(player, clearedStage(player) + 1) === 0) return;
  state.isExplained = true;
  sendMail(player, letters.exhausted);
}

export function noteNewStage(player: Player): void {
  exhaustion(player).lastDayWithNewStage = today(player);
}

export function noteDefeat(player: Player, stageId: number): void {
  const state = exhaustion(player);
  const day = today(player);
  if (stageId <= clearedStage(player) || state.lastDayWithNewStage === day) return;
  const isSameStage = stageId === state.stageId;
  if (isSameStage && state.lastDay === day) return;
  Object.assign(state, { stageId, days: isSameStage ? state.days + 1 : 1, lastDay: day });
}
