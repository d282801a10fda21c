/*
 * Plays the formation puzzle through its real screens, from the first drop to the result. The
 * tests cover a loss and a win after a retry, the rules for taking slots and leaving early, and a
 * head whose icon is not a person. They share one stage and advance the game's time by hand, so
 * the waits depend on the window's timings.
 */
import { expect, test } from 'vitest';
import { formationLevels } from '#content/miniGames/formations';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { find, isVisible, text, turn } from '#testing';
import { play, press } from '#testing/play';
import { enterStage, shipLevel } from '../../testing';
import { seat } from '../testing';

/** 1035, 2112 and 1032 belong on the slots 2, 3 and 4. */
const STAGE = 12;
/**
 * Seconds of game time after which watchBattle gives up, so a battle that never ends fails the
 * next expectation instead of hanging.
 */
const LONGEST_BATTLE = 400;

async function enter(): Promise<void> {
  await play({ edition: 'personBattle' });
  await enterStage(STAGE);
}

async function watchBattle(): Promise<void> {
  // Advances in steps of two seconds, so at most 200 turns are made.
  for (let seconds = 0; seconds < LONGEST_BATTLE && !isVisible('MiniGameResultWindow'); seconds += 2) await turn(2);
  await turn(1);
}

test('with no right answer the battle is lost; solved in a retry it is won, and the main screen comes back', async () => {
  await enter();
  // All three heads sit on a wrong slot, so no spell is granted.
  await seat(1035, 3);
  await seat(2112, 4);
  await seat(1032, 2);
  await watchBattle();
  expect(isVisible('FailPanel')).toBe(true);

  await press('BtnRetry');
  await seat(1035, 2);
  await seat(2112, 3);
  await seat(1032, 4);
  await watchBattle();
  expect([isVisible('WinPanel'), dal.miniGame.stageIds.includes(STAGE)]).toEqual([true, true]);
  await press('BtnExit');
  expect([isVisible('MenuFrame'), isVisible('BattleWindow'), dal.battle.battleCreateInfo]).toEqual([
    true,
    false,
    undefined,
  ]);
}, 120_000);

test('a free slot takes anybody, a taken one nobody; who leaves after the verdict fights no battle', async () => {
  await enter();
  await seat(1035, 3);
  // Slot 3 is already held by 1035 and slot 1 by a head shown from the start, so 2112 stays in the
  // tray both times.
  await seat(2112, 3);
  await seat(2112, 1);
  expect([isVisible('Tray Head2112'), isVisible('Seat3 Face'), isVisible('Seat2 Face')]).toEqual([true, true, false]);
  await seat(2112, 2);
  await seat(1032, 4);
  await turn(0.6);
  // Slot 1 was never asked, so it carries no mark even though its head is in place.
  expect(['Seat2 Wrong', 'Seat3 Wrong', 'Seat4 Right', 'Seat1 Right'].map(isVisible)).toEqual([
    true,
    true,
    true,
    false,
  ]);
  // Brings the time past 1.5 s, when the single spell is granted, but not to 4.1 s, when the
  // battle would open.
  await turn(1.5);
  expect([text('Verdict'), find('Spells').children.length]).toEqual(['坐对了1位，全队多学1招！', 1]);
  await press('MiniGameFormationWindow BtnClose');
  // Runs past the moment at which the battle was due, to show that it stays away.
  await turn(3);
  expect([isVisible('FailPanel'), dal.battle.battleCreateInfo]).toEqual([true, undefined]);
});

test('an icon that is no person is told in words, and has no name', async () => {
  await play({ edition: 'personBattle' });
  const level = formationLevels[STAGE - 1];
  // Builds changed copies, because the level list is shared by the other tests.
  const pointData = level.pointData.map(point => (point.icon === 1035 ? { ...point, icon: 20001 } : point));
  // Must come before the stage is entered, since the window loads its level on opening.
  shipLevel(`Formation/Data/stage${STAGE}`, { ...level, pointData });
  await enterStage(STAGE);
  await seat(20001, 2);
  expect([text('Seat2'), isVisible('Seat2 Face')]).toEqual([Locale('person.20001.tips'), false]);
});
