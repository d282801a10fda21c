import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { ECampType, EHomeBuildID, EHomeGodResonanceType } from '#enums';
import { startEngine } from '#testing';

beforeEach(() => {
  startEngine();
});

test('buildings are told by their place, and their levels by building and level', async () => {
  const { homeBuild } = await loadTables({
    homeBuild: {
      builds: [
        { id: 1, index: 2 },
        { id: 1, index: 1, buildID: EHomeBuildID.PUTI },
      ],
      buildLevels: [
        { id: 1, buildID: EHomeBuildID.PUTI, level: 1 },
        { id: 2, buildID: EHomeBuildID.WUTONG, level: 2 },
        { id: 3, buildID: EHomeBuildID.PUTI, level: 2 },
      ],
      mainBuildLevels: [
        { id: 1, level: 2 },
        { id: 2, level: 1 },
      ],
    },
  });
  expect([1, 2, 3].map(index => homeBuild.getBuildTpl(index)?.buildID())).toEqual([2, 0, undefined]);
  expect(homeBuild.getAllBuild().map(row => row.index())).toEqual([2, 1]);
  expect([2, 3].map(level => homeBuild.getBuildLevelTpl(EHomeBuildID.PUTI, level)?.id())).toEqual([3, undefined]);
  expect(homeBuild.getMainBuildLevelList().map(row => row.id())).toEqual([2, 1]);
});

test('a camp rises with the points that have levels', async () => {
  const levels = [1, 2, 3, 4, 5].map(level => ({ level }));
  const point = (pointId: number, pointType: EHomeGodResonanceType, campType = ECampType.ZEN) => ({
    pointId,
    pointType,
    campType,
    levels,
  });
  const { homeGodResonanceMapTpl } = await loadTables({
    homeGodResonanceMap: [
      point(1, EHomeGodResonanceType.ROLE_SKILL),
      point(2, EHomeGodResonanceType.BASE_ATTACK),
      point(3, EHomeGodResonanceType.EMPTY_GRID),
      point(4, EHomeGodResonanceType.SIXI_BORN),
      point(5, EHomeGodResonanceType.HIGH_HP, ECampType.TAOISM),
    ],
  });
  const camps = [ECampType.ZEN, ECampType.TAOISM, ECampType.WARRIOR];
  expect(camps.map(camp => homeGodResonanceMapTpl.getCampLevel(camp))).toEqual([6, 5, 0]);
  expect(homeGodResonanceMapTpl.getLevelTpl(2, 3)?.level()).toBe(3);
  expect(homeGodResonanceMapTpl.getLevelTpl(homeGodResonanceMapTpl.getTpl(2), 6)).toBeNull();
  expect(homeGodResonanceMapTpl.getLevelTpl(9, 1)).toBeNull();
});

test('the reels of the raffle know their symbols, and maps of the secret place their points', async () => {
  const { homeRaffleTpl, homeSecretPlaceMapTpl } = await loadTables({
    homeRaffle: ['3_0_2', '1_7_3', '3_0_3', '1_7_3'].map((show, i) => ({ id: i + 1, show })),
    homeSecretPlaceMap: {
      map: [{ mapId: 1, mapType: 8 }],
      point: [
        { pointId: 1, mapType: 9 },
        { pointId: 1, mapType: 8, time: 5 },
      ],
    },
  });
  expect([...homeRaffleTpl.showMap]).toEqual([
    ['3_0_2', 2],
    ['1_7_3', 3],
    ['3_0_3', 3],
  ]);
  expect(homeRaffleTpl.allShowList).toEqual(['3_0', '1_7']);
  expect([1, 2].map(map => homeSecretPlaceMapTpl.getMapPointsForMapId(map).map(row => row.time()))).toEqual([[5], []]);
  expect([1, 2].map(point => homeSecretPlaceMapTpl.getPoint(point, 8)?.time())).toEqual([5, undefined]);
});

test('a home skill tells what it shows, opens and asks for', async () => {
  const { homeSkillTpl } = await loadTables({
    texts: { home_open_tip_1: '{0}达到{1}级', home_open_tip_5: '通关{0}' },
    stageData: [{ id: 101, mapid: 1, stageid: 1, stagename: '1-1' }],
    homeSkill: [
      {
        skillId: 1,
        mainSkillId: 1,
        name: '合道',
        openConditions: '1_101_0',
        level: [
          { level: 1, unlockSkillList: 2 },
          { level: 2, skillDisplay: 900, skillId: 900, passiveSkill: [0, 31], conditions: '15_2_3' },
          { level: 3, skillDisplay: 901, unlockSkillList: 2 },
          { level: 5, skillDisplay: 900, skillId: 900, passiveSkill: [32] },
        ],
      },
      { skillId: 2, mainSkillId: 1, name: '听雷' },
    ],
  });
  const shown = (level: number) =>
    homeSkillTpl.getUnlockSkillForTpl(1, level).map(one => [one.skillId, one.level, one.state]);
  expect([1, 2].map(shown)).toEqual([
    [
      [900, 2, false],
      [901, 3, false],
    ],
    [
      [900, 2, true],
      [901, 3, false],
    ],
  ]);
  expect([900, 0, 901].map(skill => homeSkillTpl.getPassiveSkillIDList(skill))).toEqual([[31], [], []]);
  expect(homeSkillTpl.openSubSkillCondition(2)?.level()).toBe(3);
  expect(homeSkillTpl.getMainSkillList(1)?.map(row => row.skillId())).toEqual([1, 2]);
  expect([2, 1, 9].map(level => homeSkillTpl.openCondition(1, level))).toEqual(['听雷达到3级', '', '']);
  expect(homeSkillTpl.openMainSkillOpenCondition(1)).toBe('通关1-1');
  expect(homeSkillTpl.analysisCondition('7_1_1')).toBe('');
});
