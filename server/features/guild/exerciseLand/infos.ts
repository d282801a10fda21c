import { type ExerciseLandFightInfo, type ExerciseLandFinishInfo, ExerciseLandService } from '#protocol/exerciseLand';
import type { Player } from '#server/frame/Player';
import { isOver, offerOf, type Run, running } from './Run';
import { currentTier, ladder, sweepsToday } from './tiers';

export function fightInfoOf(player: Player, run: Run): ExerciseLandFightInfo {
  const buffIds = offerOf(player, run);
  const randomBuffs = buffIds.length > 0 ? [{ process: run.wave, buffIds }] : [];
  return { buffIds: run.buffIds, randomBuffs, clientShow: run.wave };
}

export const finishInfoOf = ({ layer, wave, isWin }: Run): ExerciseLandFinishInfo => ({
  win: isWin,
  layer,
  result: isWin ? wave + 1 : wave,
});

function runInfo(player: Player) {
  const { run } = running(player);
  if (!run || run.pace === 'waiting') return {};
  return isOver(run) ? { finishData: finishInfoOf(run) } : { fightInfo: fightInfoOf(player, run) };
}

export function pushInfo(player: Player): void {
  player.service(ExerciseLandService).ExerciseLandMsgResp({
    infos: ladder(player).tiers,
    curFightTier: currentTier(player),
    todaySweepTimes: sweepsToday(player).times,
    ...runInfo(player),
  });
}
