import { expect, test, vi } from 'vitest';
import { elements } from '#config/elements';
import { stageId } from '#content/ids';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { UIRoot } from '#core/UIRoot';
import {
  ECampType,
  EClimbType,
  EFightType,
  EFormationType,
  EOutlineType,
  EWindowType,
  EXuanYuanEventType,
} from '#enums';
import type { FightResultMsg } from '#protocol/fight';
import { npcs } from '#server/fights';
import { text, turn } from '#testing';
import { play, press } from '#testing/play';
import { WindowKit } from '#ui/kit/WindowKit';
import { stageWaves } from '../rules/enemies';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import { showCampaignOffers } from './campaignOffers';
import { setBattleConfigClimb } from './climb';
import { setBattleConfigEndlessTower } from './endlessTower';
import { setBattleConfigEquipBoss } from './equipBoss';
import { setBattleExerciseLand } from './exerciseLand';
import { setBattleConfigExorcism } from './exorcism';
import { setBattleConfigGuiGuFreely } from './guiGuFreely';
import { setBattleConfigKunLun } from './kunLun';
import { setBattleConfigLegendArena } from './legendArena';
import { setBattleConfigMystical } from './mystical';
import { setBattleConfigPve } from './pve';
import { setBattleConfigXyt } from './xuanYuan';

function setUpOf(type: EFightType, configure: (setUp: BattleCreateInfo) => void): BattleCreateInfo {
  dal.battle.openBattle(type, configure, true);
  return dal.battle.battleCreateInfo!;
}

const uids = (roles: readonly { instanceId: number }[]) => roles.map(({ instanceId }) => instanceId);

test('each stage shows the enemies that the server fields, with their power, in front of a background', async () => {
  const { server } = await play();
  for (const row of dal.tploader.stageDataTpl.getStageDataList()) {
    const setUp = setUpOf(EFightType.PVE, one => setBattleConfigPve(one, row.id()));
    const shown = setUp.formationTypeList.map(type =>
      Array.from(setUp.enemyRoleInfoAllMap.get(type)!, ([slot, { id, level, power }]) => [slot, id, level, power]),
    );
    const fielded = stageWaves(row).map(({ npcIds }) =>
      npcs(server.content, npcIds).slots.flatMap((one, slot) =>
        one ? [[slot, one.roleId, one.level, one.power]] : [],
      ),
    );
    expect(shown).toEqual(fielded);
    expect(setUp.backgroundPath).not.toBe('');
    expect(setUp.showBossRoleInfoMap.size > 0).toBe(row.bossShow() + row.bossShow2() + row.bossShow3() > 0);
  }
});

test.each([
  ['2-5', stageId(2, 5), 'fight_boss'],
  ['2-6', stageId(2, 6), 'fight'],
  ['the last of a chapter', stageId(3, 1) - 1, 'fight_boss'],
])('%s sounds like who waits there', async (_, id, music) => {
  await play();
  expect(setUpOf(EFightType.PVE, one => setBattleConfigPve(one, id)).fightMusic).toBe(music);
});

test('a given power of 0 is shown; a missing row starts nothing and leaves no mask', async () => {
  await play();
  const warnings = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { npcIds } = stageWaves(dal.tploader.stageDataTpl.getStageDataTpl(stageId(3, 5))!)[0];
  const setUp = setUpOf(EFightType.PVE, one => setBattleConfigPve(one, 99_999));
  expect(warnings).toHaveBeenCalledWith('找不到stageDataTpl', 99_999);
  setUp.setFormationByNpcIdList(EFormationType.MAIN, npcIds, 0);
  setUp.setFormationByNpcIdList(EFormationType.pvp, npcIds);
  expect([...setUp.enemyPowerAllMap.values()].map(Math.sign)).toEqual([0, 1]);
  setUp.startBattle();
  expect(UIRoot.instance.isLoading).toBe(false);
});

