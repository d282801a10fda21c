import { expect, test } from 'vitest';
import { world } from '#content/world';
import { EFightType } from '#enums';
import { fightOut, type Side, wounded } from '#server/fights';
import { DAY } from '#server/frame/days';
import { advance } from '#server/progress/advance';
import { veteran } from '#server/progress/Progress';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { mailbox } from '../social/mail';
import { startAutoFight } from './autoFight';
import { clearedStage } from './progress';
import { settleStage, stageSides } from './stageFight';

test('each day with a defeat and no new stage halves the health of the next enemies, and a letter explains that once', async () => {
  const server = startServer(world);
  await new Visitor(server).enterGame();
  const [player] = server.playersHere;
  server.run(() => advance(player, veteran));
  const waves = (stage: number) => stageSides(player, server.content.stageDataTpl.getStageDataTpl(stage)!);
  /** The enemies' shares of health, each once; none if they begin unhurt. */
  const healthAt = (stage: number) =>
    server.run(() => [...new Set(waves(stage).flatMap(({ enemy }) => enemy.slots.flatMap(one => one?.health ?? [])))]);
  const dying = (side: Side) => wounded(side, () => ({ health: 1, anger: 0 }));
  const fight = (isWon: boolean) =>
    server.run(() => {
      const next = clearedStage(player) + 1;
      const unfair = waves(next).map(({ own, enemy }) =>
        isWon ? { own, enemy: dying(enemy) } : { own: dying(own), enemy },
      );
      const outcome = fightOut(server, EFightType.PVE, unfair, { stageId: next });
      expect(outcome.isWin).toBe(isWon);
      settleStage(player, next, outcome);
    });
  const letters = () => mailbox(player).mails.filter(({ title }) => title === '对面也没睡').length;
  const nextMorning = () => server.calendar.moveAhead(DAY);

  const first = clearedStage(player) + 1;
  fight(false);
  nextMorning();
  expect(healthAt(first), 'after a day with new stages').toEqual([]);
  fight(false);
  expect(healthAt(first), 'on the same day').toEqual([]);
  nextMorning();
  expect([healthAt(first), letters()]).toEqual([[5000], 1]);
  fight(false);
  expect(healthAt(first), 'on the same day').toEqual([5000]);
  nextMorning();
  expect(healthAt(first)).toEqual([2500]);

  fight(true);
  fight(false);
  expect([healthAt(first), healthAt(first + 1)], 'after the win').toEqual([[], []]);
  nextMorning();
  expect(healthAt(first + 1), 'after a day with a new stage').toEqual([]);
  server.run(() => startAutoFight(player));
  nextMorning();
  expect([healthAt(first + 1), letters()], 'after a defeat in automatic fighting').toEqual([[5000], 1]);
});
