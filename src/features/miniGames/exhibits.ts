import { dal } from '#core/dal';
import { engine } from '#engine';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { miniGameProgress } from '#server/features/miniGames/miniGame';
import { isVisible } from '#testing/hands';
import { WindowKit } from '#ui/kit/WindowKit';
import { drawLine, solutions } from './dog/testing/solutions';

const enter = (stageId: number) => () => dal.miniGameDogHead.entryGame(stageId, 1);
const result = (isWin: boolean) => () =>
  WindowKit.instance.OpenWindow(EWindowType.MINI_GAME_RESULT, { isWin, stageId: 4 });

/** Seconds in which the level is laid out. */
const LAID_OUT = 0.5;

const underAttack = (stageId: number) => async () => {
  dal.miniGameDogHead.setGameInfo(stageId, 1);
  await dal.miniGameDogHead.openGame();
  // Whoever plays with it may have left the level by then.
  engine.clock.after(LAID_OUT, () => isVisible('Area') && drawLine(solutions[stageId - 1]));
};

export const exhibits: Exhibits = {
  MiniGameSecondChapter: {
    as: { stage: 36, hasEndedGuide: true },
    prepare: player => miniGameProgress(player).stageIds.push(2, 3, 4, 5, 6, 7, 8, 9),
    open: () => WindowKit.instance.OpenWindow(EWindowType.MINI_GAME_LEVEL_SELECT),
  },
  MINI_GAME_DOG_HEAD: { open: enter(6) },
  DogOverThePond: { open: underAttack(7), at: 3 },
  DogOnTheHill: { open: underAttack(9), at: 3 },
  MINI_GAME_RESULT: { open: result(true) },
  MiniGameLost: { open: result(false) },
  MINI_GAME_DOG_EDITOR: { taps: ['BtnMenu', 'Menu 0'] },
};
