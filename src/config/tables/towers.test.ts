/*
 * Pins down which rows the tower, wave and platform-chapter tables pick, using a few small rows
 * built inside each test. loadTables turns plain objects into the tables under test, and the
 * assertions mostly reduce the rows they get back to ids. The rows are chosen so that a
 * neighbouring rule would give a different id: duplicates, gaps between levels, and values that
 * lie exactly on a limit. startEngine runs before each test, ahead of loadTables.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EClimbType } from '#enums';
import { startEngine } from '#testing';
import { ids } from '../testing';
import { ALL_CAMPS } from './climb';

/**
 * Turns a missing row into null, so that hits and misses can stand side by side in one expected
 * list.
 */
const id = (row: { id(): number } | null) => row?.id() ?? null;

const { BUZHOU, ZEN } = EClimbType;

beforeEach(() => {
  startEngine();
});

// Row ids are type * 100 + layer, so 103 is layer 3 of BUZHOU. The ZEN row shares layer 1 and
// would show up in the BUZHOU lists if the type were ignored.
test('a mountain shows five layers at once, and a single reward counts as none', async () => {
  // Only the number of rewards matters to this test, so empty objects are enough.
  const rewards = (count: number) => Array.from({ length: count }, () => ({}));
  const layer = (layer: number, sweep: number, box: number, type = BUZHOU) => ({
    id: type * 100 + layer,
    type,
    layer,
    sweepReward: rewards(sweep),
    extraDrop: rewards(box),
  });
  const { climbTpl } = await loadTables({
    climb: [
      layer(1, 2, 0, ZEN),
      layer(1, 1, 1),
      layer(2, 2, 0),
      layer(3, 0, 2),
      layer(4, 2, 0),
      layer(5, 2, 2),
      layer(6, 2, 0),
      layer(7, 3, 0),
      { ...layer(8, 2, 0), failDialog: '' },
      { ...layer(9, 0, 0), failDialog: '5' },
    ],
  });
  expect(climbTpl.getTpl(BUZHOU, 3).id()).toBe(103);
  // The five layers start at the one the player stands at and come highest first: 103 gives 107
  // down to 103. Without progress they start at layer 1.
  expect(ids(climbTpl.getFiveTplByType(BUZHOU, { climbId: 103 }))).toEqual([107, 106, 105, 104, 103]);
  expect(ids(climbTpl.getFiveTplByType(BUZHOU))).toEqual([105, 104, 103, 102, 101]);
  expect(climbTpl.getLeastSweep()).toBe(2);
  // Lists at most five layers from the reached one upwards, skipping those with fewer than two
  // sweep rewards. From 1 that drops 101 (one reward) and 103 (none), and 108 no longer fits. From
  // 5 the reached layer itself is included. Past the top, at 99, the last layer with a sweep
  // remains.
  expect([1, 5, 99].map(reached => ids(climbTpl.getSweepTplByType(BUZHOU, reached)))).toEqual([
    [102, 104, 105, 106, 107],
    [105, 106, 107, 108],
    [108],
  ]);
  // Layer 1 has a single box reward and is left out; layers 3 and 5 have two each.
  expect(ids(climbTpl.getClearanceTplByType(BUZHOU))).toEqual([103, 105]);
  // The current box lies strictly below the reached layer and the next one strictly above it. At 5
  // the current one is therefore 103, and 105 is neither current nor next.
  expect([2, 5].map(reached => id(climbTpl.getNowClearanceTplByType(BUZHOU, reached)))).toEqual([null, 103]);
  expect([3, 5].map(reached => id(climbTpl.getNextClearanceTplByType(BUZHOU, reached)))).toEqual([105, null]);
  expect(id(climbTpl.getFirstFailDialogTpl())).toBe(109);
});

// Row 3 has another proficientType, which takes it out of the chain of levels and makes it the
// talent row checked at the end.
test('the mastery of line-ups goes level by level', async () => {
  const level = (id: number, type: number, proficientType = 1) => ({ id, type, proficientType });
  const { climbAttrTpl } = await loadTables({
    climbAttr: [
      level(1, ZEN),
      level(2, ZEN),
      level(3, ZEN, 2),
      level(4, ZEN),
      { ...level(11, ALL_CAMPS), layer: 5 },
      { ...level(12, ALL_CAMPS), layer: 10 },
    ],
  });
  // Each pair is the level held and the level after it. For ZEN the stored climbAttrId decides,
  // but at layer 0 it is ignored; after 2 comes 4, because row 3 is no level. For ALL_CAMPS the
  // layer decides and the stored id does not count: 9 still holds row 11, while 10 already holds
  // row 12. A type without rows gives null twice.
  const cases: [type: number, layer: number, climbAttrId: number, pair: unknown[]][] = [
    [ZEN, 0, 2, [null, 1]],
    [ZEN, 9, 0, [null, 1]],
    [ZEN, 9, 1, [1, 2]],
    [ZEN, 9, 2, [2, 4]],
    [ZEN, 9, 4, [4, null]],
    [ALL_CAMPS, 4, 12, [null, 11]],
    [ALL_CAMPS, 9, 0, [11, 12]],
    [ALL_CAMPS, 10, 0, [12, null]],
    [EClimbType.TAOISM, 9, 1, [null, null]],
  ];
  for (const [type, layer, climbAttrId, pair] of cases) {
    expect(climbAttrTpl.getLayerTpl(type, layer, { climbAttrId }).map(id)).toEqual(pair);
  }
  expect(ids(climbAttrTpl.getTalentTpl(ZEN))).toEqual([3]);
});

