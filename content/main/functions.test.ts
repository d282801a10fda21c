import { expect, test } from 'vitest';
import { EFunctionOpenId, EFunctionOpenType } from '#enums';
import { lastStage } from '../stage/pace';
import { series } from '../write';
import { functionOpen } from './functions';

const MOST_AT_ONCE = 2;

/** The functions that a stage opens and announces. Hidden ones are a tab or a part of an announced one. */
const announcedAt = (stage: number) =>
  functionOpen
    .filter(({ hide }) => !hide)
    .filter(({ condition1 = [], condition2 = [] }) =>
      [...condition1, ...condition2].some(({ type, value }) => type === EFunctionOpenType.STAGE && value === stage),
    )
    .map(({ desc }) => desc);

test('no stage opens more than two functions', () => {
  const openings = series(1, lastStage, announcedAt);
  expect(openings.flat()).toContain('不周山');
  expect(openings.filter(({ length }) => length > MOST_AT_ONCE)).toEqual([]);
});

test('the home opens together with the hall that the first look at it leads to', () => {
  const [home, arts] = [EFunctionOpenId.HOME, EFunctionOpenId.HOME_ARTS].map(
    id => functionOpen.find(row => row.id === id)?.condition2,
  );
  expect(arts).toEqual(home);
});
