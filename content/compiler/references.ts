import type { ConfigFile } from '#config/configFiles';
import type { tpl } from '#config/schema';
import { EFunctionOpenType } from '#enums';

/**
 * What a field names: rows of a file by their keys or by another field (`file.field`), a window, things written as
 * `kind_id_amount`, or conditions written as `kind_value`. Numbers in a text may be joined by `,` or `|`, and each may
 * have more behind a `_`; 0 names nothing.
 */
type Target =
  | ConfigFile
  | 'contractRule.id'
  | 'demonBossLayerRank.layer'
  | 'destinyGridResolve.resolveId'
  | 'destinyGridSuit.suitId'
  | 'earStage.mapId'
  | 'fateTravel.rewardGroupID'
  | 'homeBuild.index'
  | 'recruitPool.poolType'
  | 'rechargePrice.rechargeId'
  | 'roleEquipIntensify.intensifyId'
  | 'stageMapInfo.id'
  | 'window'
  | 'conditions'
  | 'things';

const price = 'rechargePrice.rechargeId';

export const references = {
  ActChooseRoleTpl: { gifts: 'role', giftDefault: 'role', actId: 'activity' },
  ActExclusiveGiftTpl: { giftIds: 'guiGuFreelyGift', roles: 'role', actId: 'activity' },
  ActHuaDengStreetGridTpl: { actId: 'activity' },
  ActHuaDengStreetTurnAwardTpl: { actId: 'activity' },
  ActivityBadgeLoginGiftTpl: { activityId: 'activity' },
  ActivityBadgeShopTpl: { activityId: 'activity' },
  ActivityRecruitPoolTpl: { recruitId: 'recruit', actId: 'activity' },
  ActivityTpl: { showRole: 'role' },
  AdventureNewsTpl: { stage: 'stageData' },
  ArenaGradeTpl: { winTimesReward: 'things' },
  AttributeInfo: { id: 'attribute' },
  BuffImmuneTpl: { attr: 'attribute', immuneBuffs: 'buff' },
  ChatGuildHelpAwardTpl: { reward: 'things' },
  ClimbTpl: { npc: 'npcInstance', failDialog: 'dialog', successDialog: 'dialog', fightBg: 'mapConfig' },
  ContractTpl: { recharge: 'rechargePrice' },
  DailyGiftTpl: { rechargeId: price },
  DemonBossTpl: { npcId: 'npcInstance', layer: 'demonBossLayerRank.layer' },
  DesignationTpl: { resway: 'reswayInfo' },
  DestinyGridSuitTpl: { serverSkill: 'roleSkill' },
  DestinyGridTpl: {
    id: 'item',
    resolveId: 'destinyGridResolve.resolveId',
    suitId: 'destinyGridSuit.suitId',
    mainAttrId: 'destinyGridMain',
  },
  EndlessTowerTpl: { recruitId: 'recruit' },
  EquipBossGroupTpl: { costEnergyId: 'recoverResource' },
  EquipBossTpl: {
    condition: 'conditions',
    group: 'equipBossGroup',
    npc: 'npcInstance',
    npc2: 'npcInstance',
    npc3: 'npcInstance',
    recommendId: 'formationRecommend',
  },
  EraCharacterTpl: { characterOpenNeed: 'conditions' },
  EraMapFightTpl: { npcList: 'npcInstance', mapName: 'earStage.mapId' },
  EraStageRewardTpl: { characterId: 'earCharacter', stageId: 'earStage' },
  EraStageTpl: { characterId: 'earCharacter', openStageNeed: 'conditions' },
  ExerciseLandBossTpl: { npcs: 'npcInstance', group: 'exerciseLandBossGroup' },
  ExerciseLandBuffTpl: { spellID: 'roleSkill' },
  FateTravelRewardTpl: { rewardGroupID: 'fateTravel.rewardGroupID' },
  FateTravelTaskTpl: { jumpPath: 'reswayInfo' },
  FateTravelTpl: { rechageID: 'rechargePrice' },
  FirstRechargeTpl: { rechargeId: price },
  FormationRecommendGiftTpl: { recommendId: 'formationRecommend' },
  FormationRecommendTpl: { formations: 'role' },
  GatePassRechargeTpl: { rechargeId: price },
  GmRuleTpl: { vipLevel: 'gmVip' },
  GmVipTpl: { rechargeId: price, shopId: 'shop' },
  GodFightRewardTpl: { heaId: 'headPicFrame', titleId: 'designation' },
  GodWareSoulTpl: { godWareId: 'godWare', skill: 'roleSkill', serverSkill: 'roleSkill' },
  GodWareTpl: { id: 'item' },
  GrowFundRechargeTpl: { rechargeId: price },
  GrowFundTpl: { giftId: 'growFundRecharge' },
  GuiGuFreelyFightTpl: { activityId: 'activity', npc: 'npcInstance', npcSelf: 'npcInstance', npcFix: 'npcInstance' },
  GuiGuFreelyGift: { activityId: 'activity', rechargeId: price },
  GuiGuFreelyPassPort: { activityId: 'activity' },
  GuiGuFreelyTask: { activityId: 'activity', jumpPath: 'reswayInfo', beforeId: 'guiGuFreelyTask' },
  GuildExorcismBossTpl: { bossFormation: 'npcInstance', recommendId: 'formationRecommend' },
  GuildMissionTpl: { jumpPath: 'reswayInfo', privilege: 'contractRule.id' },
  GuildWishV2Tpl: { needPreId: 'guildWishV2' },
  HeavenEarthGroupTpl: { title: 'designation' },
  HeavenEarthTpl: { group: 'heavenEarthGroup', npc: 'npcInstance' },
  HomeGodResonanceMapTpl: { connectPoint: 'homeGodResonanceMap', roleId: 'role', skill: 'roleSkill' },
  HomeMainBuildLevelTpl: { unlockBuildIndex: 'homeBuild.index' },
  HomeRaffleTpl: { show: 'things' },
  HomeSkillLevelTpl: { skillId: 'roleSkill', passiveSkill: 'roleSkill', unlockSkillList: 'homeSkill' },
  HomeSkillTpl: { mainSkillId: 'homeSkill', openConditions: 'conditions' },
  KunLunTpl: { showId: 'npcInstance', formation: 'npcInstance' },
  LegendArenaGradeTpl: { openStage: 'stageData' },
  LimitGiftShopTpl: { rechargeId: 'rechargePrice' },
  LimitTaskOpenTpl: { tasks: 'limitTask', condition: 'conditions', param: 'item' },
  LimitTaskRecruitPoolTpl: { limitId: 'limitTaskOpen' },
  MiniGameChapterTpl: { mapId: 'mapConfig', condition: 'conditions' },
  MiniGameSpellTpl: { selfNpc: 'npcInstance', emeryNpc: 'npcInstance', spellId: 'roleSkill', fightBg: 'mapConfig' },
  MiniGameStageProgressRewardTpl: { chapterId: 'miniGameChapter' },
  MiniGameStageTpl: { chapterId: 'miniGameChapter', condition: 'conditions' },
  MissionTpl: { beforeId: 'mission', jumpPath: 'reswayInfo' },
  MonthFundTpl: { rechargeId: price },
  MonthTaskTpl: { jumpPath: 'reswayInfo', beforeId: 'monthTask' },
  MysticalDictTpl: {
    postwarDialog: 'dialog',
    npcList: 'npcInstance',
    myNpc: 'npcInstance',
    condition: 'conditions',
    fixFormation: 'npcInstance',
  },
  NpcInstanceTpl: { roleId: 'role', skill: 'roleSkill', passiveSkill: 'roleSkill' },
  PayGiftTpl: { rechargeId: price },
  PropTpl: { giftShow: 'things' },
  ReclaimStageChapterTpl: { mapId: 'reclaimStageMap', spellId: 'roleSkill' },
  ReclaimStageDataTpl: {
    chapterId: 'reclaimStageChapter',
    npc: 'npcInstance',
    mission: 'stageMisson',
    preStageId: 'reclaimStageData',
  },
  RecommendGiftTpl: { rechageId: 'rechargePrice' },
  RecoverResourceTpl: { jumpId: 'reswayInfo' },
  RecruitAchievementTpl: { beforeId: 'recruitAchievement' },
  RecruitRecommendTpl: { roleIdChaojia: 'role', roleIdJia: 'role' },
  RecruitTpl: { itemId: 'item', poolType: 'recruitPool.poolType', condition: 'conditions', roleIdNum: 'role' },
  RecruitWishReplaceTpl: {
    recruitId: 'recruit',
    cards: 'item',
    preview: 'things',
    topPreView: 'item',
    activityId: 'activity',
  },
  ResWayInfoTpl: { windowType: 'window' },
  ResWayTpl: { way: 'reswayInfo' },
  ReturnRuinsStageTpl: { bossId: 'npcInstance' },
  ReturnRuinsWavesTpl: { stageId: 'returnStage', npcList: 'npcInstance' },
  RoleBooksTpl: { roleId: 'role' },
  RoleEquipTpl: { awakeId: 'item', intensifyId: 'roleEquipIntensify.intensifyId' },
  RoleSkillBuffInfo: { buffId: 'buff' },
  RoleSkillTpl: { skillGroup: 'roleSkill', triggerNeedBuffs: 'buff' },
  RoleTalentTpl: { roleId: 'role' },
  RoleTpl: {
    skill: 'roleSkill',
    passiveSkill: 'roleSkill',
    skybookId: 'godWare',
    talentId: 'talent',
    destinyId: 'item',
    recommendId: 'formationRecommend',
  },
  RoleWeaponLevelTpl: { skillID: 'roleSkill', serverSkillId: 'roleSkill', replaceSkillId: 'roleSkill' },
  RoleWeaponTpl: { roleID: 'role' },
  ServerSkillInfo: { otherSkillId: 'roleSkill', skillId: 'roleSkill' },
  SevenChallengeTaskTpl: { jumpPath: 'reswayInfo' },
  SevenDayChallengeGoodTpl: { rechargeId: 'rechargePrice' },
  ShopGoodsTpl: { shopId: 'shop' },
  ShopTpl: { flushPrice: 'things' },
  SkillAttrAddInfo: { id: 'attribute' },
  SoundTpl: { id: 'role' },
  StageDataTpl: {
    mapid: 'stageMapInfo.id',
    npc: 'npcInstance',
    npc2: 'npcInstance',
    npc3: 'npcInstance',
    mission: 'stageMisson',
    drop: 'things',
  },
  TalentTpl: { skillId: 'roleSkill' },
  TopRankGardeTpl: { tasks: 'topRankTask', gradeTaskId: 'topRankTask' },
  TopRankTaskTpl: { gradeId: 'topRankGrade' },
  WeekMonthGiftTpl: { rechargeId: price },
  WishRankListTpl: { activityId: 'activity' },
  WishWeeklyCardTpl: { actId: 'activity' },
  XuanYuanNpcArrayTpl: { npcs: 'role', npcs2: 'role' },
  XuanYuanNpcTpl: { roleId: 'role' },
} as const satisfies {
  readonly [T in keyof typeof tpl]?: { readonly [F in keyof (typeof tpl)[T]['fields']]?: Target };
};