test('a level of the endless tower takes its rate and condition from its first row', async () => {
  const { endlessTowerTpl, endlessLevelTpl } = await loadTables({
    endlessTower: [
      { id: 1, level: 1, showLayer: 1, powerRate: 5, condition: '1_100' },
      { id: 2, level: 1, showLayer: 2, powerRate: 9, recruitId: 71 },
      { id: 3, level: 1, showLayer: 2, recruitId: 72 },
      { id: 4, level: 3, showLayer: 1, recruitId: 73 },
    ],
    endlessLevel: [
      { id: 1, mainLevel: 1, star: 1 },
      { id: 2, mainLevel: 1, star: 2 },
      { id: 3, mainLevel: 3, subLevel: 1, star: 1 },
    ],
  });
  // Rows 2 and 3 share level 1 and showLayer 2; the later one answers.
  expect(id(endlessTowerTpl.getEndlessTowerTpl(1, 2))).toBe(3);
  // Level 1 takes 5 from its first row, not 9 from the second. Level 3 has a row without a rate
  // and level 2 has no row; both come out as 1, which leaves a multiplied power unchanged.
  expect([1, 3, 2].map(level => endlessTowerTpl.getEndlessTowerRate(level))).toEqual([5, 1, 1]);
  expect([1, 3, 2].map(level => endlessTowerTpl.getEndlessTowerCondition(level))).toEqual(['1_100', '', '']);
  // Of the two recruits at level 1, the first row with a recruitId is kept, which is row 2.
  expect([...endlessTowerTpl.getEndlessTowerRecruitMap()].map(([level, row]) => [level, row.id()])).toEqual([
    [1, 2],
    [3, 4],
  ]);
  // The next recruit must lie at a level strictly above the given one: from 1 the answer is row 4
  // at level 3, and from 3 there is none.
  expect([0, 1, 3].map(level => id(endlessTowerTpl.getNextRecruitLevel(level)))).toEqual([2, 4, null]);
  expect(endlessTowerTpl.getEndlessLevelMax()).toBe(3);

  const grades = endlessLevelTpl.getEndlessLevelList();
  // The list is indexed by mainLevel, so indexes 0 and 2 are holes. Length and keys are compared
  // on their own because toEqual does not tell a hole from undefined.
  expect([grades.length, Object.keys(grades)]).toEqual([4, ['1', '3']]);
  expect(grades[1].subLevelList).toEqual([{ subLevel: 0, starList: [1, 2] }]);
  // Sub-levels are indexed by their own number too, so subLevel 1 sits at index 1 even when it is
  // the only one.
  expect(grades[3].subLevelList[1].starList).toEqual([1]);
});

test('a chapter of the platform fits the stage that the player stands at', async () => {
  const chapter = (id: number, chapter: number, difficulty: number) => ({
    id,
    chapter,
    difficulty,
    minStage: 10,
    maxStage: 20,
  });
  const { xuanYuanChapterTpl } = await loadTables({
    xuanyuanChapter: [chapter(1, 1, 2), chapter(2, 1, 1), chapter(3, 2, 2), chapter(4, 3, 1), chapter(5, 4, 2)],
  });
  // Both ends of the stage range belong to the chapter: 10 and 20 fit, 9 and 21 do not.
  expect([9, 10, 20, 21].map(stage => id(xuanYuanChapterTpl.getChapterTpl(stage, 1, 2)))).toEqual([null, 1, 1, null]);
  expect(ids(xuanYuanChapterTpl.getChapterTplList(15, 1))).toEqual([2, 1]);
  // At stage 20 the harder row of chapter 2 still fits the range, but the choice needs a stage
  // below maxStage.
  expect([10, 19, 20].map(stage => xuanYuanChapterTpl.getNextChapterCanSelect(stage, 1))).toEqual([true, true, false]);
  // Chapter 3 has nothing above difficulty 1, so chapter 2 leads to no choice. Chapter 3 is the
  // last one, so the harder row of chapter 4 is not considered.
  expect([2, 3].map(chapter => xuanYuanChapterTpl.getNextChapterCanSelect(15, chapter))).toEqual([false, false]);
});

test('the last wave of a stage is the last one of the file', async () => {
  const { returnRuinsWavesTpl } = await loadTables({
    returnWave: [
      { id: 1, stageId: 1, waveId: 1 },
      { id: 2, stageId: 1, waveId: 2 },
      { id: 3, stageId: 2, waveId: 1 },
    ],
  });
  expect([1, 2, 3].map(stage => id(returnRuinsWavesTpl.getStageLastRewards(stage)))).toEqual([2, 3, null]);
  // Both stages have a wave 1, so the stage has to take part in the lookup.
  expect(id(returnRuinsWavesTpl.getReturnRuinsWaveTpl(2, 1))).toBe(3);
});
