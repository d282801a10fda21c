import { expect, test } from 'vitest';
import { piecesOf, Trigger } from '#content/ids';
import { world } from '#content/world';
import { goods, resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';
import { EARNED_SELECTION } from '#features/welfare/monthTask/selections';
import { createServer } from '../createServer';
import { mailbox } from '../features/social/mail';
import { choose } from '../features/welfare/monthTask';
import { Content } from '../frame/Content';
import { HOUR, monthOf, timeOn } from '../frame/days';
import type { Player } from '../frame/Player';
import { Store } from '../frame/Store';
import { advance } from '../progress/advance';
import { traveller } from '../progress/Progress';
import { finishMonth } from '../progress/steps/tasks';
import { countDeed } from '../rules/deeds';
import { NOON } from '../testing/startServer';
import { Visitor } from '../testing/Visitor';

function chooseThird(player: Player): void {
  choose(player, EARNED_SELECTION, 3);
  finishMonth(player);
}

test.each([
  {
    left: 'tasks',
    prepare: (player: Player) => countDeed(player, Trigger.GOLDEN_HANDS, 60),
    items: [resource(EHeadResType.COIN, 600_000)],
  },
  { left: 'the reward of choice', prepare: chooseThird, items: [goods(piecesOf(1022), 30)] },
])('whoever logs in while midnight is still at work loses nothing of the month: $left', async ({ prepare, items }) => {
  let time = NOON;
  // The clock has to run, or the first slice of work would end all that midnight has to do.
  const clock = { now: () => time++, after() {} };
  const server = createServer({ clock, store: new Store(), content: new Content(world) });
  const visitor = new Visitor(server);
  await visitor.enterGame();
  const [player] = server.playersHere;
  server.run(() => {
    advance(player, traveller);
    prepare(player);
  });
  const moveTo = (moment: number) => server.calendar.moveAhead(moment - server.calendar.clockTime);
  const catchUp = () => {
    while (server.calendar.isBehind) server.calendar.keepUp();
  };
  const midnight = timeOn(monthOf(NOON, 1));
  moveTo(midnight - HOUR);
  catchUp();
  moveTo(midnight);
  expect(server.calendar.isBehind).toBe(true);
  await new Visitor(server).enter();
  catchUp();
  const letters = server.run(() => mailbox(player).mails.filter(({ title }) => title === '功课余赏'));
  expect(letters.map(letter => letter.items)).toEqual([items]);
});
