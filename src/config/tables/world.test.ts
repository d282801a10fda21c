/*
 * Checks that the whole sample world survives packing and loading, and that the tables can still
 * be asked for known rows. The world is packed into bytes, served through the engine's platform
 * and loaded by Tploader, as composed into dal. Then one question per listed table compares a
 * found value with the expected one. Tables without a question are held to a weaker rule: a keyed
 * table must not be empty. The questions lean on ids and counts of the sample world, so changing
 * that content can require changing them too.
 */
import { expect, test } from 'vitest';
import { packWorld } from '#content/compiler/packWorld';
import { world } from '#content/world';
import { dal } from '#core/dal';
import { EHeadResType, EnumVipBenefitCode, EQualityType } from '#enums';
import { startEngine } from '#testing';
import { Keyed } from '../KeyedTable';
import { build, type Table } from '../schema';
import type { TemplateBase } from '../TemplateBase';
import { Tploader } from '../Tploader';
import { registerPacks } from '../testing';

/**
 * Names the members of Tploader that are tables. Other members map to never, which vanishes from
 * the union, so a question about one of them does not compile.
 */
type Member = { [M in keyof Tploader]: Tploader[M] extends TemplateBase ? M : never }[keyof Tploader];
/**
 * Returns the pair instead of asserting, so that the test can gather the answers first and compare
 * them together.
 */
type Question<M extends Member> = (table: Tploader[M]) => readonly [found: unknown, expected: unknown];

