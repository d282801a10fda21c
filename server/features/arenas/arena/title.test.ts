import { setImmediate } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { Title } from '#content/social/rank/titles';
import { world } from '#content/world';
import { EFormationType } from '#enums';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { DAY, HOUR } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { ownTitles } from '#server/owned/titles';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { haveLeft } from '#server/progress/steps/guild';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { crownLeader, peakList, setPoints } from './points';

/** Somebody who leads by so many points on a Monday's noon, and is away for some hours. */
async function comeBack(lead: number, hours: number, prepare: (player: Player) => void = () => {}) {
  const server = startServer(world);
  server.random = () => 0.3;
  server.calendar.moveAhead(2 * DAY);
  server.onNewPlayer = player => advance(player, veteran);
  await new Visitor(server).enterGame();
  const [player] = server.playersHere;
  const rise = (by: number) => server.run(() => setPoints(player, peakList.scores(player)[0].value + by));
  const standing = () =>
    server.run(() => ({
      isFirst: peakList.placeOf(player) === 1,
      wearsTitle: ownTitles(player).some(({ designationId }) => designationId === Title.PEAK),
    }));
  rise(lead);
  server.run(() => prepare(player));
  server.cutConnections();
  while (player.isHere) await setImmediate();
  server.calendar.moveAhead(hours * HOUR);
  await new Visitor(server).enterGame();
  return { server, rise, standing };
}

test('an attack that is settled a day later crowns nobody who has been overtaken since', async () => {
  // Nobody asks for the player meanwhile.
  const { standing } = await comeBack(60, 23, haveLeft);
  expect(standing()).toEqual({ isFirst: false, wearsTitle: false });
});

test('who was beaten while away comes back without the title', async () => {
  const { standing } = await comeBack(5, 10, player => {
    crownLeader(player);
    const [roleId] = savedLineUp(player, EFormationType.MAIN).roleIds;
    saveLineUp(player, { type: EFormationType.pvp, roleIds: [roleId], jointSpellIds: [] });
  });
  expect(standing()).toEqual({ isFirst: false, wearsTitle: false });
});

test('who leads again after some days away wears the title', async () => {
  const { server, rise, standing } = await comeBack(280, 70);
  for (let day = 0; day < 2; day++) {
    rise(200);
    server.calendar.moveAhead(DAY);
    expect(standing()).toEqual({ isFirst: true, wearsTitle: true });
  }
});
