import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { simulate } from '#battle/simulate';
import { playByHand } from '#battle/testing/playByHand';
import { roleIdeas } from '#content/battle';
import { randomFight } from '#content/battle/randomFight';
import { sampleTables } from '#content/battle/tables';
import { world } from '#content/world';
import { EFightType } from '#enums';
import { type FightBeginMsg, type FightRoundsInfo, FightService } from '#protocol/fight';
import { makeFighter } from '#server/features/roles/fighter';
import { fightMode, sideOf } from '#server/fights';
import { startServer } from '#server/testing/startServer';
import { Visitor } from '#server/testing/Visitor';
import { median } from './lib/median';

const Fights = 10_000;
const WarmUp = 500;
const Reports = 300;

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

/** Milliseconds from a report of six against six, played by hand, until its result is read; the store is in memory. */
async function timeChecks(): Promise<number[]> {
  const server = startServer(world);
  const visitor = new Visitor(server);
  await visitor.enter();
  const [player] = server.playersHere;
  const mode = fightMode(EFightType.FRIEND, () => ({}));
  const side = (first: number) => {
    const ids = Array.from({ length: 6 }, (_, slot) => roleIdeas[(first + 7 * slot) % roleIdeas.length].id);
    const fighters = ids.map(id => makeFighter(server.content, { id, level: 100, quality: 8 }));
    return { ...sideOf(fighters), jointSpellId: 900011 };
  };

  const times: number[] = [];
  for (let seed = 0; seed < Reports; seed++) {
    server.run(() => mode.begin(player, null, [{ own: side(seed), enemy: side(3 * seed + 1) }]));
    const [[, begin]] = await visitor.hear();
    const { report } = playByHand(begin as unknown as FightBeginMsg, server.content.battleTables, seed);
    const start = performance.now();
    visitor.service(FightService).FightEndRequest({ ...report, round: null });
    const [[answer]] = await visitor.hear();
    times.push(performance.now() - start);
    if (answer !== 'FightResultMsg') throw new Error(`Report ${seed} was answered with ${answer}`);
  }
  return times;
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
  print('battle.check_ms', median(await timeChecks()));
}
