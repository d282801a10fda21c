import { turn } from '#browser/gallery/turn';
import { dogLevels } from '#content/miniGames/dogLevels';
import { dal } from '#core/dal';
import { drawLine, longestLine } from '#features/miniGames/dog/testing/solutions';
import { isVisible } from '#testing/hands';
import { openGame } from './openGame';

const FRAMES = 480;

/** The main thread's milliseconds for a frame of the bees' attack on average, physics included. */
export async function fendOffBees(): Promise<number> {
  const draw = await openGame();
  dal.miniGameDogHead.entryGame(dogLevels.length, 2);
  await turn(1);
  draw();
  drawLine(longestLine);
  await turn(0.5);
  let total = 0;
  for (let frame = 0; frame < FRAMES; frame++) total += draw();
  if (!isVisible('Bee') || isVisible('MiniGameResultWindow')) throw new Error('The bees have not attacked to the end');
  return total / FRAMES;
}