test('a camp’s mountain takes that camp; the platform shows the living of each team', async () => {
  await play();
  const { climbTpl, xuanyuanNpcArray } = dal.tploader;
  const climbId = climbTpl.getTplByType(EClimbType.ZEN)![0].id();
  expect(setUpOf(EFightType.CLIMB, one => setBattleConfigClimb(one, climbId, EClimbType.ZEN, true))).toMatchObject({
    formationTypeList: [EFormationType.CLIMB_ZEN],
    formationCampType: ECampType.ZEN,
    battleTitleName: '第1层',
    isSkipBattle: true,
  });

  const arrays = Array.from({ length: 500 }, (_, id) => xuanyuanNpcArray.getTpl(id));
  const array = arrays.find(row => row.npcs2Length() > 0)!;
  const slot = elements(array, 'npcs2').findIndex(id => id > 0);
  const hps = Array.from({ length: 12 }, (_, i) => (i === 6 + slot ? 1 : 0));
  const game = { type: EXuanYuanEventType.TWOMONSTER, arrayId: array.id(), npcId: 0, hps };
  const setUp = setUpOf(EFightType.XYT, one => setBattleConfigXyt(one, { game, difficalty: 1, layer: 1, pos: 1 }));
  expect([...setUp.enemyRoleInfoAllMap.values()].map(team => [...team.keys()])).toEqual([[], [slot]]);
});

const opponent = (type: EFormationType, pos: number) => ({
  type,
  power: 77,
  roles: [{ roleId: 1001, level: 9, quality: 5, instanceId: 1, pos }],
});

/** For each fight type: fills a set-up from the sample world, and returns the fields that it must have then. */
const modes: [EFightType, (setUp: BattleCreateInfo) => object][] = [
  [
    EFightType.KLZD,
    setUp => {
      const kunLunTpl = dal.tploader.kunLunTpl.getKunLunBossByGuildLevel(1)!;
      setBattleConfigKunLun(setUp, { kunLunTpl, skip: true });
      const enemyPowerAllMap = new Map([[EFormationType.KUN_LUN, kunLunTpl.power()]]);
      return { enemyPowerAllMap, isSkipBattle: true, isShowDamageResult: true };
    },
  ],
  [
    EFightType.ENDLESS_TOWER,
    setUp => {
      const row = dal.tploader.endlessTowerTpl.getEndlessTowerTpl(2, 7)!;
      setBattleConfigEndlessTower(setUp, row, true);
      return { battleTitleName: expect.stringContaining('14'), battleParam: { id: row.id(), isPowerReach: true } };
    },
  ],
  [
    EFightType.GUI_GU_FREELY,
    setUp => {
      const [row] = dal.tploader.guiGuFreelyFightTpl.getListForActivityId(1);
      setBattleConfigGuiGuFreely(setUp, row);
      expect(uids(setUp.getRoleList(ECampType.NONE, EOutlineType.NONE, false, true))).toEqual(elements(row, 'npcSelf'));
      return { maxFightRoleNum: row.posLength(), stopJoinSpell: true, canSkipRound: 4 };
    },
  ],
  [
    EFightType.TYPE_RES_FIGHT,
    setUp => {
      setBattleConfigEquipBoss(setUp, 1, dal.tploader.equipBossTpl.getTplList(2)[0].id());
      return { formationTypeList: [EFormationType.EQUIP_BOSS] };
    },
  ],
  [
    EFightType.TYPE_LEGEND_ARENA,
    setUp => {
      const { HONOR_FIRST: own, pvp: theirs } = EFormationType;
      vi.spyOn(dal.legendArena, 'GetFormationByType').mockReturnValue([own]);
      setBattleConfigLegendArena(setUp, 6, true, { playerId: 5 }, false, { formations: [opponent(theirs, 4)] });
      return { onlySaveFormation: false, enemyPowerAllMap: new Map([[own, 77]]), isReplayAll: true };
    },
  ],
];

test('a mode’s set-up has a background, and enemies for each of its teams', async () => {
  await play();
  for (const [type, fill] of modes) {
    const setUp = setUpOf(type, () => {});
    expect(setUp, EFightType[type]).toMatchObject(fill(setUp));
    expect(setUp.backgroundPath).not.toBe('');
    const sizes = setUp.formationTypeList.map(team => setUp.enemyRoleInfoAllMap.get(team)?.size ?? 0);
    expect(sizes.map(Math.sign), EFightType[type]).toEqual([1]);
  }
});

