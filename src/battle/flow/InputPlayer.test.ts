/*
 * Checks that a battle can be computed again from its log of inputs. playByHand plays a fight with
 * a seed and reports its inputs, and simulateLogged must reach the same rounds from them. The
 * other tests cover a log cut off at a step, an empty log cut off at 0, and inputs that must have
 * no effect.
 */
import { expect, test } from 'vitest';
import { randomFight } from '#content/battle/randomFight';
import { sampleTables } from '#content/battle/tables';
import { EFightInputKind } from '../sim/wireEnums';
import { simulate, simulateLogged } from '../simulate';
import { playByHand } from '../testing/playByHand';

const tables = sampleTables();
/**
 * Comparing text also compares the order of keys, and ignores fields that are undefined.
 */
const json = JSON.stringify;

test('a log gives the very rounds that were played, whenever casts were asked for and however late the answers came', () => {
  const kinds = new Set<number>();
  for (let seed = 0; seed < 400; seed++) {
    const begin = randomFight(seed);
    const { report } = playByHand(begin, tables, seed);
    const again = simulateLogged(begin, tables, { inputs: report.inputs });
    expect(json([again.isWin, again.livelist, again.round]), `seed ${seed}`).toBe(
      json([report.win, report.livelist, report.round]),
    );
    for (const { kind } of report.inputs) kinds.add(kind);
  }
  // Guards the test itself: across the 400 seeds all four kinds of input must occur, or the
  // comparison would prove less than it claims.
  expect(kinds.size).toBe(4);
});

test('a skipped wave keeps the turns that were played, goes on on auto, and leaves a log that replays it', () => {
  for (let seed = 0; seed < 40; seed++) {
    const begin = randomFight(seed);
    const { report, steps } = playByHand(begin, tables, seed, 4);
    const skipped = simulateLogged(begin, tables, { inputs: report.inputs, steps });
    const played = report.round!.round.map(({ actionSequence }) => actionSequence);
    // The skipped wave may run on past the played turns, so only as many rounds as were played are
    // compared.
    const kept = skipped.round.round.slice(0, played.length).map(({ actionSequence }) => actionSequence);
    expect(json(kept)).toBe(json(played));
    expect(skipped.inputs.filter(({ step, kind }) => step > steps && kind === EFightInputKind.AUTO_OFF)).toEqual([]);
    // The log that the skipped run returns is given without steps, so it has to contain the casts
    // made on auto as well.
    expect(json(simulateLogged(begin, tables, { inputs: skipped.inputs }).round)).toBe(json(skipped.round));
  }
});

test('skipped from the start, it is the fight on auto', () => {
  for (let seed = 0; seed < 40; seed++) {
    const begin = randomFight(seed);
    // With steps at 0 the player takes over on its first call, so no input is needed to switch to
    // auto.
    expect(json(simulateLogged(begin, tables, { inputs: [], steps: 0 }).round)).toBe(
      json(simulate(begin, tables).round),
    );
  }
});

test('casts without anger, of nobody and of no kind change nothing', () => {
  const begin = randomFight(1);
  // InputPlayer goes through the list in order, so the entry with step −5 is handed over right
  // after the two of step 1. Kind 99 matches no case and is passed over.
  const forged = [
    { step: 1, kind: EFightInputKind.POWER_SPELL, posindex: 0 },
    { step: 1, kind: EFightInputKind.JOINT_SPELL, posindex: 50 },
    { step: -5, kind: EFightInputKind.POWER_SPELL, posindex: 77 },
    { step: 3, kind: 99, posindex: 1 },
  ];
  expect(simulateLogged(begin, tables, { inputs: forged })).toEqual(simulateLogged(begin, tables, { inputs: [] }));
});
