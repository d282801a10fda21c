import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { EHeadResType, EWindowType } from '#enums';
import { DAY } from '#server/frame/days';
import { gainFrame } from '#server/owned/gainFrame';
import { amounts } from '#server/owned/resources';
import { open, passTime, play, traveller } from '../play';
import { turn } from '../turn';
import { disagreements } from './agreement';
import { BadConnection } from './BadConnection';
import { staleDots } from './dots';
import { obstacles } from './obstacles';
import { Soak } from './Soak';

const TAPS = 300;
/** A head frame that lasts for a week. */
const LIMITED_FRAME = 12;

test.each([
  { seed: 1, hasBadConnection: false },
  { seed: 2, hasBadConnection: true },
])('random taps with seed $seed log no error, lead back home and leave both sides agreed', async plan => {
  const { findings, reached, mishaps } = await new Soak({ ...plan, taps: TAPS }).run();
  expect(findings).toEqual([]);
  expect(reached.size).toBeGreaterThan(10);
  expect(mishaps > 0).toBe(plan.hasBadConnection);
});

test('whoever only waits hears of all that the clock changes', async () => {
  const { player } = await play({ prepare: one => gainFrame(one, LIMITED_FRAME) });
  const wrong: string[] = [];
  // At midnight the server sends everything again, so that only changes between two midnights can be missed.
  for (let day = 0; day < 8; day++) {
    for (const hours of [10, 3, 11]) {
      await passTime({ hours });
      wrong.push(...staleDots(), ...(await disagreements(player)));
    }
  }
  expect(wrong).toEqual([]);
});

test('whoever comes back after a week without a line hears of all that has begun', async () => {
  const { player, server } = await play({ as: traveller });
  server.cutConnections();
  await turn(1);
  server.calendar.moveAhead(7 * DAY);
  await turn(5);
  expect(await disagreements(player)).toEqual([]);
});

test('what is left standing is seen, and what only one side knows', async () => {
  const { player, server } = await play();
  server.run(() => (amounts(player)[EHeadResType.COIN] += 1));
  dal.user.modifyNameNum += 1;
  const wrong = (await disagreements(player)).join('\n');
  expect(wrong).toContain(`resource ${EHeadResType.COIN} is`);
  expect(wrong).toContain('user.modifyNameNum is');

  expect(staleDots()).toEqual([]);
  dal.privilege.gmVip.gmVipInfo!.level = 1;
  expect(staleDots()).toEqual(['the dot of gmVip was still there']);
  await open(EWindowType.BAG);
  UIRoot.instance.showNotTouchLayer(true);
  expect(obstacles()).toEqual(expect.arrayContaining(['open BAG', 'touch block', 'tabs out of reach']));
});

test('what goes out again before it is answered is seen', async () => {
  const { player, server, game } = await play();
  const repeated: string[] = [];
  const ignore = () => {};
  const connection = new BadConnection(
    player,
    () => 1,
    ignore,
    request => repeated.push(request),
  );
  game.platform.accept = socket => connection.accept(socket);
  server.cutConnections();
  await turn(2);
  server.switches.delay = 1000;
  const choose = () => dal.user.looks.modifyHeadPicFrame(1);
  choose();
  await turn(1.2);
  expect(repeated).toEqual([]);
  for (let time = 0; time < 2; time++) choose();
  await turn(0.1);
  expect(repeated).toEqual(['ModifyHeadPicFrame']);
});
