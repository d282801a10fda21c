import { TemplateBase } from './TemplateBase';
import * as tables from './tables';

/** A wrapper for each file but the texts, empty until it is filled. Client and local server ask the same ones. */
export class TableSet {
  readonly activity = new tables.ActivityTpl();
  readonly actHuaDengGirdTpl = new tables.ActHuaDengStreetGridTpl();
  readonly actHuaDengTurnAwardTpl = new tables.ActHuaDengStreetTurnAwardTpl();
  readonly activityBadgeLoginGiftTpl = new tables.ActivityBadgeLoginGiftTpl();
  readonly activityBadgeShopTpl = new tables.ActivityBadgeShopTpl();
  readonly guiGuFreelyFightTpl = new tables.GuiGuFreelyFightTpl();
  readonly guiGuFreelyGiftTpl = new tables.GuiGuFreelyGiftTpl();
  readonly guiGuFreelyPassportTpl = new tables.GuiGuFreelyPassportTpl();
  readonly guiGuFreelyTaskTpl = new tables.GuiGuFreelyTaskTpl();
  readonly wishRankTpl = new tables.WishListRewardTpl();
  readonly wishWeeklyCardTpl = new tables.WishWeeklyCardTpl();

  readonly adventureNewsTpl = new tables.AdventureNewsTpl();
  readonly adventureNewsEventTpl = new tables.AdventureNewsEventTpl();

  readonly lunJianFengGradeTpl = new tables.ArenaGradeTpl();
  readonly legendArenaGradeTpl = new tables.LegendArenaGradeTpl();
  readonly legendArenaRankRewardTpl = new tables.LegendArenaRankRewardTpl();
  readonly godFightReward = new tables.GodFightRewardTpl();
  readonly heavenEarthTpl = new tables.HeavenEarthTpl();
  readonly heavenEarthGroupTpl = new tables.HeavenEarthGroupTpl();
  readonly honorHouseRankRewardTpl = new tables.HonorHouseRankRewardTpl();

  readonly demonBossTpl = new tables.DemonBossTpl();
  readonly demonBossLayerRankTpl = new tables.DemonBossLayerRankTpl();
  readonly equipBossGroupTpl = new tables.EquipBossGroupTpl();
  readonly equipBossTpl = new tables.EquipBossTpl();

  readonly climbTpl = new tables.ClimbTpl();
  readonly climbAttrTpl = new tables.ClimbAttrTpl();
  readonly climbAchievementTpl = new tables.ClimbAchievementTpl();
  readonly climbUnlockTpl = new tables.ClimbUnlockTpl();

  readonly constantTpl = new tables.ConstantTpl();

  readonly destinyGridTpl = new tables.DestinyGridTpl(this);
  readonly destinyGridMainTpl = new tables.DestinyGridMainTpl();
  readonly destinyGridExtraTpl = new tables.DestinyGridExtraTpl();
  readonly destinyGridResolveTpl = new tables.DestinyGridResolveTpl();
  readonly destinyGridSuitTpl = new tables.DestinyGridSuitTpl();

  readonly endlessLevelTpl = new tables.EndlessLevelTpl();
  readonly endlessTowerTpl = new tables.EndlessTowerTpl();

  readonly rolePosOpenTpl = new tables.RolePosOpenTpl();
  readonly roleEquipAdditionTpl = new tables.RoleEquipAdditionTpl();
  readonly roleEquipAttributeTpl = new tables.RoleEquipAttributeTpl();
  readonly roleEquipCampTpl = new tables.RoleEquipCampTpl();
  readonly roleEquipIntensifyTpl = new tables.RoleEquipIntensifyTpl();
  readonly roleEquipResonanceTpl = new tables.RoleEquipResonanceTpl();
  readonly roleEquipSuitTpl = new tables.RoleEquipSuitTpl();

  readonly eraCharacterTpl = new tables.EraCharacterTpl();
  readonly eraFightTpl = new tables.EraMapFightTpl();
  readonly eraStageReward = new tables.EraStageRewardTpl();
  readonly eraStageTpl = new tables.EraStageTpl();

  readonly fateTravel = new tables.FateTravelTpl();
  readonly fateTravelReward = new tables.FateTravelRewardTpl();
  readonly fateTravelTask = new tables.FateTravelTaskTpl();

  readonly formationRecommend = new tables.FormationRecommendTpl();
  readonly formationRecommendGiftTpl = new tables.FormationRecommendGiftTpl();

  readonly gatePassRechargeTpl = new tables.GatePassRechargeTpl();
  readonly gatePassTpl = new tables.GatePassTpl();
  readonly growFundRechargeTpl = new tables.GrowFundRechargeTpl();
  readonly growFundTpl = new tables.GrowFunTpl();
  readonly monthFunRewardsTpl = new tables.MonthFunRewardsTpl();
  readonly monthFunTpl = new tables.MonthFunTpl();

