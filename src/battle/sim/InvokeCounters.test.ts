/*
 * Plays the counters through several turns as a limited skill would: look up, decide, count the
 * use, then close the turn with `cleanRoundInfo`. A second test checks that different kinds of use
 * do not share a count.
 */
import { expect, test } from 'vitest';
import { InvokeCounters } from './InvokeCounters';

const counted = (isRound: boolean, specialRound: number) => ({ isRound, specialRound, spellId: 7 });

/**
 * A skill that may fire once a battle, or once a turn, tries twice in each of the turns 1 to 7. Returns those in which
 * it fires.
 */
function turnsFired(isRound: boolean, specialRound: number): number[] {
  const counters = new InvokeCounters();
  const fired: number[] = [];
  for (let turn = 1; turn <= 7; turn++) {
    for (let i = 0; i < 2; i++) {
      const info = counted(isRound, specialRound);
      const { count, roundCD } = counters.getInvokeSpellCountInfo(3, info);
      // The same condition as `checkInvokeCount` in `LimitedUse`, with a limit of one use.
      if (count >= 1 || (specialRound > 0 && roundCD > 0)) continue;
      counters.updateInvokeSpellCountInfo(3, info);
      fired.push(turn);
    }
    counters.cleanRoundInfo();
  }
  return fired;
}

// In the last case the use in turn 1 sets a rest of 2 when that turn closes. It drops to 1 after
// turn 2 and to 0 after turn 3, so turn 4 fires again.
test.each([
  ['once a battle', false, 0, [1]],
  ['once a turn', true, 0, [1, 2, 3, 4, 5, 6, 7]],
  ['once a turn, then two turns of rest', true, 2, [1, 4, 7]],
])('%s', (_, isRound, specialRound, expected) => {
  expect(turnsFired(isRound, specialRound)).toEqual(expected);
});

test('skills, effects, buffs and targets are counted apart', () => {
  const counters = new InvokeCounters();
  const base = counted(false, 0);
  // The skill and the buff both get the key `3_7`; only their separate maps keep them apart.
  const kinds = [base, { ...base, effectType: 101 }, { ...base, spellId: 0, buffId: 7 }, { ...base, targetGrid: 9 }];
  counters.updateInvokeSpellCountInfo(3, base);
  expect(kinds.map(info => counters.getInvokeSpellCountInfo(3, info).count)).toEqual([1, 0, 0, 0]);
  expect(counters.getInvokeSpellCountInfo(4, base).count).toBe(0);
  counters.cleanInfo();
  expect(counters.getInvokeSpellCountInfo(3, base).count).toBe(0);
});
