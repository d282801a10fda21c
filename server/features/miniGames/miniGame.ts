import { elements } from '#config/elements';
import { ErrorCode } from '#enums';
import { isSkippable, passedIn } from '#features/miniGames/rules';
import { MiniGameService } from '#protocol/miniGame';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { gain, reward, toThings } from '#server/owned/things';
import { meets } from '#server/rules/opening';

/** All kinds of game share their stages. */
const MINI_GAME_ID = 1;

export const miniGameProgress = playerState('miniGame', () => ({
  stageIds: [] as number[],
  rewardIds: [] as number[],
}));

/** The games run on the client alone, so a win is believed. A stage pays once; a further pass is only answered. */
function pass(player: Player, stageId: number, skip: boolean): void {
  const stage = player.server.content.miniGameStageTpl.getAllTplList().find(row => row.id() === stageId);
  allow(stage !== undefined && (!skip || isSkippable(stage)), ErrorCode.ERROR_PARAMETER);
  const condition = stage.condition();
  allow(!condition || meets(player, condition), ErrorCode.FUNCTION_NOT_OPEN);
  const { stageIds } = miniGameProgress(player);
  if (stageIds.includes(stageId)) return;
  stageIds.push(stageId);
  // After a win the result shows what it has brought.
  (skip ? reward : gain)(player, toThings(elements(stage, 'reward')));
}

function claim(player: Player, ids: readonly number[]): void {
  const { miniGameStageTpl, miniGameStageProgressRewardTpl } = player.server.content;
  const { stageIds, rewardIds } = miniGameProgress(player);
  allow(ids.length > 0, ErrorCode.ERROR_PARAMETER);
  const things = [...new Set(ids)].flatMap(id => {
    const row = miniGameStageProgressRewardTpl.getTpl(id);
    allow(id > 0 && row.id() === id, ErrorCode.ERROR_PARAMETER);
    allow(passedIn(miniGameStageTpl, row.chapterId(), stageIds).length >= row.progress(), ErrorCode.ERROR_PARAMETER);
    allow(!rewardIds.includes(id), ErrorCode.REWARD_RECEIVE);
    rewardIds.push(id);
    return toThings(elements(row, 'reward'));
  });
  reward(player, things);
}

export const miniGame: Feature = {
  serve(player) {
    const service = player.service(MiniGameService);
    const push = () => service.MiniGameInfo({ miniGameId: MINI_GAME_ID, ...miniGameProgress(player) });
    service.on('GetMiniGameInfo', push);
    service.on('MiniGamePassStage', ({ stageId, skip }) => {
      pass(player, stageId, skip);
      service.MiniGamePassStageResult({ stageId, update: { stageIds: miniGameProgress(player).stageIds } });
    });
    service.on('MiniGameGetStageProgressReward', ({ rewardIds }) => {
      claim(player, rewardIds);
      service.MiniGameGetStageProgressRewardResult({ update: { rewardIds: miniGameProgress(player).rewardIds } });
    });
    return push;
  },
  standing: player => ({ hasPassedMiniGame: stageId => miniGameProgress(player).stageIds.includes(stageId) }),
};
