import { expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { mapOf, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { find, isVisible, startEngine, text, touch, turn } from '#testing';
import { logInAgain, open, play, press, traveller, veteran } from '#testing/play';
import { until } from '#testing/until';
import { worldAreas } from './areas';

const chapters = () => [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].filter(id => isVisible(`Chapter${id}`));

const MIDDLE = { x: 320, y: 568 };

const isOnScreen = (name: string) => Math.abs(find(name).worldPosition.x - MIDDLE.x) < MIDDLE.x;

/** Drags a map until a node is as near to the middle of the screen as it can come. */
async function dragTo(name: string): Promise<void> {
  const { x, y } = find(name).worldPosition;
  touch(MIDDLE.x, 700, MIDDLE.x - x, MIDDLE.y - y);
  await turn(1);
}

test('a chapter of the second type joins an area but opens none', async () => {
  startEngine();
  const rows = [
    [1, 1],
    [1, 2],
    [2, 2],
    [2, 1],
  ].map(([area, type], i) => ({ id: i + 1, mapId: i + 11, area, type }));
  const tables = await loadTables({
    stageMapInfo: rows,
    stageData: rows.map(({ id }) => ({ id, mapid: id, stageid: 1 })),
  });
  const areas = worldAreas(tables, 3).map(info => [info.list.map(row => row.id()), info.starTotal, info.isUnlock]);
  expect(areas).toEqual([
    [[1, 2], 6, true],
    [[4], 3, false],
  ]);
});

test('the map goes back to a passed chapter, whose stage is fought for its third star', async () => {
  await play({ as: traveller });
  await press('BtnWorld');
  expect([text('Chapter1'), isVisible('Chapter3 Here'), isVisible('Chapter1 Here')]).toEqual([
    '1 青云山脚 14/15',
    true,
    false,
  ]);
  await turn(1);
  expect(isOnScreen('Chapter3 Here')).toBe(true);
  await dragTo('Chapter1');
  await press('Chapter1 BtnIsle');
  expect(text('MapStageInfoWindow')).toContain('14/15 前往');
  await press('btn_worldmap');
  expect([isVisible('WorldStageMapWindow'), dal.stageMap.mapData?.mapId]).toEqual([false, mapOf(1)]);

  await dragTo('Stage3 BtnStage');
  await press('Stage3 BtnStage');
  expect(find('Stars').children.map(({ children: [star] }) => star.grayscale)).toEqual([false, false, true]);
  await press('goToBtn', 'FormationWindow BtnBattle');
  await until(() => isVisible('CloseTip'));
  await turn(2);
  await press('CloseTip');
  await logInAgain();
  await press('BtnWorld');
  expect(text('Chapter1')).toBe('1 青云山脚 15/15');
});

test('what lies ahead is locked, and nobody travels in mid-walk', async () => {
  await play({ as: { ...traveller, stage: stageId(1, 2) } });
  await press('BtnWorld', 'Areas 1');
  expect([chapters(), text('Areas 0'), isVisible('Areas 1 Lock')]).toEqual([[1, 2, 3, 4], '青云山脚 5%', true]);
  await press('Chapter2 BtnIsle', 'btn_worldmap');
  expect(text('btn_worldmap')).toBe('未解锁');

  dal.fight._isMoving = true;
  await press('MapStageInfoWindow BtnClose', 'Chapter1 BtnIsle', 'btn_worldmap');
  expect(isVisible('MapStageInfoWindow')).toBe(true);
});

test('it opens on the area of the map or the one asked for; at the end of the road all is open', async () => {
  await play({ as: { ...veteran, stage: stageId(10, 10) } });
  await press('BtnWorld');
  expect([chapters(), isVisible('Fog'), isVisible('Areas 2 Selected')]).toEqual([[8, 9, 10], false, true]);
  await press('Areas 0');
  expect([chapters(), isVisible('Areas 2 Selected')]).toEqual([[1, 2, 3, 4], false]);
  await press('WorldStageMapWindow BtnClose');
  await open(EWindowType.WORLD_STAGE_MAP, 2);
  expect(chapters()).toEqual([5, 6, 7]);
});
