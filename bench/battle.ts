import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { simulate } from '#battle/simulate';
import { randomFight } from '#content/battle/randomFight';
import { sampleTables } from '#content/battle/tables';
import type { FightRoundsInfo } from '#protocol/fight';

const Fights = 10_000;
const WarmUp = 500;

/** Each cast is an action, and stands as one in the record. */
function countActions({ openSkill, round }: FightRoundsInfo): number {
  let actions = openSkill.length;
  for (const { startAction, actionSequence, endAction } of round) {
    actions += startAction.length + endAction.length;
    for (const { action } of actionSequence) actions += action.length;
  }
  return actions;
}

function heapInUse(): number {
  setFlagsFromString('--expose-gc');
  runInNewContext('gc')();
  return process.memoryUsage().heapUsed / 2 ** 20;
}

/** Random fights of six sample roles against six, each with a joint spell, computed without a screen. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const tables = sampleTables();
  for (let seed = 0; seed < WarmUp; seed++) simulate(randomFight(seed), tables);

  const heapBefore = heapInUse();
  let [milliseconds, actions, turns] = [0, 0, 0];
  for (let seed = 0; seed < Fights; seed++) {
    const begin = randomFight(seed);
    const start = performance.now();
    const fight = simulate(begin, tables);
    milliseconds += performance.now() - start;
    actions += countActions(fight.round);
    turns += fight.turnNum;
  }
  print('battle.actions_per_second', (actions / milliseconds) * 1000);
  print('battle.fights_per_second', (Fights / milliseconds) * 1000);
  print('battle.turns_per_fight', turns / Fights);
  print('battle.heap_growth_mb', heapInUse() - heapBefore);
}
