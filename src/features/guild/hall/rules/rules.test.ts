import { expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { escapeRichText } from '#core/text/richText';
import { DAY } from '#core/time/units';
import { ECompetence } from '#enums';
import { startEngine } from '#testing';
import { daysOf, sentenceOf } from '../log/entries';
import { parseBanner } from './banner';
import { medalLevel } from './medals';
import { inDisplayOrder, inRankOrder } from './order';

test.each(['', '0_1_1_1', '7_1_1_1', '1_21_1_1', '1_1_7_1', '1_1_1_7', '1_1_1', '1_1_1_1_1', '1_1_1_-1'])(
  '"%s" names no banner',
  bannerId => expect(parseBanner(bannerId)).toBeUndefined(),
);

test("a medal's level stops at the first mission that is short", async () => {
  startEngine();
  const guildMission = [1, 2].map(id => ({ id, badgeId: 1, level: id, guildTarget: 10 * id }));
  const tables = await loadTables({ guildMission });
  const levelAt = (...steps: number[]) =>
    medalLevel(
      tables,
      1,
      steps.map((process, index) => ({ id: index + 1, process })),
    );
  expect([levelAt(), levelAt(9, 20), levelAt(10, 19), levelAt(10, 20)]).toEqual([0, 0, 1, 2]);
});

test('members stand by rank, then by who was here last, then by power; months away cost a rank', () => {
  const now = 1000 * DAY;
  const { LEADER, ELDER, BOY } = ECompetence;
  const ordered = [
    { competence: LEADER, logoutTime: now - 40 * DAY, power: 1 },
    { competence: BOY, logoutTime: 0, power: 9 },
    { competence: BOY, logoutTime: 0, power: 2 },
    { competence: BOY, logoutTime: now - DAY, power: 50 },
    { competence: ELDER, logoutTime: now - 120 * DAY, power: 99 },
  ];
  expect(inDisplayOrder(ordered.toReversed(), now)).toEqual(ordered);
});

test('a guild without a rank goes by its power', () => {
  const ordered = [
    { rank: 0, power: 9 },
    { rank: 1, power: 3 },
    { rank: 2, power: 5 },
  ];
  expect(inRankOrder(ordered.toReversed())).toEqual(ordered);
});

test('the log shows its thirty newest entries by day', () => {
  const at = (year: number, minute: number) => ({
    id: 1,
    params: '',
    logTime: new Date(year, 2, 7, 9, minute).getTime(),
  });
  const entries = [2023, 2024].flatMap(year => Array.from({ length: 20 }, (_, minute) => at(year, minute)));
  const days = daysOf(entries).map(day => [day.date, day.entries.length, day.entries[0]]);
  expect(days).toEqual([
    ['2024-3-7', 20, at(2024, 19)],
    ['2023-3-7', 10, at(2023, 19)],
  ]);
});

test.each([
  ['a{0}_b', '[a{0}]请走[b]'],
  ['<b>a', `[${escapeRichText('<b>a')}]请走{0}`],
  ['a_b_c', '[a]请走[b]'],
])('the values "%s" fill a line of the log in one pass', (params, line) => {
  const sentence = sentenceOf('{0}请走{0}', params);
  expect(sentence.replaceAll('<color=#D5721A>', '[').replaceAll('</color>', ']')).toBe(line);
});