test('a stage with its own roles offers only those, the fixed ones first; banned roles come last', async () => {
  await play();
  const row = dal.tploader.mysticalTpl.getAllMysticalTpl().find(one => one.fixFormation())!;
  const realm = setUpOf(EFightType.MYSTICAL, one => setBattleConfigMystical(one, row));
  const fixed = uids([...realm.fixRoleInfoAllMap.get(EFormationType.NotSave)!.values()]);
  expect(uids(realm.getRoleList())).toEqual([...fixed.toReversed(), ...elements(row, 'myNpc')]);
  expect(realm.getRoleList(ECampType.NONE, EOutlineType.NONE, true, true)).toHaveLength(row.myNpcLength());
  expect(realm.stopIndexList.length + realm.maxFightRoleNum).toBe(6);

  const [strongest] = uids(dal.role.getRoleList(ECampType.NONE, EOutlineType.NONE, true));
  dal.exorcism.banList = [strongest];
  const boss = setUpOf(EFightType.EXORCISM, one => setBattleConfigExorcism(one, 1));
  expect(uids(boss.getRoleList(ECampType.NONE, EOutlineType.NONE, true)).at(-1)).toBe(strongest);
});

test('who has come far in the exercise land is offered to pass over half of the way', async () => {
  await play();
  const land = dal.exerciseLand;
  const sent = vi.spyOn(land, 'ExerciseLandChallenge').mockImplementation(() => {});
  Object.assign(land, { curFightTier: 1, infos: [{ process: 11, layer: 3, hasReceive: 0 }] });
  setUpOf(EFightType.GUILD_FAIRYLAND, setBattleExerciseLand).startBattle();
  expect([UIRoot.instance.isLoading, sent.mock.calls]).toEqual([false, []]);
  await turn(0.5);
  expect(text('ConfirmWindow')).toMatch(/11.*5/);
  await press('ConfirmWindow BtnOK');
  expect(sent).toHaveBeenCalledWith(true, false);
  const opened = vi.spyOn(WindowKit.instance, 'OpenWindow').mockResolvedValue(undefined);
  land.evtExerciseLandChallengeResp.trigger({ param: 0 });
  expect(opened).toHaveBeenCalledWith(
    EWindowType.EXERCISE_LAND_FASTFIGHT,
    expect.objectContaining({ skipNum: 5, layer: 3 }),
  );
  expect(UIRoot.instance.isLoading).toBe(false);
});

test('after a win of the exercise land that offers a blessing, the next boss waits for the choice', async () => {
  await play();
  const land = dal.exerciseLand;
  const setUp = setUpOf(EFightType.GUILD_FAIRYLAND, setBattleExerciseLand);
  const sent = vi.spyOn(land, 'ExerciseLandFinishShow').mockImplementation(() => {});
  const opened = vi.spyOn(WindowKit.instance, 'OpenWindow').mockResolvedValue(undefined);
  const randomBuff = { process: 3, buffIds: [1] };
  const goOnAfter = (clientShow: number, result: number) => {
    Object.assign(land, { fightInfo: { clientShow, randomBuffs: [randomBuff, { process: 4, buffIds: [] }] } });
    vi.spyOn(dal.battle, 'getTypeFightResultMsgList').mockReturnValue([{ result } as FightResultMsg]);
    setUp.nextServerBattle();
  };
  goOnAfter(2, 1);
  goOnAfter(3, 0);
  goOnAfter(3, 1);
  goOnAfter(4, 1);
  expect(sent.mock.calls.map(([shown]) => shown)).toEqual([2, 3, 4]);
  expect(opened.mock.calls).toMatchObject([[EWindowType.EXERCISE_LAND_SELECT_BUFF, { randomBuff }]]);
});

test('the journey of fate is looked at once for its stage, even when there is nothing to offer', async () => {
  await play({ as: { stage: stageId(4, 6), hasEndedGuide: true } });
  const opened = vi.spyOn(WindowKit.instance, 'OpenWindow').mockResolvedValue(undefined);
  const group = vi.spyOn(dal.fateTravel, 'getCurrentTaskGroupID').mockReturnValue(-1);
  const offers = async () => {
    showCampaignOffers();
    await turn(0.1);
    return opened.mock.calls.filter(([type]) => type === EWindowType.FATE_TRAVEL_AWARD_PREVIEW).length;
  };
  expect(await offers()).toBe(0);
  group.mockReturnValue(1);
  expect(await offers()).toBe(0);
  UserDefault.remove(`SumingHasOpen_${dal.session.playerId}_${dal.fight.stageId}`);
  expect(await offers()).toBe(1);
});
