import { EFormationType, ErrorCode } from '#enums';
import { type ExerciseLandChallenge, type ExerciseLandFinishShow, ExerciseLandService } from '#protocol/exerciseLand';
import { playerAlarm } from '#server/calendar/moments';
import { lineUp, show, showResult, sideOf } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { ownGuild } from '../hall/guilds';
import { dropFastFight, fightFast } from './fastFight';
import { fightInfoOf, finishInfoOf, pushInfo } from './infos';
import { fightNextWave, isOver, lastWaveOf, offerOf, type Run, running } from './Run';
import { currentTier } from './tiers';

/** How long a run goes on in the background, in milliseconds. */
const BACKGROUND_TIME = 20_000;
const SEEDS = 2 ** 30;
/** The `param` of a challenge's answer. */
const Answer = { CONFIRM_FAST_FIGHT: 0, BEGUN: 1 } as const;

function beginRun(player: Player, pace: Run['pace']): Run {
  const { server } = player;
  const state = running(player);
  const layer = currentTier(player);
  const { slots, owner } = lineUp(player, EFormationType.FairyLand);
  allow(state.run?.pace !== 'background' || isOver(state.run), ErrorCode.EXERCISE_RUNNING);
  allow(server.content.exerciseLandGroupTpl.getTpl(layer) !== null, ErrorCode.ERROR_PARAMETER);
  allow(slots.filter(role => role !== null).length === 1, ErrorCode.EXERCISE_ONE_ROLE);
  dropFastFight(player);
  const seed = Math.floor(server.random() * SEEDS);
  state.run = { layer, own: sideOf(slots, owner), seed, pace, wave: 0, isWin: false, buffIds: [] };
  return state.run;
}

function resumeRun(player: Player): Run {
  const { run } = running(player);
  allow(run?.pace === 'waiting', ErrorCode.FIGHT_NOT_FOUND);
  run.pace = 'watched';
  return run;
}

/** The client learns of the run's end before it plays the last wave, and then asks for no further one. */
function showNextWave(player: Player, run: Run, choice?: number): void {
  const service = player.service(ExerciseLandService);
  const outcome = fightNextWave(player, run, choice);
  service.ExerciseLandUpdate({ fightInfo: fightInfoOf(player, run) });
  if (isOver(run)) service.ExerciseLandBattleFinish(finishInfoOf(run));
  show(player, outcome);
}

export function challenge(player: Player, { fast, normal }: ExerciseLandChallenge): void {
  const service = player.service(ExerciseLandService);
  ownGuild(player);
  allow(fast || normal, ErrorCode.ERROR_PARAMETER);
  const run = fast && normal ? resumeRun(player) : beginRun(player, fast ? 'waiting' : 'watched');
  if (!normal) fightFast(player, run);
  pushInfo(player);
  service.ExerciseLandChallengeResp({ param: normal ? Answer.BEGUN : Answer.CONFIRM_FAST_FIGHT });
  if (normal) showNextWave(player, run);
}

/** The client has shown a wave, and gets the next; or it has shown the result, which is then forgotten. */
export function goOn(player: Player, { clientShow, choice }: ExerciseLandFinishShow): void {
  const state = running(player);
  const { run } = state;
  allow(run !== null, ErrorCode.FIGHT_NOT_FOUND);
  if (isOver(run)) {
    allow(clientShow === finishInfoOf(run).result, ErrorCode.ERROR_PARAMETER);
    state.run = null;
    player.service(ExerciseLandService).ExerciseLandUpdate({});
    return;
  }
  const choices = Math.max(offerOf(player, run).length, 1);
  allow(run.pace === 'watched' && clientShow === run.wave, ErrorCode.ERROR_PARAMETER);
  allow(choice >= 0 && choice < choices, ErrorCode.ERROR_PARAMETER);
  showNextWave(player, run, choice);
}

/** Fights what is left of a run that nobody watches any more. */
export function finishRun(player: Player): void {
  const { run } = running(player);
  if (!run || run.pace === 'waiting') return;
  while (!isOver(run)) fightNextWave(player, run);
  runEnds.cancel(player);
}

export const runEnds = playerAlarm('exerciseLandRun', player => {
  finishRun(player);
  pushInfo(player);
});

export function sendToBackground(player: Player): void {
  const { run } = running(player);
  if (run?.pace === 'watched' && !isOver(run)) {
    run.pace = 'background';
    runEnds.set(player, player.server.now() + BACKGROUND_TIME);
  }
  player.service(ExerciseLandService).ExerciseLandBattleSwitchResp();
}

export function showWaitingResult(player: Player): void {
  const { run } = running(player);
  allow(run !== null && isOver(run), ErrorCode.FIGHT_NOT_FOUND);
  showResult(player, lastWaveOf(player, run));
}