  readonly limitGiftGearTpl = new tables.LimitGiftGearTpl();
  readonly limitGiftShopTpl = new tables.LimitGiftShopTpl();
  readonly limitGiftTpl = new tables.LimitGiftTpl();
  readonly limitGiftV2 = new tables.LimitGiftV2Tpl();
  readonly weekMonthGiftTpl = new tables.WeekMonthGiftTpl();
  readonly recommendGiftTpl = new tables.RecommendGiftTpl();
  readonly giftOpenState = new tables.GiftOpenControlTpl();

  readonly roleWeaponTpl = new tables.RoleWeaponTpl();
  readonly godWareTpl = new tables.GodWareTpl();
  readonly godwareSoulTpl = new tables.GodwareSoulTpl();

  readonly roleLevelLimitTpl = new tables.RoleLevelLimitTpl();
  readonly roleTalentTpl = new tables.RoleTalentTpl();
  readonly roleTrainTpl = new tables.RoleTrainTpl();
  readonly talent = new tables.TalentTpl();
  readonly talentLevelTpl = new tables.TalentLevelTpl();
  readonly preachAreaTpl = new tables.PreachAreaTpl();

  readonly guildTpl = new tables.GuildTpl();
  readonly guildLogTpl = new tables.GuildLogTpl();
  readonly guildMissionTpl = new tables.GuildMissionTpl();
  readonly guildHelpAwardTpl = new tables.GuidHelpAwardTpl();
  readonly guildWishV2Tpl = new tables.GuildWishV2Tpl();
  readonly guildWishAttrTpl = new tables.GuildWishAttrTpl();

  readonly kunLunTpl = new tables.KunLunTpl();
  readonly kunLunDamageRewardTpl = new tables.KunLunDamageRewardTpl();
  readonly guildExorcismBossTpl = new tables.GuildExorcismBossTpl();
  readonly guildExorcismAwardTpl = new tables.GuildExorcismAwardTpl();
  readonly exerciseLandGroupTpl = new tables.ExerciseLandGroupTpl();
  readonly exerciseLandBossTpl = new tables.ExerciseLandBossTpl();
  readonly exerciseLandBuffTpl = new tables.ExerciseLandBuffTpl();
  readonly lunjiantaiDwTpl = new tables.LunjiantaiDwTpl();
  readonly lunjiantaiAwardTpl = new tables.LunjiantaiAwardTpl();
  readonly lunjiantaiWzTpl = new tables.LunjiantaiWzTpl();

  readonly homeAchievenment = new tables.HomeAchievementTpl();
  readonly homeBuild = new tables.HomeBuildTpl();
  readonly homeGodResonanceMapTpl = new tables.HomeGodResonanceMapTpl();
  readonly homeRaffleAwardTpl = new tables.HomeRaffleAwardTpl();
  readonly homeRaffleTpl = new tables.HomeRaffleTpl();
  readonly homeSecretPlaceMapTpl = new tables.HomeSecretPlaceMapTpl();
  readonly homeSkillTpl = new tables.HomeSkillTpl(this);

  readonly itemTpl = new tables.ItemTpl();
  readonly resourceTpl = new tables.ResourceTpl();
  readonly resTpl = new tables.ResTpl();
  readonly recoverResourceTpl = new tables.RecoverResourceTpl();
  readonly attributeTpl = new tables.AttributeTpl();
  readonly goodsGiftPackTpl = new tables.GoodsGiftPackTpl();

  readonly league = new tables.LeagueTpl();
  readonly leagueHegeStageTpl = new tables.LeagueHegeStageTpl();
  readonly leagueHegeStageRankTpl = new tables.LeagueHegeStageRankTpl();

  readonly scriptFuncTpl = new tables.ScriptFuncTpl();
  readonly dialogTpl = new tables.DialogTpl();
  readonly mapConfigTpl = new tables.MapConfigTpl();
  readonly mapEventTpl = new tables.MapEventTpl();
  readonly mapResourceTpl = new tables.MapResourceTpl();

  readonly miniGameChapterTpl = new tables.MiniGameChapterTpl();
  readonly miniGameStageTpl = new tables.MiniGameStageTpl();
  readonly miniGameStageProgressRewardTpl = new tables.MiniGameStageProgressRewardTpl();
  readonly miniGameSpellTpl = new tables.MiniGameSpellTpl();
  readonly dogPointsTpl = new tables.DogPointsTpl();

  readonly functionOpenTpl = new tables.FunctionOpenTpl(this);
  readonly resWayInfoTpl = new tables.ResWayInfoTpl();
  readonly resWayTpl = new tables.ResWayTpl();

  readonly unitExpTpl = new tables.UnitExpTpl();
  readonly headTpl = new tables.HeadPicFrameTpl();
  readonly designationTpl = new tables.DesignationTpl();

  readonly gmRuleTpl = new tables.GmRuleTpl();
  readonly gmVipTpl = new tables.GmVipTpl();
  readonly contractRuleTpl = new tables.ContractRuleTpl();
  readonly contractTpl = new tables.ContractTpl();
  readonly vipRewardTpl = new tables.VipRewardTpl();
  readonly vipRuleTpl = new tables.VipRuleTpl();
  readonly vipTpl = new tables.VipTpl();
  readonly privilegeRuleTpl = new tables.PrivilegeRuleTpl();