/** What the game asks a table, with the row that the sample world must have there. */
const questions: { readonly [M in Member]?: Question<M> } = {
  // Most questions read back a field that was part of the key, which exposes a neighbouring row.
  // Where a lookup may give null, optional chaining yields undefined, and the comparison then
  // fails under the member's name.
  activity: t => [t.getTpl(3).activityId(), 3],
  actHuaDengGirdTpl: t => [t.getGridTpl(5, 20, 1)?.gridIdx(), 20],
  actHuaDengTurnAwardTpl: t => [t.getRoundListForActAndRound(5, 2)[0].round(), 2],
  // Index 6 is the seventh entry; that it holds day 7 shows the list is complete up to there and
  // in order.
  activityBadgeLoginGiftTpl: t => [t.getRewardList(2)[6].day(), 7],
  activityBadgeShopTpl: t => [t.getSpecialReward(2)?.activityId(), 2],
  guiGuFreelyFightTpl: t => [t.getListForActivityId(1)[1].stageId(), 2],
  guiGuFreelyGiftTpl: t => [t.getTplForTypeActId(1, 1)[0].giftType(), 1],
  guiGuFreelyPassportTpl: t => [t.getPassportTplForLevel(1, 5)?.level(), 5],
  guiGuFreelyTaskTpl: t => [t.getTaskListForTypeActivityId(1, 2)[0].module(), 2],
  wishRankTpl: t => [t.getTpl(1)?.beginRank(), 1],
  wishWeeklyCardTpl: t => [t.getWishDayTpl(7, 6)?.day(), 7],

  adventureNewsTpl: t => [t.getTpl(3).level(), 3],
  adventureNewsEventTpl: t => [t.getTpl(9).id(), 9],

  lunJianFengGradeTpl: t => [t.getLunJianFengGradeTpl(22)?.grade(), 22],
  legendArenaGradeTpl: t => [t.getLegendArenaGradeTpl(6)?.id(), 6],
  legendArenaRankRewardTpl: t => [t.getLegendArenaRankRewardByType(6, 1)?.grade(), 6],
  godFightReward: t => [t.getGodFightReward(0, 2, 4).rank(), 4],
  heavenEarthTpl: t => [t.getTplByGroup(6)?.group(), 6],
  heavenEarthGroupTpl: t => [t.getTpl(6).id(), 6],
  honorHouseRankRewardTpl: t => [t.getRewardList()[0].beginRank(), 1],

  demonBossTpl: t => [t.getDemonBossTpl(11).bossId(), 11],
  demonBossLayerRankTpl: t => [t.getDemonBossLayerBox(2, 1)?.rank(), 1],
  // Compares the full list, so a page that is missing, repeated or out of order fails.
  equipBossGroupTpl: t => [t.getPageList().map(group => group.page()), [1, 2, 3, 4]],
  equipBossTpl: t => [t.getTplList(2)[0].group(), 2],

  climbTpl: t => [t.getTpl(2, 30).layer(), 30],
  // The answer is a pair of current and next level. At layer 0 nothing is reached yet, so the row
  // is expected in second place.
  climbAttrTpl: t => [t.getLayerTpl(-1, 0)[1]?.type(), -1],
  climbAchievementTpl: t => [t.getTpl(2).id(), 2],
  climbUnlockTpl: t => [t.getTpl(5).type(), 5],

  // Looked up by name, and the answer is the number itself, not a row.
  constantTpl: t => [t.getConstantValue('hang.up.money.time'), 60],

  destinyGridTpl: t => [t.getDestinyGridTpl(1_501_041).suitId(), 1],
  destinyGridMainTpl: t => [t.getDestinyGridMainTpl(11).id(), 11],
  // The id that comes back is not the 101 asked for: it belongs to the attribute information, not
  // to the key.
  destinyGridExtraTpl: t => [t.getAttrInfoById(101).id, 1],
  destinyGridResolveTpl: t => [t.getConfigByResolveIdAndLevel(1, 2)?.level(), 2],
  destinyGridSuitTpl: t => [t.getConfigBySuitIdAndQuality(2, EQualityType.DONGFU)?.suitId(), 2],

  // Both lists are indexed by level number, so [2] and [1] mean main level 2 and sub-level 1, not
  // the third and second entries.
  endlessLevelTpl: t => [t.getEndlessLevelList()[2].subLevelList[1].subLevel, 1],
  endlessTowerTpl: t => [t.getEndlessTowerTpl(2, 7)?.showLayer(), 7],

  rolePosOpenTpl: t => [t.getRolePosTpl(0, 1)?.pos(), 1],
  // No role has such entries yet.
  roleEquipAdditionTpl: t => [t.getRoleEquipAdditionTpl(1), null],
  roleEquipAttributeTpl: t => [t.getRoleEquipAttributeTpl(1_400_011)?.quality(), 1],
  roleEquipCampTpl: t => [t.getRoleEquipCampTpl(1, EQualityType.XIANREN)?.camp(), 1],
  // Answers with the highest level as a number; adding or removing intensify rows for this key
  // moves it.
  roleEquipIntensifyTpl: t => [t.getRoleEquipIntensifyMax(11), 15],
  roleEquipResonanceTpl: t => [t.getRoleResonanceTplForID(1)?.id(), 1],
  roleEquipSuitTpl: t => [t.getRoleEquipSuitTpl(2)?.id(), 2],

  eraCharacterTpl: t => [t.getEraCharacterTpl(1).characterId(), 1],
  eraFightTpl: t => [t.getEraMapFightTpl(102, 3)?.fightId(), 3],
  eraStageReward: t => [t.getBoxStatus(2, 4001)?.boxId(), 2],
  eraStageTpl: t => [t.getEarStageTplByStageId(4002).stageId(), 4002],

  // Reads a field of each row, which fixes the number of lines and their order along with the
  // values.
  fateTravel: t => [t.getRewardGroupList(1).map(line => line.rewardType()), [1, 2]],
  fateTravelReward: t => [t.getTaskGroupList(3)[0].taskGroupID(), 3],
  fateTravelTask: t => [t.getTaskListForTaskGroupID(3)[0].groupID(), 3],

  formationRecommend: t => [t.getListForType(1)[0].type(), 1],
  formationRecommendGiftTpl: t => [t.getTpl(2_940_000).id(), 2_940_000],

  gatePassRechargeTpl: t => [t.getTpl(2, 2)?.kind(), 2],
  gatePassTpl: t => [t.getTpl(1, 1)[0].period(), 1],
  growFundRechargeTpl: t => [t.getTpl(3)?.id(), 3],
  growFundTpl: t => [t.getFundListForType(2)[0].type(), 2],
  // Looks at the end of the list: a month that is cut short or out of order would not finish on
  // day 30.
  monthFunRewardsTpl: t => [t.getTpl(2).at(-1)?.day(), 30],
  monthFunTpl: t => [t.getTpl(2)[0].type(), 2],

  limitGiftGearTpl: t => [t.getTpl(1).id(), 1],
  limitGiftShopTpl: t => [t.getTpl(2).id(), 2],
  limitGiftTpl: t => [t.getTpl(2).id(), 2],
  limitGiftV2: t => [t.getTpl(2).id(), 2],
  weekMonthGiftTpl: t => [t.getTpl(3)[0].type(), 3],
  recommendGiftTpl: t => [t.getListByType(3)?.[0].type(), 3],
  // Feeds the switch of row 1 back into the table, so the question holds whatever that switch is
  // called.
  giftOpenState: t => [t.getOpenStatus(t.getGiftOpenTpl(1).switch()), true],

  roleWeaponTpl: t => [t.getWeaponForRole(1001)?.roleID(), 1001],
  godWareTpl: t => [t.getGodWareTpl(1_600_001).id(), 1_600_001],
  godwareSoulTpl: t => [t.getConfigByGodwareIdAndLevel(1_600_001, 5)?.level(), 5],

  // Nothing but their quality limits the levels of roles.
  roleLevelLimitTpl: t => [t.getRoleLevelLimitList(), []],
  roleTalentTpl: t => [t.getRoleTalentTpl(1001, 2).qualityLevel(), 2],
  roleTrainTpl: t => [t.getRoleTrainTpl(5, 3).qualityLevel(), 3],
  talent: t => [t.getListByPos(2)[0].pos(), 2],
  talentLevelTpl: t => [t.getTpl(2, 3)?.level(), 3],
  preachAreaTpl: t => [t.getPreachAreaTplByPos(9)?.pos(), 9],

  // Asks the table for its own top level and hands it back, so the question survives a change in
  // the number of levels.
  guildTpl: t => [t.checkMaxLevelState(t.getMaxLevel()), true],
  // Tests just that a value is set, since the number itself carries no meaning here.
  guildLogTpl: t => [t.getGuildLogTpl(1).tips() !== 0, true],
  guildMissionTpl: t => [t.getTplByLevel(2, 3)?.level(), 3],
  guildHelpAwardTpl: t => [t.getAwardTplById(11)?.id(), 11],
  guildWishV2Tpl: t => [t.getSelectConfig(1, 2, 0)?.job(), 2],
  guildWishAttrTpl: t => [t.getBaseAttriButeByLevelAndIndex(1, 0)?.attributeLength(), 1],

  kunLunTpl: t => [t.getKunLunBossByGuildLevel(1)?.guildLevel(), 1],
  // Goes two steps into nested data: the first damage reward of boss 6 must itself hold two
  // rewards.
  kunLunDamageRewardTpl: t => [t.getKunLunDamageRewardByBossId(6)?.damageReward(0)?.rewardsLength(), 2],
  guildExorcismBossTpl: t => [t.getTpl(2).id(), 2],
  guildExorcismAwardTpl: t => [t.getListByStage(2, '1')[0].stepId(), 2],
  exerciseLandGroupTpl: t => [t.getTpl(12)?.id(), 12],
  exerciseLandBossTpl: t => [t.getTpl(3, 9)?.group(), 3],
  exerciseLandBuffTpl: t => [t.getTpl(2)?.id(), 2],
  // The highest stage must lead to a row, and in the sample world that is row 6.
  lunjiantaiDwTpl: t => [t.getTplByStage(t.getMaxStage())?.id(), 6],
  lunjiantaiAwardTpl: t => [t.getListByMark('1')[0].stepId(), 6],
  lunjiantaiWzTpl: t => [t.getTpl(30).id(), 30],

  homeAchievenment: t => [t.getTpl(2)?.id(), 2],
  homeBuild: t => [t.getBuildTpl(12)?.index(), 12],
  homeGodResonanceMapTpl: t => [t.getLevelTpl(100, 2)?.level(), 2],
  homeRaffleAwardTpl: t => [t.getTpl(2)?.id(), 2],
  // Reads the map directly; its keys are three numbers joined by underscores.
  homeRaffleTpl: t => [t.showMap.get('3_0_1'), 1],
  homeSecretPlaceMapTpl: t => [t.getPoint(11, 1)?.pointId(), 11],
  homeSkillTpl: t => [t.getSkillLevelTpl(6, 1)?.level(), 1],

  itemTpl: t => [t.getItem(30_010)?.id(), 30_010],
  resourceTpl: t => [t.getResourceTpl(EHeadResType.LING_SHI).id(), EHeadResType.LING_SHI],
  resTpl: t => [t.getTpl(103)?.id(), 103],
  recoverResourceTpl: t => [t.getRecoverResourceTpl(31).id(), 31],
  attributeTpl: t => [t.getAttributeTpl(2001).id(), 2001],
  goodsGiftPackTpl: t => [t.getGoodsGiftPackTpl(1_000_012).id(), 1_000_012],

  // The expected 10 is the top level of the sample world, so a new level there changes this line.
  league: t => [t.getTpl(t.getMaxLevel())?.level(), 10],
  // Takes no key: the table answers with one fixed row.
  leagueHegeStageTpl: t => [t.getTpl().id(), 1],
  leagueHegeStageRankTpl: t => [t.tplList(1, 1)?.[0].gameType(), 1],

  // The key is the Chinese command word as scripts write it, so this also shows that such text
  // survives packing as a key.
  scriptFuncTpl: t => [t.getScriptFuncConfigTpl('开战').funcName(), 'fight'],
  dialogTpl: t => [t.getDialogDataTpl(1_200_100).id(), 1_200_100],
  mapConfigTpl: t => [t.getMapConfigTpl(1001).mapId(), 1001],
  mapEventTpl: t => [t.getMapEventByMapIdEventID(1001, 1).funcDescLength() > 0, true],
  mapResourceTpl: t => [t.getMapResourceById(2000).id(), 2000],

  miniGameChapterTpl: t => [t.getTplByMapId(2001)?.mapId(), 2001],
  miniGameStageTpl: t => [t.getOrderTpl(2, 3)?.stageOrder(), 3],
  miniGameStageProgressRewardTpl: t => [t.getListByChapterId(2)[0].chapterId(), 2],
  miniGameSpellTpl: t => [t.getTpl(2).id(), 2],
  dogPointsTpl: t => [t.getTpl(1).id(), 1],

  functionOpenTpl: t => [t.getFunctionOpenTpl(504).id(), 504],
  resWayInfoTpl: t => [t.getResWayInfoTpl(10_000).id(), 10_000],
  // The key joins two numbers, and the first way it lists is 10_000, the same id that the line
  // above looks up in resWayInfoTpl.
  resWayTpl: t => [t.getResWayTpl('0_3').way(0), 10_000],

  // Guards the upper end: the level that the table reports as its maximum must have a row of its
  // own.
  unitExpTpl: t => [t.getExpInfo(t.maxLevel)?.level(), t.maxLevel],
  headTpl: t => [t.getHeadTplDataById(1)?.id(), 1],
  designationTpl: t => [t.getDesignationById(2)?.titleID(), 2],

  gmRuleTpl: t => [t.getGmRule(EnumVipBenefitCode.FREE_FAST_IDLES, 1002)?.vipLevel(), 1002],
  // The whole comma-separated text is the key, not the single numbers in it.
  gmVipTpl: t => [t.getTplByPackageBuy('1002,1006').packageBuy(), '1002,1006'],
  contractRuleTpl: t => [t.getRule(102, EnumVipBenefitCode.IDLE_GAINS)?.contractId(), 102],
  contractTpl: t => [t.getContractTplById(201)?.id(), 201],
  vipRewardTpl: t => [t.getVipRewardTpl(2)?.id(), 2],
  vipRuleTpl: t => [t.getVipRule(EnumVipBenefitCode.IDLE_TIME, 2)?.vipLevel(), 2],
  vipTpl: t => [t.getTpl(2).id(), 2],
  privilegeRuleTpl: t => [t.getTplById(2).id(), 2],

  topRankGradeTpl: t => [t.getTpl(2)?.id(), 2],
  topRankTaskTpl: t => [t.getTplBySubTypeAndGradeId(3, 2)?.subType(), 3],
  rankConfigTpl: t => [t.getTpl(102).rankType(), 102],
  rankRewardTpl: t => [t.getTplList(102)[0].type(), 102],
  experienceRankMailTpl: t => [t.getTpl(1, 51)?.rank(), 51],

  dailyGiftTpl: t => [t.getDailyDealList(5)[0].type(), 5],
  integralGiftTpl: t => [t.getTpl(2).times(), 2],
  payGiftTpl: t => [t.getTpl(1).id(), 1],
  // Stage 2 must give its three days in rising order, with nothing else among them.
  firstRechargeTpl: t => [t.getStageList(2).map(row => row.day()), [1, 2, 3]],
  rechargePriceTpl: t => [t.getTpl(5)?.rechargeId(), 5],
  rechargeTpl: t => [t.getTpl(5).id(), 5],

  reclaimStageChapterTpl: t => [t.getReclaimStageChapterTpl(2)?.id(), 2],
  reclaimStageDataTpl: t => [t.getReclaimStageDataTpl(2)?.id(), 2],
  reclaimStageMapTpl: t => [t.getReclaimStageMapTpl(t.getReclaimMapMax())?.id(), 3],
  reclaimCollectTpl: t => [t.getReclaimCollectTpl(1)?.needCount(), 3],

  // Two rows are expected, and both must be of the camp asked for.
  recruitTpl: t => [t.getRecruitConfigsBuyTypeAndCamp(3, 1).map(row => row.camp()), [1, 1]],
  recruitPoolTpl: t => [t.getRecruitPoolList(['1_0'])[0].poolType(), 1],
  recruitAchievementTpl: t => [t.getRecruitAchievementTpl(2).id(), 2],
  recruitRecommendTpl: t => [t.getRecruitRecommendTpl(2).id(), 2],
  // The row is found by its own id, 1, and belongs to activity 3; the two numbers differ on
  // purpose of the key.
  recruitWishReplaceTpl: t => [t.getTpl(1).activityId(), 3],
  activityRecruitPoolTpl: t => [t.getPoolTplForAct(1, 10)?.recruitNumber(), 10],
  actChooseRoleTpl: t => [t.getActTpl(3)?.actId(), 3],
  actExclusiveGiftTpl: t => [t.getActGiftList(3, 1001)?.roles(0), 1001],

  returnRuinsStageTpl: t => [t.getTplDataById(2)?.id(), 2],
  returnRuinsWavesTpl: t => [t.getReturnRuinsWaveTpl(2, 3)?.waveId(), 3],
  returnShopTpl: t => [t.getReturnRuinsShopTpl(2)?.id(), 2],

  soundTpl: t => [t.getSoundTpl(1001)?.id(), 1001],
  roleTpl: t => [t.getRoleTpl(1001)?.id(), 1001],
  campAttributeTpl: t => [t.getListByType(2)?.[0].type(), 2],
  roleBooksTpl: t => [t.getRoleBooksConfigByRoleId(1001)[0].roleId(), 1001],

  shopGoodsTpl: t => [t.getGoodsList(2)[0].shopId(), 2],
  shopTpl: t => [t.getShopTpl(2).id(), 2],

  normalSignTpl: t => [t.getFinalForRound(2)?.round(), 2],
  // Row 1 can be next at time 0 only because its own time lies above zero; a row at zero would
  // already have passed.
  noviceSignTimeTpl: t => [t.getNextTpl(0)?.id(), 1],
  noviceSignTpl: t => [t.getListByType(1).map(row => row.day()), [1, 2, 3, 4, 5, 6, 7]],

  roleSpellAttributeTpl: t => [t.getRoleSpellTpl(2).level(), 2],
  roleSpellTpl: t => [t.getRoleSkillTpl(100_111).id(), 100_111],
  buffTpl: t => [t.getBuffTpl(501)?.buffId(), 501],
  // Gives a bare attribute number for the buff, not a row.
  buffImmuneTpl: t => [t.getBuffImmuneAttr(501), 3001],

  loadingBgTpl: t => [t.getLoadingBgList()[0].loadingBg(), 'loading01'],
  stageDataTpl: t => [t.getTileMapStageList(2, 10)?.stagename(), '2-10'],
  // The key 1002 is not the row's id, which is 2, so this shows which field the lookup goes by.
  stageMapInfoTpl: t => [t.getStageMapInfoTpl(1002).id(), 2],
  stageMissionTpl: t => [t.getStageMissionTpl(1).id(), 1],
  stageRewardTpl: t => [t.getStageTargetReward(5).id(), 5],
  npcInstance: t => [t.getTpl(1_200_111).id(), 1_200_111],
  mysticalTpl: t => [t.getTpl(2)?.stageId(), 2],

  limitTaskOpenTpl: t => [t.getTpl(40).id(), 40],
  // Final rewards are sorted to the front, so the first row must carry the flag.
  limitTaskRecruitTpl: t => [t.getRewardList(40)[0].finalFlag(), true],
  limitTaskTpl: t => [t.getTpl(1).id(), 1],
  monthTaskSelectRewardTpl: t => [t.getTpl(2)?.id(), 2],
  monthTaskTpl: t => [t.getMonthGroupList(), [1, 2, 3]],
  sevenChallengeTaskTpl: t => [t.getTpl(2_930_000).id(), 2_930_000],
  sevenDayChallengeTpl: t => [t.getTpl(2).id(), 2],
  // Day 1 is asked for and day 8 found, because goods of this type are stored seven days later.
  sevenDayChallengeGoodTpl: t => [t.getGoodList(2, 1, 3)[0].day(), 8],
  missionTpl: t => [t.getMissionTpl(1_200_001).id(), 1_200_001],

  // The placeholder must still be in the text, as it is filled in after the lookup.
  uiLang: t => [t.getLang('home_open_tip_1')?.includes('{1}'), true],
  // Settles for the type of the answer, so the wording can change freely.
  desTpl: t => [typeof t.getDesc(1), 'string'],
  // Ids are strings in this table, unlike the numeric ones around it.
  ruleTpl: t => [t.getGuildLogTpl('hedaoshufa1').id(), 'hedaoshufa1'],

  // The arguments are stage, chapter and difficulty: even at stage 1 the range of chapter 3 must
  // fit.
  xuanYuanChapterTpl: t => [t.getChapterTpl(1, 3, 3)?.chapter(), 3],
  xuanyuanNpcData: t => [t.getTplForOutlineLevel(2, 38)?.outline(), 2],
  xuanYuanBuffTpl: t => [t.getBuffTplForID(2)?.id(), 2],
  xuanYuanGoodsTpl: t => [t.getTpl(2).id(), 2],
  xuanyuanNpcArray: t => [t.getTpl(2).id(), 2],
  xuanYuanNpcTpl: t => [t.getTpl(1111).id(), 1111],
};

