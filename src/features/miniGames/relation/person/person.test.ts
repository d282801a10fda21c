/*
 * Plays the relation puzzle through its real screens with simulated touches. The tests cover
 * winning and both ways of losing, a lost connection in the middle of a drag, the hint, a stage
 * without a level and the preloading of the window. Time is advanced by hand, so several waits are
 * chosen to fall just before or after a limit of the game.
 */
import { expect, test, vi } from 'vitest';
import { dal } from '#core/dal';
import { isDisconnected } from '#core/following';
import { Locale } from '#core/text/Locale';
import { engine } from '#engine';
import { EWindowType } from '#enums';
import { find, isVisible, text, turn } from '#testing';
import { logInAgain, play, press } from '#testing/play';
import { toasts } from '#testing/popups';
import { until } from '#testing/until';
import { middleOf } from '#ui/guide/leading/sight';
import { WindowKit } from '#ui/kit/WindowKit';
import { enterStage, untilResult } from '../../testing';
import { drag, seat } from '../testing';
import { HINT_SECONDS } from './PersonRelationGameWindow';

/** 2008 knows 1035, 2112 and 1032, who belong on the slots 2, 3 and 4. There are five steps and 90 seconds. */
const STAGE = 12;

async function enter(stage = STAGE): Promise<void> {
  await play({ edition: 'person' });
  await enterStage(stage);
}

/**
 * Line breaks are taken out, so that a phrase is found even where the board wraps it.
 */
const boardText = () => text('Board').replaceAll('\n', '');

test('won by dragging, with the very last step; a drop near nothing is free', async () => {
  await enter();
  // Lets go 200 away from the slot, which is near none, so all five steps remain.
  await drag('Tray Head1035', 'Board Seat1', { x: 0, y: 200 });
  expect(text('Steps')).toContain('5');
  await seat(1035, 3);
  // After a wrong drop the head already shown on slot 1 reacts, while slot 2, still hidden, does
  // not.
  expect([text('Caption'), isVisible('Seat1 Mood'), isVisible('Seat2 Mood')]).toEqual(['馆内请安静', true, false]);
  // A slot whose head is already shown costs a step as well: 5 falls to 4, 3 and, with the right
  // drop, 2.
  await seat(1035, 1);
  await seat(1035, 2);
  expect([text('Steps'), isVisible('Tray Head1035'), isVisible('Seat2 Face')]).toEqual(['剩余步数：2', false, true]);
  await seat(2112, 3);
  // Uses the fifth and last step, and wins because solved is checked before the steps.
  await seat(1032, 4);
  await untilResult();
  expect(isVisible('WinPanel')).toBe(true);
  // A fresh login shows that the won stage is known beyond the running session.
  await logInAgain();
  expect(dal.miniGame.stageIds).toContain(STAGE);
});

test('lost by steps, and after a retry by time; a restart gives everything back', async () => {
  await enter();
  await seat(1035, 2);
  await press('BtnRestart');
  expect([text('Steps'), isVisible('Tray Head1035'), isVisible('Seat2 Face')]).toEqual(['剩余步数：5', true, false]);
  // Slot 3 is wrong for 1035, so the head returns to the tray each time and can be dropped again
  // until no step is left.
  for (let step = 0; step < 5; step++) await seat(1035, 3);
  await untilResult();
  expect(isVisible('FailPanel')).toBe(true);

  await press('BtnRetry');
  // With 90 seconds to play, 85 must not end the game, and six more must.
  await turn(85);
  expect(isVisible('FailPanel')).toBe(false);
  await turn(6);
  expect([isVisible('FailPanel'), dal.miniGame.stageIds.includes(STAGE)]).toEqual([true, false]);
});

test('a head that is held when the connection breaks goes back, and costs nothing', async () => {
  const { server } = await play({ edition: 'person' });
  await enterStage(STAGE);
  const [from, to] = ['Tray Head1035', 'Board Seat3'].map(name => middleOf(find(name)));
  // The touch is moved over a slot but never ended, so the head is still in hand when the
  // connection is cut.
  engine.input.touchStart(1, from.x, from.y);
  engine.input.touchMove(1, to.x, to.y);
  server.cutConnections();
  await until(isDisconnected);
  await until(() => !isDisconnected());
  // Full opacity shows that the head is back in the tray and no longer being dragged.
  expect([text('Steps'), find('Tray Head1035').opacity]).toEqual(['剩余步数：5', 255]);
  // A normal drag afterwards proves that the interrupted touch has left nothing blocked.
  await seat(1035, 2);
  expect(isVisible('Seat2 Face')).toBe(true);
});

test('the hint blinks for an idle player, and a line between strangers is read once one is found', async () => {
  await enter(4);
  expect(boardText()).not.toContain('借书未还');
  await seat(1037, 3);
  expect(boardText()).toContain('借书未还');
  // Six idle seconds are too few for a hint that needs eight.
  await turn(HINT_SECONDS - 2);
  expect(isVisible('Seat2 Face')).toBe(false);
  // Waits for the blink to be clearly visible instead of for a fixed time, as the face fades in
  // and out.
  await until(() => isVisible('Seat2 Face') && find('Seat2 Face').opacity > 150);
  await turn(1.2);
  expect(find('Seat2 Face').opacity).toBe(0);
});

test('a stage without a level says so, and the visit ends', async () => {
  await enter(99);
  expect([toasts(), dal.miniGameDogHead.MiniGameDogGameInfo]).toEqual([Locale('common.loadFail'), undefined]);
  expect(isVisible('PersonRelationGameWindow')).toBe(false);
});

test('its window is loaded with the main screen', async () => {
  // The spy has to be in place before play starts, since the preloading happens during it.
  const preload = vi.spyOn(WindowKit.prototype, 'preload');
  await play({ edition: 'person' });
  expect(preload.mock.calls).toEqual([[EWindowType.PERSON_RELATION_GAME]]);
  // Checks that the promise was fulfilled, as a call alone would not show that the window could be
  // loaded.
  expect(preload.mock.settledResults).toEqual([{ type: 'fulfilled', value: undefined }]);
});
