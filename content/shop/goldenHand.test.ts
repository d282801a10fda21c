import { expect, test } from 'vitest';
import { world } from '#content/world';
import type { GoldFingerInfoRes } from '#protocol/res';
import { useGoldenHand } from '#server/features/shop/goldenHand';
import type { Player } from '#server/frame/Player';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { shopTexts } from './shopTexts';

test('the golden hand brings more as often as its hint says', async () => {
  const server = startServer(world);
  const players: Player[] = [];
  server.onNewPlayer = player => {
    advance(player, veteran);
    players.push(player);
  };
  const visitor = new Visitor(server);
  await visitor.enter();
  const [player] = players;
  // Once with each hundredth of the luck that there is, always as the first use of a day.
  for (let percent = 0; percent < 100; percent++) {
    server.random = () => percent / 100;
    server.run(() => {
      server.store.delete(`player/${player.id}/goldenHand`);
      useGoldenHand(player, 1);
    });
  }
  const answers = (await visitor.hear()).filter(([name]) => name === 'GoldFingerInfoRes');
  const rates = answers.map(([, message]) => (message as unknown as GoldFingerInfoRes).infos[0].rate);
  const [double, triple] = [2, 3].map(rate => rates.filter(one => one === rate).length);
  expect(rates).toHaveLength(100);
  expect(shopTexts['goldHand.hint']).toContain(`每次有${double}%的机会得双倍，${triple}%得三倍`);
});
