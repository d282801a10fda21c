import { expect, test, vi } from 'vitest';
import { EWindowType } from '#enums';
import { isVisible, text } from '#testing';
import { open, play, press } from '#testing/play';
import { seasonPage } from './hall/seasonPage';

test.each([
  [3, 10, [1, 2, 3]],
  [6, 10, [4, 5, 6]],
  [10, 10, [10]],
  [1, 2, [1, 2]],
])('season %i of %i stands on the page %j', (season, last, page) => {
  expect(seasonPage(season, last, 3)).toEqual(page);
});

test('a zone is picked, and the history is leafed through to both ends', async () => {
  await play();
  // Four zones and four seasons; the fourth zone and the first season are shown first.
  vi.spyOn(Math, 'random').mockReturnValue(0.025);
  await open(EWindowType.ETERNAL_PINNACLE_MAIN);
  expect(text('BtnDrop')).toBe('第4赛区');
  await press('BtnDrop', 'Choices 1');
  expect([text('BtnDrop'), isVisible('Choices')]).toEqual(['第2赛区', false]);

  const page = () => [text('Seasons').match(/\d+/g), isVisible('BtnPrev'), isVisible('BtnNext')];
  await press('TabItemhall', 'TabItemhistory', 'BtnNext');
  expect(page()).toEqual([['4'], true, false]);
  await press('BtnPrev');
  expect(page()).toEqual([['1', '2', '3'], false, true]);
});
