import { expect, test } from 'vitest';
import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { isVisible, type MemoryPlatform, text } from '#testing';
import { fillIn } from '#testing/fillIn';
import { open, play, press } from '#testing/play';
import { until } from '#testing/until';
import { enterStage, shipLevel } from '../../testing';
import type { FormationLevel, RelationLevel } from '../level';
import { drag, seat } from '../testing';

/** A given head with lines to two hidden ones. The first line's text is typed last, and one head is saved twice. */
async function makeLevel(platform: MemoryPlatform, ofLastHead: Record<string, string> = {}) {
  await fillIn({ 'Settings stageId': '14', 'Settings count': '3' });
  await press('Pick0', 'Pick1', 'Pick2');
  await drag('Seat1', 'Board', { x: -200, y: -150 });
  await drag('Seat2', 'Board', { x: 200, y: 140 });
  await press('arrowBtn', 'Seat0', 'Seat1', 'fakerBtn', 'Seat0', 'Seat2');
  await fillIn({ 'Line0_2 Key': 'relation.1.2', 'Line0_1 Key': 'relation.1.1' });
  await press('ValueBtn', 'Seat0');
  await fillIn({ 'Values main': '1', 'Values icon': '1039' });
  await press('Seat0', 'Seat1');
  await fillIn({ 'Values icon': '1001' });
  await press('Seat1', 'Seat1');
  await fillIn({ 'Values icon': '1010' });
  await press('Seat2');
  await fillIn({ 'Values icon': '1019', ...ofLastHead });
  await press('exportBtn');
  const [file] = platform.downloads;
  expect([file.name, isVisible('Seat0'), isVisible('Pick0')]).toEqual(['stage14', false, false]);
  await press('BtnClose');
  return JSON.parse(file.text);
}

async function solve(bundle: string, level: object): Promise<void> {
  shipLevel(`${bundle}/Data/stage14`, level);
  await enterStage(14);
  expect(text('Board')).toContain('听她敲木鱼');
  await seat(1010, 1);
  await seat(1019, 2);
}

test('the relation puzzle plays the file that its editor has saved', async () => {
  const { platform } = (await play({ edition: 'person' })).game;
  await open(EWindowType.PERSON_RELATION_EDITOR);
  await fillIn({ 'Settings times': '40', 'Settings stepCount': '2' });
  const level: RelationLevel = await makeLevel(platform);
  expect(Object.keys(level)).toEqual(['stageId', 'times', 'stepCount', 'pointData', 'lineConfigDatas']);
  expect(level.pointData.map(({ icon, linePoint }) => [icon, linePoint])).toEqual([
    [1039, [1, 2]],
    [1010, []],
    [1019, []],
  ]);
  expect(level.pointData[0].targetPos).toEqual(level.pointData.slice(1).map(({ currentPos }) => currentPos));
  expect(level.lineConfigDatas[0]).toEqual({ between: { x: 0, y: 1, z: 0 }, str: 'relation.1.1' });
  await solve(BundleDefine.PersonRelation, level);
  await until(() => isVisible('WinPanel'));
});

test('so does the formation puzzle', async () => {
  const { platform } = (await play({ edition: 'personBattle' })).game;
  await open(EWindowType.FORMATION_RELATION_EDITOR);
  const level: FormationLevel = await makeLevel(platform, { 'Values buffIdex': '4' });
  expect(Object.keys(level)).toEqual(['stageId', 'pointData', 'lineConfigDatas']);
  expect(level.pointData[2]).toMatchObject({ buffId: 0, buffIdex: 4, scale: 1 });
  await solve(BundleDefine.Formation, level);
  expect(text('Words')).toContain('坐对了2位');
});
