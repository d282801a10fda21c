import { expect, test } from 'vitest';
import { stageId } from '#content/ids';
import { bestowTitle, withdrawTitle } from '#server/features/main/looks';
import { powerOfPlayer } from '#server/owned/power';
import { play } from '#testing/play';
import { Title } from './titles';

/** Ids of the titles for the end of chapters 6 and 10, which everybody gets there. */
const Road = { SIX: 3, TEN: 11 } as const;

/** The power that each title adds to a player of a stage. Only one title counts at a time. */
async function worthsAt(stage: number) {
  const { player, server } = await play({ as: { stage, hasEndedGuide: true } });
  return (id: number) =>
    server.run(() => {
      const before = powerOfPlayer(player);
      bestowTitle(player, id);
      const gained = powerOfPlayer(player) - before;
      withdrawTitle(player, id);
      return gained;
    });
}

test('whoever leads the realm gets a better title than everybody has from the road', async () => {
  const worth = await worthsAt(stageId(9, 2));
  const { PEAK, HONOR, GUARD, CHAMPION, FINALIST } = Title;
  const worse = [PEAK, HONOR, GUARD].filter(id => worth(id) <= worth(Road.SIX));
  expect(worse).toEqual([]);
  expect(worth(CHAMPION)).toBeGreaterThan(worth(FINALIST));
});

test('the highest seats still bring something to whoever has ended the road', async () => {
  const worth = await worthsAt(stageId(10, 5));
  expect([Title.EARTH, Title.HEAVEN].filter(id => worth(id) <= worth(Road.TEN))).toEqual([]);
});
