import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { distance } from '#engine';
import { find, isVisible, text, turn } from '#testing';
import { press } from '#testing/play';
import { until } from '#testing/until';
import { warScene } from '../scene/testing';
import { onTheMap } from '../testing/onTheMap';

/** All that a node says until it is gone. */
async function readOut(name: string): Promise<string[]> {
  const said = new Set<string>();
  await until(() => isVisible(name));
  await until(
    () => !isVisible(name),
    () => said.add(text(name)),
  );
  return [...said];
}

test.each([
  { secondsIn: -12, banner: 'slg.mode.safe', caption: 'slg.safe.countdown' },
  { secondsIn: 288, banner: 'slg.mode.fight', caption: 'slg.battle.countdown' },
])('$banner is counted in from five, and the clock goes on with it', async ({ secondsIn, banner, caption }) => {
  await onTheMap({ secondsIn });
  expect([isVisible('Waiting'), isVisible('Statuses')]).toEqual([secondsIn < 0, secondsIn > 0]);
  const said = await readOut('ModeBanner');
  expect(said[0]).toContain(Locale(banner));
  expect(said.map(line => line.at(-1)).join('')).toBe('54321');
  await turn(2);
  expect([text('Mode'), isVisible('Statuses')]).toEqual([expect.stringContaining(Locale(caption)), true]);
});

test('the minimap leads across the field and the location button back; strip and scores fold away', async () => {
  await onTheMap();
  const { cameraController, tileMap, land } = warScene();
  const offCentre = () =>
    distance(cameraController.field.center, { x: tileMap.node.width / 2, y: tileMap.node.height / 2 });
  await press('SmallMap');
  expect(offCentre()).toBeLessThan(20);
  await press('BtnLocation');
  await turn(0.5);
  const home = land!.middleOf(dal.league.selfBattleLeagueData!.selfMapPoint);
  expect(distance(cameraController.field.center, home)).toBeLessThan(1);

  await press('BtnState', 'BtnFoldScores');
  const { x, width } = find('Scores').worldBox;
  expect([isVisible('Statuses'), x + width <= 0]).toEqual([false, true]);
  await press('BtnState', 'BtnFoldScores');
  expect([isVisible('Statuses'), find('Scores').worldBox.x > 0]).toEqual([true, true]);
});
