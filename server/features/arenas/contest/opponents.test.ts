import { expect, test } from 'vitest';
import { world } from '#content/world';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { peakList } from '../arena/points';
import { opponentsNear } from './opponents';

test('where too few others are left, the list is filled with the opponents of before', async () => {
  const server = startServer(world);
  await new Visitor(server).enterGame();
  const [player] = server.playersHere;
  const everybody = server.run(() => peakList.scores(player).map(({ id }) => id)).filter(id => id !== player.id);
  const [others, before] = [everybody.slice(0, 2), everybody.slice(2)];
  const opponents = server.run(() => opponentsNear(player, peakList, 5, 2, before));
  expect(opponents).toEqual(expect.arrayContaining(others));
  expect([new Set(opponents).size, opponents.includes(player.id)]).toEqual([5, false]);
});