test('every table of the sample world answers the game', async () => {
  const engine = startEngine();
  const { packs } = packWorld(world);
  // Serves the packed bytes by address. This works because registerPacks makes each address equal
  // to the pack's name, and it must be in place before the templates load.
  engine.platform.answer = ({ url }) => packs[url];
  registerPacks(packs);
  // The order matters: the loader is composed into dal, dal is initialised, and only then can the
  // templates be requested from it.
  dal.compose({ tploader: Tploader });
  dal.init();
  await dal.tploader.loadTemplates();
  // Checked before the questions, so that a failed load shows its own error instead of a series of
  // wrong answers.
  expect(dal.tploader.loadError).toBeUndefined();

  const members = Object.keys(questions) as Member[];
  // The type parameter ties the question to the table of the same member; with a plain union the
  // compiler could not match the two. The assertion is sound because the members come from the
  // keys of questions.
  const ask = <M extends Member>(member: M) => questions[member]!(dal.tploader[member]);
  const answers = members.map(member => [member, ...ask(member)] as const);
  // One comparison for the whole list, with names on both sides, so a single run shows each table
  // that answers wrongly.
  expect(answers.map(([member, found]) => [member, found])).toEqual(
    answers.map(([member, , wanted]) => [member, wanted]),
  );

  // Builds a buffer with an empty root of the same schema as a yardstick: a table whose buffer is
  // no longer than that holds no rows.
  const isEmpty = ({ buffer, root }: Keyed<Table>) => buffer.length <= build(root, {}).length;
  const others = Object.entries(dal.tploader).filter(([member]) => !(member in questions));
  // Loader members that are not keyed tables have no buffer to measure and are passed over.
  // Comparing names instead of a count makes a failure say which tables are empty.
  expect(others.filter(([, table]) => table instanceof Keyed && isEmpty(table)).map(([member]) => member)).toEqual([]);
});
