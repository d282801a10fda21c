import { expect, test } from 'vitest';
import { world } from '#content/world';
import { FIRST_SCORE } from '#features/arenas/arena/rules';
import { createServer } from '#server/createServer';
import { Content } from '#server/frame/Content';
import { HOUR, timeOn, WEEK_DAYS, weekOf } from '#server/frame/days';
import { Store } from '#server/frame/Store';
import { Visitor } from '#server/testing/Visitor';
import { peakList, setPoints } from './points';

const content = new Content(world);
const A_DAYS_GAIN = 110;

test.each([3, 6, 9])('every Monday halves the points of all, in a realm opened on June %i', async openingDay => {
  const opening = new Date(2024, 5, openingDay, 12).getTime();
  const server = createServer({ clock: { now: () => opening, after() {} }, store: new Store(), content });
  server.switches.holdsTournament = false;
  await new Visitor(server).enterGame();
  const [player] = server.playersHere;
  const leadersScore = () => server.run(() => peakList.scores(player).find(({ id }) => id !== player.id)!.value);
  for (let week = 0; week < 3; week++) {
    const nextMonday = weekOf(server.now()) + WEEK_DAYS;
    server.calendar.moveAhead(timeOn(nextMonday) - HOUR - server.now());
    const before = leadersScore();
    server.run(() => setPoints(player, before));
    server.calendar.moveAhead(2 * HOUR);
    const ownScore = server.run(() => peakList.placed(player, player.id).value);
    expect(ownScore).toBe(Math.floor((before + FIRST_SCORE) / 2));
    expect(Math.abs(leadersScore() - ownScore)).toBeLessThanOrEqual(A_DAYS_GAIN);
  }
});
