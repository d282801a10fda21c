import { expect, test, vi } from 'vitest';
import { chances } from '#art/chance';
import { relationLevels } from '#content/miniGames/relations';
import { dal } from '#core/dal';
import type { EditionName } from '#core/settings/editions';
import { drawLine, solutions } from '#features/miniGames/dog/testing/solutions';
import { seat } from '#features/miniGames/relation/testing';
import { beginner } from '#server/progress/Progress';
import { isVisible, turn } from '#testing';
import { play } from '#testing/play';
import { finger, inSight } from '#testing/player/eyes';
import { Sitting } from '#testing/player/Sitting';

// The ordinary chain is played in the test of the first hour.

/** Seconds of the game. */
const LONGEST_CHAIN = 1800;
const GLANCE = 1;
/** Seconds without a finger after which a player looks for something to do. */
const PATIENCE_SECONDS = 4;
const MOVES_TOLD = 20;
const LAYERS = [1, 2, 3, 4, 5, 6, 7];

async function arrive(edition: EditionName): Promise<Sitting> {
  const { server } = await play({ as: beginner, edition, keepsPopups: true });
  server.random = chances(1);
  // The eight fights of one edition last three minutes each.
  dal.general.speedIndex = 2;
  return new Sitting(turn, () => {});
}

const relationGames = ['PersonRelationGameWindow', 'MiniGameFormationWindow'];

/** Wins the puzzle that is open, and gives whether there was one. */
async function solve(player: Sitting): Promise<boolean> {
  if (isVisible('MiniGameResultWindow')) return false;
  const level = dal.miniGame.stageIds.length;
  const isRelation = relationGames.some(isVisible);
  if (!isRelation && !isVisible('MiniGameDogHeadWindow')) return false;
  if (!isRelation) drawLine(solutions[level]);
  const people = isRelation ? relationLevels[level].pointData : [];
  for (const { icon, index } of people) if (isVisible(`Tray Head${icon}`)) await seat(icon, index);
  await player.wait(3 * GLANCE);
  return true;
}

/** What the player does about whatever comes between two steps, or while the finger is there. */
async function act(player: Sitting): Promise<boolean> {
  if (inSight('CloseTip')) {
    await player.wait(2 * GLANCE);
    return (await player.followFinger()) || player.tapAny('CloseTip');
  }
  if (finger()?.isStrong) return player.followFinger();
  if (await player.dismiss()) return true;
  if (await solve(player)) return true;
  return (await player.tapAny('MiniGameResultWindow BtnExit')) || player.followFinger();
}

/** The tower's guide leaves some layers to the player. */
async function climbOn(player: Sitting): Promise<void> {
  if (await player.tapAny('FormationWindow BtnBattle', 'EndlessTowerUpgradeWindow BtnClose')) return;
  if (inSight('Candidate1 Head')) await player.press('Candidate1 Head', 'BtnOperation');
  const next = LAYERS.find(layer => inSight(`Layer${layer}`) && !isVisible(`Layer${layer} Won`));
  if (next) await player.tapAny(`Layer${next}`);
  else await player.tapAny('Tab_ENDLESS_TOWER', 'BtnClose');
}

test.each<{ edition: EditionName; end: string; isOver: () => boolean }>([
  { edition: 'tower', end: 'the end of the chain', isOver: () => dal.guide.isCompleteGuide() },
  ...(['dog', 'person', 'personBattle'] as const).map(edition => ({
    edition,
    end: 'the campaign, past eight puzzles',
    isOver: () => dal.miniGame.rewardIds.length === 2 && dal.fight.nextStageId > 1,
  })),
])('in the edition $edition the guide leads to $end', { timeout: 0 }, async ({ edition, isOver }) => {
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const player = await arrive(edition);
  let busyAt = 0;
  while (!isOver() && player.time < LONGEST_CHAIN) {
    if (await act(player)) busyAt = player.time;
    else await player.wait(GLANCE);
    if (player.time - busyAt < PATIENCE_SECONDS) continue;
    busyAt = player.time;
    await climbOn(player);
  }
  const givenUp = warnings.mock.calls.filter(([told]) => String(told).includes('nothing to point at'));
  const lastMoves = player.moves.slice(-MOVES_TOLD).map(({ time, what }) => `${time.toFixed(0)} s  ${what}`);
  expect([isOver(), givenUp], lastMoves.join('\n')).toEqual([true, []]);
});
