/*
 * Checks that stages, star totals and the rows tied to a stage or map are found by the right
 * number. The rows are chosen so that ids, chapter numbers and map numbers differ, or so that two
 * columns hold swapped values. Mixing up two of them would then change the result.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { startEngine } from '#testing';
import { ids } from '../testing';

beforeEach(() => {
  startEngine();
});

test('a chapter knows its stages and the stars that the player has in it', async () => {
  const stageStars = new Map<number, { starNum: number }>();
  const { stageDataTpl } = await loadTables({
    stageData: [
      { id: 101, mapid: 1, stageid: 1 },
      { id: 102, mapid: 1, stageid: 2 },
      { id: 201, mapid: 2, stageid: 1 },
      { id: 301, mapid: 3, stageid: 1 },
    ],
    stageMapInfo: [
      { id: 1, mapId: 11, area: 1 },
      { id: 2, mapId: 12, area: 1 },
      { id: 3, mapId: 13, area: 2 },
    ],
  });
  // No stars are set yet. The same map is filled below and passed again, which shows that the
  // earlier sum isn't kept.
  expect(stageDataTpl.getWorldStarNum(1, stageStars)).toBe(0);
  for (const [stageId, starNum] of [
    [101, 3],
    [102, 2],
    [201, 1],
    [301, 3],
  ]) {
    stageStars.set(stageId, { starNum });
  }
  expect([1, 2, 4].map(map => stageDataTpl.getWorldStarNum(map, stageStars))).toEqual([5, 1, 0]);
  // Area 1 joins chapters 1 and 2, so 5 + 1 = 6; area 3 has no chapters.
  expect([1, 2, 3].map(area => stageDataTpl.getWorldStarNumByArea(area, stageStars))).toEqual([6, 3, 0]);
  expect([1, 4].map(map => stageDataTpl.getWorldStarTotal(map))).toEqual([6, 0]);
  // Stage 102 is answered as 2, its number within the chapter.
  expect([1, 4].map(map => stageDataTpl.getCurrentMapLastStageId(map))).toEqual([2, undefined]);
  expect([1, 3].map(stage => stageDataTpl.getTileMapStageList(1, stage)?.id())).toEqual([101, undefined]);
  expect(stageDataTpl.maxMissionId).toBe(301);
});

test('what hangs on a stage or a map is found by it', async () => {
  const tables = await loadTables({
    reward: [{ key: 101, id: 7 }],
    mystical: [
      { stageId: 1, condition: '1' },
      { stageId: 2, condition: '1_102' },
    ],
    mapEvent: [{ key: '11.5', funcDesc: ['战斗()'] }],
    eraFightMap: [
      { id: 1, mapName: 2, fightId: 1 },
      { id: 2, mapName: 1, fightId: 2 },
    ],
    earReward: [
      { id: 1, stageId: 4, boxId: 9 },
      { id: 2, stageId: 4, boxId: 9 },
      { id: 3, stageId: 9, boxId: 4 },
    ],
    earCharacter: [{ id: 3 }, { id: 1 }],
  });
  // The reward is found by its `key` 101 and not by its `id` 7; stage 102 has none and gives id 0.
  expect([101, 102].map(stage => tables.stageRewardTpl.getStageTargetReward(stage).id())).toEqual([7, 0]);
  // The condition "1" has no second part, so neither 1 nor 0 finds that row.
  expect([102, 1, 0].map(stage => tables.mysticalTpl.getMysticalPart(stage)?.stageId())).toEqual([
    2,
    undefined,
    undefined,
  ]);
  // The key "11.5" joins map and event; event 6 has no row and reads as one without functions.
  expect([5, 6].map(id => tables.mapEventTpl.getMapEventByMapIdEventID(11, id).funcDescLength())).toEqual([1, 0]);
  // Row 1 holds the same two numbers swapped, so the order of the arguments matters.
  expect(tables.eraFightTpl.getEraMapFightTpl(1, 2)?.id()).toBe(2);
  // The box comes first, then the stage. Rows 1 and 2 both match, and the later one is returned.
  expect(tables.eraStageReward.getBoxStatus(9, 4)?.id()).toBe(2);
  expect(ids(tables.eraStageReward.getStageBoxTotal(4))).toEqual([1, 2]);
  expect(ids(tables.eraCharacterTpl.getAllEraCharacterTplList())).toEqual([3]);
});
