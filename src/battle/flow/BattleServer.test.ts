/*
 * Simulates a fight once, then plays its rounds back through a BattleServer and collects the
 * events in one list. It calls tick by hand with no schedule, so the order of answers and events
 * is fully under the test's control.
 */
import { expect, test } from 'vitest';
import { randomFight } from '#content/battle/randomFight';
import { sampleTables } from '#content/battle/tables';
import { EBattleWinType } from '../sim/BattleInterface';
import { BattleLogicEvents } from '../sim/BattleLogicEvents';
import { simulate } from '../simulate';
import { BattleServer } from './BattleServer';

test('a played back wave waits for its answers, starts anew when told and ends with its result', () => {
  const beginInfo = randomFight(1);
  const { round } = simulate(beginInfo, sampleTables());
  const hub = new BattleLogicEvents();
  const events: string[] = [];
  hub.attrUpEvent.attach(() => events.push('open'));
  hub.turnBeginEvent.attach(({ currentTurnNum }) => events.push(`turn ${currentTurnNum}`));
  hub.settleEvent.attach(({ winType }) => events.push(EBattleWinType[winType!]));
  const server = new BattleServer({ beginInfo, round, settleInfo: { result: 1 } }, hub);
  server.clientReady();
  server.tick();
  expect(events).toEqual([]);
  server.clientCreaturesReady();
  // The first tick uses the creatures answer and raises 'open'; the second uses the client answer
  // given before, which has been kept, and raises 'turn 1'. The third finds no answer to the first
  // action.
  server.tick();
  server.tick();
  server.tick();
  expect(events).toEqual(['open', 'turn 1']);

  server.restartBattle();
  // The restart waits for the creatures again, so a tick without that answer adds no event.
  server.tick();
  expect(events).toHaveLength(2);
  // The bound of 1000 ticks makes a playback that gets stuck fail the last expectation instead of
  // looping forever.
  for (let ticks = 0; !server.isEnded && ticks < 1000; ticks++) {
    server.clientCreaturesReady();
    server.clientReady();
    server.actionReady();
    server.turnActionReady();
    server.turnEnd();
    server.tick();
  }
  expect(events.slice(2, 4)).toEqual(['open', 'turn 1']);
  expect(events.at(-1)).toBe('WIN');
});
