import { expect, test, vi } from 'vitest';
import { chances } from '#art/chance';
import { dal } from '#core/dal';
import { beginner } from '#server/progress/Progress';
import { find, isVisible, turn } from '#testing';
import { play } from '#testing/play';
import { finger, inSight } from '#testing/player/eyes';
import { Sitting } from '#testing/player/Sitting';
import { arrange } from '#testing/player/team';
import { LAYERS } from '../rules';

const LONGEST = 25 * 60;
const PLACES = Array.from({ length: LAYERS }, (_, index) => index + 1);
const WAYS_ON = ['CloseTip', 'EndlessTowerUpgradeWindow BtnClose', 'Candidate0 Head'];

/** Obeys the finger; left alone, takes the lowest layer that is not won. */
async function act(player: Sitting): Promise<unknown> {
  await player.wait(1.5);
  if (finger()?.isStrong) return player.followFinger();
  if (await player.dismiss()) return true;
  if (await player.tapAny(...WAYS_ON)) return player.tapAny('BtnOperation');
  if (isVisible('BattleWindow') || isVisible('EndlessTowerRewardWindow')) return true;
  if (inSight('FormationWindow BtnBattle')) {
    await arrange(player);
    return player.tapAny('FormationWindow BtnBattle');
  }
  if (dal.guide.isLeading) return player.followFinger();
  if (!inSight('Layer1')) return player.tapAny('BtnClose', 'Tab_ENDLESS_TOWER');
  const place = PLACES.find(one => !isVisible(`Layer${one} Won`));
  return player.tap(find(`Layer${place}`), `layer ${place}`);
}

test('in the tower edition a new player is led through three grades and onto the road', { timeout: 0 }, async () => {
  const givenUp: string[] = [];
  vi.spyOn(console, 'warn').mockImplementation(text => {
    if (String(text).includes('found nothing to point at')) givenUp.push(text);
  });
  const { server } = await play({ as: beginner, edition: 'tower', keepsPopups: true });
  server.random = chances(1);
  const player = new Sitting(turn, () => {});
  while (!dal.guide.isCompleteGuide() && player.time < LONGEST) await act(player);
  const moves = player.moves.map(({ time, what }) => `${time.toFixed(0)} ${what}`).join(' | ');
  expect(dal.guide.isCompleteGuide(), moves.slice(-400)).toBe(true);
  expect([givenUp, dal.endlessTower.endlessTowerInfo.level, dal.fight.stageId]).toEqual([[], 4, 1]);
});