/** Kind and first value of a condition in records of their own shape. */
export const conditions = {
  FunctionOpenConditionInfo: ['type', 'value'],
  ShopTpl: ['openType', 'openCondition'],
} as const satisfies {
  readonly [T in keyof typeof tpl]?: readonly [
    kind: keyof (typeof tpl)[T]['fields'],
    value: keyof (typeof tpl)[T]['fields'],
  ];
};

/**
 * For each kind of condition, the file whose rows its first value names. A condition that names a missing row could
 * never be met.
 */
export const asked: { readonly [K in EFunctionOpenType]?: ConfigFile } = {
  [EFunctionOpenType.STAGE]: 'stageData',
  [EFunctionOpenType.MINI_GAME]: 'miniGameStage',
  [EFunctionOpenType.CARD]: 'contract',
};

/** Kind and id of a thing in records of their own shape. */
export const things = {
  ConsumeInfo: [['type', 'id']],
  LimitTaskRecruitPoolTpl: [['itemType', 'itemId']],
  RecruitPoolTpl: [['itemType', 'itemId']],
  RewardInfo: [['type', 'id']],
  ShopGoodsTpl: [
    ['resType', 'resId'],
    ['goodsType', 'goodsId'],
  ],
  XuanYuanGoodsTpl: [['goodsType', 'goodsID']],
} as const satisfies {
  readonly [T in keyof typeof tpl]?: readonly (readonly [
    type: keyof (typeof tpl)[T]['fields'],
    id: keyof (typeof tpl)[T]['fields'],
  ])[];
};
