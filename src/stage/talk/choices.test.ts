import { expect, test } from 'vitest';
import { newcomer } from '#server/progress/Progress';
import { isVisible, tap, turn } from '#testing';
import { play, press } from '#testing/play';
import { until } from '#testing/until';

test('a question takes no tap for half a second, since it comes up under a finger that taps the story on', async () => {
  await play({ as: newcomer });
  await press('BtnBattle');
  const goOn = () => isVisible('StageMapChat BtnNext') && tap('StageMapChat BtnNext');
  await until(() => isVisible('BtnChoice0'), goOn);
  tap('BtnChoice0');
  await turn(0.4);
  expect(isVisible('BtnChoice0')).toBe(true);
  await turn(0.2);
  tap('BtnChoice0');
  await turn(0.1);
  expect(isVisible('BtnChoice0')).toBe(false);
});
