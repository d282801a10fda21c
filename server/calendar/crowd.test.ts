import { expect, test } from 'vitest';
import { world } from '#content/world';
import { resource } from '#core/text/rewards';
import { EHeadResType, EShopType } from '#enums';
import { ERefreshType } from '#features/bosses/adventureNews/rules';
import { AdventureNewsService } from '#protocol/adventureNews';
import { ShopService } from '#protocol/shop';
import { createServer } from '../createServer';
import { Content } from '../frame/Content';
import { DAY } from '../frame/days';
import { Store } from '../frame/Store';
import { amountOf, gain } from '../owned/things';
import { advance } from '../progress/advance';
import { traveller } from '../progress/Progress';
import { NOON } from '../testing/startServer';
import { Visitor } from '../testing/Visitor';

const PLAYERS = 30;
const STONES = resource(EHeadResType.LING_SHI, 100_000);

/** A player whose screen still shows yesterday, since many others wait for the new day, too. */
async function inCrowd() {
  let time = NOON;
  // The clock has to run: if it stood still, the first slice of work would not end before everybody has got the new
  // day.
  const clock = { now: () => time++, after() {} };
  const server = createServer({ clock, store: new Store(), content: new Content(world) });
  const visitors = Array.from({ length: PLAYERS }, (_, index) => new Visitor(server, `${index}`));
  for (const visitor of visitors) await visitor.enterGame();
  const [visitor, player] = [visitors.at(-1)!, server.playersHere.at(-1)!];
  server.run(() => {
    advance(player, traveller);
    gain(player, [STONES]);
  });
  server.calendar.moveAhead(DAY);
  while (server.calendar.realms.dueTime <= server.calendar.clockTime) server.calendar.keepUp();
  await visitor.hear();
  const stones = () => server.run(() => amountOf(player, STONES));
  return { visitor, stones };
}

test('who refreshes or buys up what went with the day pays nothing, and sees what the new one brings', async () => {
  const { visitor, stones } = await inCrowd();
  const before = stones();
  visitor.service(AdventureNewsService).FlushAdventureNewsRequest({ type: ERefreshType.STONES });
  visitor.service(ShopService).OneKeyBuyGoodsRequest({ shopId: EShopType.LING_SHI });
  const answers = Object.keys(Object.fromEntries(await visitor.hear()));
  expect(answers).toEqual(expect.arrayContaining(['FlushAdventureNewsResponse', 'FlushShopResponse']));
  expect(stones()).toBe(before);
});
