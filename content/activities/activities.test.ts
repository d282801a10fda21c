import { expect, test } from 'vitest';
import { groupBy } from '#config/groupBy';
import { EActivityType } from '#enums';
import { piecesOf, Trigger } from '../ids';
import { role } from '../roles/roles';
import { activities } from '.';
import { activity, hostsOf } from './activities';
import { recruit, recruitPool } from './draws';
import { fateTravelReward, fateTravelTask } from './fateTravel';
import { actHuaDengStreetGrid, actHuaDengStreetTurnAward } from './lanternBoard';

test('the chances of a pool are all that there is, and every way to draw has one', () => {
  const pools = groupBy(recruitPool, ({ poolType = 0 }) => poolType);
  const sums = [...pools.values()].map(rows => rows.reduce((sum, { itemRate = 0 }) => sum + itemRate, 0));
  expect(sums).toEqual(Array(pools.size).fill(10_000));
  expect(recruit.filter(({ poolType = 0 }) => !pools.has(poolType))).toEqual([]);
});

test('each round of the lantern street fills the strip and ends with one choice', () => {
  const rounds = [...groupBy(actHuaDengStreetTurnAward, ({ round }) => round).values()];
  expect(new Set(rounds.map(rows => rows.length)).size).toBe(1);
  for (const rows of rounds)
    expect(rows.map(({ finalAward = [] }) => finalAward.length > 0).lastIndexOf(true)).toBe(rows.length - 1);
  expect(new Set(actHuaDengStreetGrid.map(({ gridIdx }) => gridIdx)).size).toBe(20);
});

test('every step of the journey of fate has tasks and two lines of rewards', () => {
  const tasks = groupBy(fateTravelTask, ({ groupID = 0 }) => groupID);
  const rewards = groupBy(fateTravelReward, ({ taskGroupID = 0 }) => taskGroupID);
  expect([...tasks.keys()]).toEqual([...rewards.keys()]);
  expect([...tasks.keys()]).toEqual([...tasks.keys()].map((_, i) => i));
  expect([...rewards.values()].filter(lines => lines.length !== 2)).toEqual([]);
});

test('the journey of fate leads to the forge, which shows no dot, while its first companion is on the way', () => {
  const first = groupBy(fateTravelReward, ({ rewardGroupID = 0 }) => rewardGroupID).get(1)!;
  const steps = new Set(first.map(({ taskGroupID }) => taskGroupID));
  const tasks = fateTravelTask.filter(({ groupID }) => steps.has(groupID));
  expect(tasks.filter(({ triggerType }) => triggerType === Trigger.HARDENINGS)).toHaveLength(1);
});

test('whenever an activity comes round, it has a host from another school', () => {
  const camps = new Map(role.map(({ id, camp }) => [id, camp]));
  for (const turns of groupBy(activity, ({ type }) => type).values())
    expect(new Set(turns.map(({ showRole }) => camps.get(showRole!))).size).toBe(turns.length);
});

test('whoever is wished for, in whichever run, brings pieces of their own', () => {
  const { actExclusiveGift = [], guiGuFreelyGift = [] } = activities;
  const packs = new Map(guiGuFreelyGift.map(({ giftId, giftReward }) => [giftId, giftReward]));
  const strange = actExclusiveGift.filter(
    ({ roles, giftIds = [] }) => !giftIds.every(id => packs.get(id)?.some(thing => thing.id === piecesOf(roles![0]))),
  );
  expect(new Set(actExclusiveGift.map(({ actId }) => actId)).size).toBe(hostsOf(EActivityType.WISH_LIST).length);
  expect(strange).toEqual([]);
});
