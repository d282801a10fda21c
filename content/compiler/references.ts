import type { ConfigFile, tpl } from '#config/schema';

/**
 * What a field names: rows of a file by their keys or by another field (`file.field`), a window, or things written as
 * `kind_id_amount`. Numbers in a text may be joined by `,` or `|`; 0 names nothing.
 */
type Target =
  ConfigFile | 'rechargePrice.rechargeId' | 'stageMapInfo.id' | 'destinyGridResolve.resolveId' | 'window' | 'things';

const price = 'rechargePrice.rechargeId';

export const references = {
  ActChooseRoleTpl: { gifts: 'role', giftDefault: 'role' },
  ActExclusiveGiftTpl: { giftIds: 'guiGuFreelyGift', roles: 'role' },
  ActivityRecruitPoolTpl: { recruitId: 'recruit' },
  AdventureNewsTpl: { stage: 'stageData' },
  ArenaGradeTpl: { winTimesReward: 'things' },
  AttributeInfo: { id: 'attribute' },
  BuffImmuneTpl: { attr: 'attribute', immuneBuffs: 'buff' },
  ChatGuildHelpAwardTpl: { reward: 'things' },
  ClimbTpl: { npc: 'npcInstance', failDialog: 'dialog', successDialog: 'dialog' },
  ContractTpl: { recharge: 'rechargePrice' },
  DailyGiftTpl: { rechargeId: price },
  DemonBossTpl: { npcId: 'npcInstance' },
  DestinyGridSuitTpl: { serverSkill: 'roleSkill' },
  DestinyGridTpl: { id: 'item', resolveId: 'destinyGridResolve.resolveId' },
  EquipBossGroupTpl: { costEnergyId: 'recoverResource' },
  EquipBossTpl: { group: 'equipBossGroup', npc: 'npcInstance', npc2: 'npcInstance', npc3: 'npcInstance' },
  EraMapFightTpl: { npcList: 'npcInstance' },
  ExerciseLandBossTpl: { npcs: 'npcInstance' },
  ExerciseLandBuffTpl: { spellID: 'roleSkill' },
  FateTravelTpl: { rechageID: 'rechargePrice' },
  FirstRechargeTpl: { rechargeId: price },
  FormationRecommendTpl: { formations: 'role' },
  GatePassRechargeTpl: { rechargeId: price },
  GmVipTpl: { rechargeId: price, shopId: 'shop' },
  GodFightRewardTpl: { heaId: 'headPicFrame', titleId: 'designation' },
  GodWareSoulTpl: { godWareId: 'godWare', skill: 'roleSkill', serverSkill: 'roleSkill' },
  GodWareTpl: { id: 'item' },
  GrowFundRechargeTpl: { rechargeId: price },
  GuiGuFreelyFightTpl: { activityId: 'activity', npc: 'npcInstance', npcSelf: 'npcInstance' },
  GuiGuFreelyGift: { activityId: 'activity', rechargeId: price },
  GuiGuFreelyPassPort: { activityId: 'activity' },
  GuiGuFreelyTask: { activityId: 'activity', jumpPath: 'reswayInfo' },
  GuildExorcismBossTpl: { bossFormation: 'npcInstance' },
  GuildMissionTpl: { jumpPath: 'reswayInfo' },
  HomeGodResonanceMapTpl: { connectPoint: 'homeGodResonanceMap', roleId: 'role', skill: 'roleSkill' },
  HomeSkillLevelTpl: { skillId: 'roleSkill', passiveSkill: 'roleSkill' },
  KunLunTpl: { showId: 'npcInstance', formation: 'npcInstance' },
  LegendArenaGradeTpl: { openStage: 'stageData' },
  LimitTaskOpenTpl: { tasks: 'limitTask' },
  LimitTaskRecruitPoolTpl: { limitId: 'limitTaskOpen' },
  MiniGameStageTpl: { chapterId: 'miniGameChapter' },
  MissionTpl: { beforeId: 'mission', jumpPath: 'reswayInfo' },
  MonthFundTpl: { rechargeId: price },
  MonthTaskTpl: { jumpPath: 'reswayInfo' },
  MysticalDictTpl: { postwarDialog: 'dialog', npcList: 'npcInstance', myNpc: 'npcInstance' },
  NpcInstanceTpl: { roleId: 'role', skill: 'roleSkill', passiveSkill: 'roleSkill' },
  PayGiftTpl: { rechargeId: price },
  PropTpl: { giftShow: 'things' },
  ReclaimStageChapterTpl: { mapId: 'reclaimStageMap', spellId: 'roleSkill' },
  ReclaimStageDataTpl: { chapterId: 'reclaimStageChapter', npc: 'npcInstance', mission: 'stageMisson' },
  RecoverResourceTpl: { jumpId: 'reswayInfo' },
  RecruitAchievementTpl: { beforeId: 'recruitAchievement' },
  RecruitRecommendTpl: { roleIdChaojia: 'role', roleIdJia: 'role' },
  RecruitTpl: { itemId: 'item' },
  RecruitWishReplaceTpl: { recruitId: 'recruit', cards: 'item', preview: 'things', topPreView: 'item' },
  ResWayInfoTpl: { windowType: 'window' },
  ResWayTpl: { way: 'reswayInfo' },
  ReturnRuinsStageTpl: { bossId: 'npcInstance' },
  ReturnRuinsWavesTpl: { stageId: 'returnStage', npcList: 'npcInstance' },
  RoleBooksTpl: { roleId: 'role' },
  RoleEquipTpl: { awakeId: 'item' },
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
  RoleWeaponTpl: { roleID: 'role' },
  ServerSkillInfo: { otherSkillId: 'roleSkill' },
  SevenDayChallengeGoodTpl: { rechargeId: 'rechargePrice' },
  ShopGoodsTpl: { shopId: 'shop' },
  ShopTpl: { flushPrice: 'things' },
  SkillAttrAddInfo: { id: 'attribute' },
  SoundTpl: { id: 'role' },
  StageDataTpl: { mapid: 'stageMapInfo.id', npc: 'npcInstance', npc2: 'npcInstance', npc3: 'npcInstance' },
  TalentTpl: { skillId: 'roleSkill' },
  WeekMonthGiftTpl: { rechargeId: price },
  XuanYuanNpcArrayTpl: { npcs: 'role' },
  XuanYuanNpcTpl: { roleId: 'role' },
} as const satisfies {
  readonly [T in keyof typeof tpl]?: { readonly [F in keyof (typeof tpl)[T]['fields']]?: Target };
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
