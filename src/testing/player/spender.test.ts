import { expect, test } from 'vitest';
import { stageId } from '#content/ids';
import { Locale } from '#core/text/Locale';
import { turn } from '../turn';
import { arrive, LONG } from './arrive';
import { ScriptedPlayer } from './ScriptedPlayer';

/** The first defeat, and one of bad luck. */
const MOST_TRIES_AT_WALL = 2;

test('one who spends all after each fight loses in the third chapter, and the mountain helps', LONG, async () => {
  const givenUp = await arrive();
  const moves: string[] = [];
  const player = new ScriptedPlayer(turn, { isThorough: true, onMove: ({ what }) => moves.push(what) });
  await player.playThrough(stageId(3, 10));

  const defeats = player.roadFights.filter(({ isWin }) => !isWin).map(({ stage }) => stage);
  expect(defeats.at(0)).toBe(stageId(3, 10));
  expect(defeats.length, 'the advice helps').toBeLessThanOrEqual(MOST_TRIES_AT_WALL);
  expect(moves).toContainEqual(expect.stringContaining(Locale('guide.climbInstead')));
  expect(moves, 'a role has risen').toContain('RoleUpQualitySuccessWindow');
  expect(givenUp).toEqual([]);
});
