import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { isVisible } from '#testing/hands';
import { turn } from '#testing/turn';
import { until } from '#testing/until';
import { untilStill } from '#testing/untilStill';
import { WindowKit } from '#ui/kit/WindowKit';

/** Enters a stage from the chapter's window, wherever on the maps it stands. */
export async function enterStage(id: number): Promise<void> {
  WindowKit.instance.OpenWindow(EWindowType.MINI_GAME_LEVEL_SELECT);
  await untilStill(turn);
  dal.miniGame.isFirstPass = !dal.miniGame.stageIds.includes(id);
  dal.miniGameDogHead.entryGame(id, dal.tploader.miniGameStageTpl.getTpl(id).chapterId());
  await untilStill(turn);
}

export async function untilResult(): Promise<void> {
  await until(() => isVisible('MiniGameResultWindow'));
  await turn(0.5);
}