  readonly topRankGradeTpl = new tables.TopRankGradeTpl();
  readonly topRankTaskTpl = new tables.TopRankTaskTpl();
  readonly rankConfigTpl = new tables.RankConfigTpl();
  readonly rankRewardTpl = new tables.RankRewardTpl();
  readonly experienceRankMailTpl = new tables.ExperienceRankMailTpl();

  readonly dailyGiftTpl = new tables.DailyGiftTpl();
  readonly integralGiftTpl = new tables.IntegralGiftTpl();
  readonly payGiftTpl = new tables.PayGiftTpl();
  readonly firstRechargeTpl = new tables.FirstRechargeTpl();
  readonly rechargePriceTpl = new tables.RechargePriceTpl();
  readonly rechargeTpl = new tables.RechargeTpl();

  readonly reclaimStageChapterTpl = new tables.ReclaimStageChapterTpl();
  readonly reclaimStageDataTpl = new tables.ReclaimStageDataTpl();
  readonly reclaimStageMapTpl = new tables.ReclaimStageMapTpl();
  readonly reclaimCollectTpl = new tables.ReclaimCollectTpl();

  readonly recruitTpl = new tables.RecruitTpl();
  readonly recruitPoolTpl = new tables.RecruitPoolTpl();
  readonly recruitAchievementTpl = new tables.RecruitAchievementTpl();
  readonly recruitRecommendTpl = new tables.RecruitRecommendTpl();
  readonly recruitWishReplaceTpl = new tables.RecruitWishReplaceTpl();
  readonly activityRecruitPoolTpl = new tables.ActivityRecruitPoolTpl();
  readonly actChooseRoleTpl = new tables.ActChooseRoleTpl();
  readonly actExclusiveGiftTpl = new tables.ActExclusiveGiftTpl();

  readonly returnRuinsStageTpl = new tables.ReturnRuinsStageTpl();
  readonly returnRuinsWavesTpl = new tables.ReturnRuinsWavesTpl();
  readonly returnShopTpl = new tables.ReturnRuinsShopTpl();

  readonly soundTpl = new tables.SoundTpl();
  readonly roleTpl = new tables.RoleTpl();
  readonly campAttributeTpl = new tables.CampAttributeTpl();
  readonly roleBooksTpl = new tables.RoleBooksTpl();

  readonly shopGoodsTpl = new tables.ShopGoodsTpl();
  readonly shopTpl = new tables.ShopTpl();

  readonly normalSignTpl = new tables.NormalSignTpl();
  readonly noviceSignTimeTpl = new tables.NoviceSignTimeTpl();
  readonly noviceSignTpl = new tables.NoviceSignTpl();

  readonly roleSpellAttributeTpl = new tables.RoleSpellAttributeTpl();
  readonly roleSpellTpl = new tables.RoleSkillTpl();
  readonly buffTpl = new tables.BuffTpl();
  readonly buffImmuneTpl = new tables.BuffImmuneTpl();
  readonly buffDisplayTpl = new tables.BuffDisplayTpl();
  readonly skillDisplayTpl = new tables.SkillDisplayTpl();

  readonly loadingBgTpl = new tables.LoadingBgTpl();
  readonly stageDataTpl = new tables.StageDataTpl(this);
  readonly stageMapInfoTpl = new tables.StageMapInfoTpl();
  readonly stageMissionTpl = new tables.StageMissionTpl();
  readonly stageRewardTpl = new tables.StageTargetRewardTpl();
  readonly npcInstance = new tables.NpcInstanceTpl();
  readonly mysticalTpl = new tables.MysticalTpl();

  readonly limitTaskOpenTpl = new tables.LimitTaskOpenTpl();
  readonly limitTaskRecruitTpl = new tables.LimitTaskRecruitTpl();
  readonly limitTaskTpl = new tables.LimitTaskTpl(this);
  readonly monthTaskSelectRewardTpl = new tables.MonthTaskSelectRewardTpl();
  readonly monthTaskTpl = new tables.MonthTaskTpl();
  readonly sevenChallengeTaskTpl = new tables.SevenChallengeTaskTpl();
  readonly sevenDayChallengeTpl = new tables.SevenDayChallengeTpl();
  readonly sevenDayChallengeGoodTpl = new tables.SevenDayChallengeGoodTpl();
  readonly missionTpl = new tables.MissionTpl();

  readonly ruleTpl = new tables.RuleTpl();

  readonly xuanYuanChapterTpl = new tables.XuanYuanChapterTpl();
  readonly xuanyuanNpcData = new tables.XuanYuanNpcDataTpl();
  readonly xuanYuanBuffTpl = new tables.XuanYuanBuffTpl();
  readonly xuanYuanGoodsTpl = new tables.XuanYuanGoodsTpl();
  readonly xuanyuanNpcArray = new tables.XuanYuanNpcArrayTpl();
  readonly xuanYuanNpcTpl = new tables.XuanYuanNpcTpl();
}

/** The wrappers by the names of their files, in the order above. */
export const byFile = (all: TableSet): ReadonlyMap<string, TemplateBase> =>
  new Map(
    Object.values(all)
      .filter(member => member instanceof TemplateBase)
      .map(table => [table.name, table]),
  );
