import { expect, test } from 'vitest';
import { engine } from '#engine';
import { isVisible, text, turn } from '#testing';
import { play } from '#testing/play';
import { ownLength } from './DuelBar';
import { type DuelMember, duelRow, type Standing } from './DuelRow';

test.each<[own: number, opposing: number, least: number, length: number]>([
  [0, 0, 70, 257.5],
  [1, 1_000_000, 70, 70],
  [5, 0, 70, 445],
  [5, 0, 50, 465],
  [300, 200, 70, 309],
])('the duel bar of %i against %i stops at %i', (own, opposing, least, length) => {
  expect(ownLength(own, opposing, least)).toBe(length);
});

const member = (rank: number, score: number, before?: Standing): DuelMember => ({
  head: { playerId: 1, useIcon: 1001 },
  name: '某人',
  rank,
  score,
  before,
});

test('a row shows rises, falls and gains, and keeps none of them when it is filled again', async () => {
  await play();
  const terms = { most: 2000, gainColor: 0xffe42c, ownOutline: 0, marksMissing: true };
  const row = duelRow.make();
  row.node.name = 'Pair';
  engine.stage.root.addChild(row.node);
  const [left, right] = [member(2, 2000, { rank: 4, score: 1500 }), member(4, 900, { rank: 2, score: 900 })];
  row.show({ left, right }, terms);
  await turn(0.1);
  expect([text('Pair Left RankArrow'), text('Pair Right RankArrow')]).toEqual(['+2', '-2']);
  expect([row.own.scoreLabel.text, row.own.extraBar.width]).toEqual(['1500<color=#ffe42c>+500</color>', 27.75]);
  expect(row.opposing.extraBar.active).toBe(false);

  row.show({ left: member(5, 0) }, { ...terms, most: 0 });
  expect(['Left RankArrow', 'Right', 'Missing'].map(part => isVisible(`Pair ${part}`))).toEqual([false, false, true]);
  expect([row.own.bar.width, row.own.scoreLabel.text]).toEqual([0, '0']);
});
