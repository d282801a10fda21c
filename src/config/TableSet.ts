import { TemplateBase } from './TemplateBase';
import * as activity from './tables/activity';
import * as adventure from './tables/adventure';
import * as arena from './tables/arena';
import * as boss from './tables/boss';
import * as climb from './tables/climb';
import * as constant from './tables/constant';
import { DestinyGridResolveTpl } from './tables/DestinyGridResolveTpl';
import * as destinyGrid from './tables/destinyGrid';
import * as endlessTower from './tables/endlessTower';
import * as equip from './tables/equip';
import * as era from './tables/era';
import * as fateTravel from './tables/fateTravel';
import * as formation from './tables/formation';
import * as fund from './tables/fund';
import * as gift from './tables/gift';
import * as godWare from './tables/godWare';
import * as growth from './tables/growth';
import * as guild from './tables/guild';
import * as guildBattle from './tables/guildBattle';
import { HomeSkillTpl } from './tables/HomeSkillTpl';
import * as home from './tables/home';
import * as item from './tables/item';
import { LimitTaskTpl } from './tables/LimitTaskTpl';
import * as league from './tables/league';
import * as map from './tables/map';
import * as miniGame from './tables/miniGame';
import * as opening from './tables/opening';
import * as player from './tables/player';
import * as privilege from './tables/privilege';
import * as rank from './tables/rank';
import * as recharge from './tables/recharge';
import * as reclaim from './tables/reclaim';
import * as recruit from './tables/recruit';
import * as returnRuins from './tables/returnRuins';
import * as role from './tables/role';
import * as shop from './tables/shop';
import * as sign from './tables/sign';
import * as skill from './tables/skill';
import * as stage from './tables/stage';
import * as task from './tables/task';
import * as text from './tables/text';
import * as xuanYuan from './tables/xuanYuan';

/**
 * The tables: a wrapper for each file but the texts, empty until it is filled. Client, local server and sample world go by
 * this list.
 */
export class TableSet {
  readonly activity = new activity.ActivityTpl();
  readonly actHuaDengGirdTpl = new activity.ActHuaDengStreetGridTpl();
  readonly actHuaDengTurnAwardTpl = new activity.ActHuaDengStreetTurnAwardTpl();
  readonly activityBadgeLoginGiftTpl = new activity.ActivityBadgeLoginGiftTpl();
  readonly activityBadgeShopTpl = new activity.ActivityBadgeShopTpl();
  readonly guiGuFreelyFightTpl = new activity.GuiGuFreelyFightTpl();
  readonly guiGuFreelyGiftTpl = new activity.GuiGuFreelyGiftTpl();
  readonly guiGuFreelyPassportTpl = new activity.GuiGuFreelyPassportTpl();
  readonly guiGuFreelyTaskTpl = new activity.GuiGuFreelyTaskTpl();
  readonly wishRankTpl = new activity.WishListRewardTpl();
  readonly wishWeeklyCardTpl = new activity.WishWeeklyCardTpl();

  readonly adventureNewsTpl = new adventure.AdventureNewsTpl();
  readonly adventureNewsEventTpl = new adventure.AdventureNewsEventTpl();

  readonly lunJianFengGradeTpl = new arena.ArenaGradeTpl();
  readonly legendArenaGradeTpl = new arena.LegendArenaGradeTpl();
  readonly legendArenaRankRewardTpl = new arena.LegendArenaRankRewardTpl();
  readonly godFightReward = new arena.GodFightRewardTpl();
  readonly heavenEarthTpl = new arena.HeavenEarthTpl();
  readonly heavenEarthGroupTpl = new arena.HeavenEarthGroupTpl();
  readonly honorHouseRankRewardTpl = new arena.HonorHouseRankRewardTpl();

  readonly demonBossTpl = new boss.DemonBossTpl();
  readonly demonBossLayerRankTpl = new boss.DemonBossLayerRankTpl();
  readonly equipBossGroupTpl = new boss.EquipBossGroupTpl();
  readonly equipBossTpl = new boss.EquipBossTpl();

  readonly climbTpl = new climb.ClimbTpl();
  readonly climbAttrTpl = new climb.ClimbAttrTpl();
  readonly climbAchievementTpl = new climb.ClimbAchievementTpl();
  readonly climbUnlockTpl = new climb.ClimbUnlockTpl();

  readonly constantTpl = new constant.ConstantTpl();

  readonly destinyGridTpl = new destinyGrid.DestinyGridTpl(this);
  readonly destinyGridMainTpl = new destinyGrid.DestinyGridMainTpl();
  readonly destinyGridExtraTpl = new destinyGrid.DestinyGridExtraTpl();
  readonly destinyGridResolveTpl = new DestinyGridResolveTpl();
  readonly destinyGridSuitTpl = new destinyGrid.DestinyGridSuitTpl();

  readonly endlessLevelTpl = new endlessTower.EndlessLevelTpl();
  readonly endlessTowerTpl = new endlessTower.EndlessTowerTpl();

  readonly rolePosOpenTpl = new equip.RolePosOpenTpl();
  readonly roleEquipAdditionTpl = new equip.RoleEquipAdditionTpl();
  readonly roleEquipAttributeTpl = new equip.RoleEquipAttributeTpl();
  readonly roleEquipCampTpl = new equip.RoleEquipCampTpl();
  readonly roleEquipIntensifyTpl = new equip.RoleEquipIntensifyTpl();
  readonly roleEquipResonanceTpl = new equip.RoleEquipResonanceTpl();
  readonly roleEquipSuitTpl = new equip.RoleEquipSuitTpl();

  readonly eraCharacterTpl = new era.EraCharacterTpl();
  readonly eraFightTpl = new era.EraMapFightTpl();
  readonly eraStageReward = new era.EraStageRewardTpl();
  readonly eraStageTpl = new era.EraStageTpl();

  readonly fateTravel = new fateTravel.FateTravelTpl();
  readonly fateTravelReward = new fateTravel.FateTravelRewardTpl();
  readonly fateTravelTask = new fateTravel.FateTravelTaskTpl();

  readonly formationRecommend = new formation.FormationRecommendTpl();
  readonly formationRecommendGiftTpl = new formation.FormationRecommendGiftTpl();

  readonly gatePassRechargeTpl = new fund.GatePassRechargeTpl();
  readonly gatePassTpl = new fund.GatePassTpl();
  readonly growFundRechargeTpl = new fund.GrowFundRechargeTpl();
  readonly growFundTpl = new fund.GrowFunTpl();
  readonly monthFunRewardsTpl = new fund.MonthFunRewardsTpl();
  readonly monthFunTpl = new fund.MonthFunTpl();

  readonly limitGiftGearTpl = new gift.LimitGiftGearTpl();
  readonly limitGiftShopTpl = new gift.LimitGiftShopTpl();
  readonly limitGiftTpl = new gift.LimitGiftTpl();
  readonly limitGiftV2 = new gift.LimitGiftV2Tpl();
  readonly weekMonthGiftTpl = new gift.WeekMonthGiftTpl();
  readonly recommendGiftTpl = new gift.RecommendGiftTpl();
  readonly giftOpenState = new gift.GiftOpenControlTpl();

  readonly roleWeaponTpl = new godWare.RoleWeaponTpl();
  readonly godWareTpl = new godWare.GodWareTpl();
  readonly godwareSoulTpl = new godWare.GodwareSoulTpl();

  readonly roleLevelLimitTpl = new growth.RoleLevelLimitTpl();
  readonly roleTalentTpl = new growth.RoleTalentTpl();
  readonly roleTrainTpl = new growth.RoleTrainTpl();
  readonly talent = new growth.TalentTpl();
  readonly talentLevelTpl = new growth.TalentLevelTpl();
  readonly preachAreaTpl = new growth.PreachAreaTpl();

  readonly guildTpl = new guild.GuildTpl();
  readonly guildLogTpl = new guild.GuildLogTpl();
  readonly guildMissionTpl = new guild.GuildMissionTpl();
  readonly guildHelpAwardTpl = new guild.GuidHelpAwardTpl();
  readonly guildWishV2Tpl = new guild.GuildWishV2Tpl();
  readonly guildWishAttrTpl = new guild.GuildWishAttrTpl();

  readonly kunLunTpl = new guildBattle.KunLunTpl();
  readonly kunLunDamageRewardTpl = new guildBattle.KunLunDamageRewardTpl();
  readonly guildExorcismBossTpl = new guildBattle.GuildExorcismBossTpl();
  readonly guildExorcismAwardTpl = new guildBattle.GuildExorcismAwardTpl();
  readonly exerciseLandGroupTpl = new guildBattle.ExerciseLandGroupTpl();
  readonly exerciseLandBossTpl = new guildBattle.ExerciseLandBossTpl();
  readonly exerciseLandBuffTpl = new guildBattle.ExerciseLandBuffTpl();
  readonly lunjiantaiDwTpl = new guildBattle.LunjiantaiDwTpl();
  readonly lunjiantaiAwardTpl = new guildBattle.LunjiantaiAwardTpl();
  readonly lunjiantaiWzTpl = new guildBattle.LunjiantaiWzTpl();

  readonly homeAchievenment = new home.HomeAchievementTpl();
  readonly homeBuild = new home.HomeBuildTpl();
  readonly homeGodResonanceMapTpl = new home.HomeGodResonanceMapTpl();
  readonly homeRaffleAwardTpl = new home.HomeRaffleAwardTpl();
  readonly homeRaffleTpl = new home.HomeRaffleTpl();
  readonly homeSecretPlaceMapTpl = new home.HomeSecretPlaceMapTpl();
  readonly homeSkillTpl = new HomeSkillTpl(this);

  readonly itemTpl = new item.ItemTpl();
  readonly resourceTpl = new item.ResourceTpl();
  readonly resTpl = new item.ResTpl();
  readonly recoverResourceTpl = new item.RecoverResourceTpl();
  readonly attributeTpl = new item.AttributeTpl();
  readonly goodsGiftPackTpl = new item.GoodsGiftPackTpl();

  readonly league = new league.LeagueTpl();
  readonly leagueHegeStageTpl = new league.LeagueHegeStageTpl();
  readonly leagueHegeStageRankTpl = new league.LeagueHegeStageRankTpl();

  readonly scriptFuncTpl = new map.ScriptFuncTpl();
  readonly dialogTpl = new map.DialogTpl();
  readonly mapConfigTpl = new map.MapConfigTpl();
  readonly mapEventTpl = new map.MapEventTpl();
  readonly mapResourceTpl = new map.MapResourceTpl();

  readonly miniGameChapterTpl = new miniGame.MiniGameChapterTpl();
  readonly miniGameStageTpl = new miniGame.MiniGameStageTpl();
  readonly miniGameStageProgressRewardTpl = new miniGame.MiniGameStageProgressRewardTpl();
  readonly miniGameSpellTpl = new miniGame.MiniGameSpellTpl();
  readonly dogPointsTpl = new miniGame.DogPointsTpl();

  readonly functionOpenTpl = new opening.FunctionOpenTpl(this);
  readonly resWayInfoTpl = new opening.ResWayInfoTpl();
  readonly resWayTpl = new opening.ResWayTpl();

  readonly unitExpTpl = new player.UnitExpTpl();
  readonly headTpl = new player.HeadPicFrameTpl();
  readonly designationTpl = new player.DesignationTpl();

  readonly gmRuleTpl = new privilege.GmRuleTpl();
  readonly gmVipTpl = new privilege.GmVipTpl();
  readonly contractRuleTpl = new privilege.ContractRuleTpl();
  readonly contractTpl = new privilege.ContractTpl();
  readonly vipRewardTpl = new privilege.VipRewardTpl();
  readonly vipRuleTpl = new privilege.VipRuleTpl();
  readonly vipTpl = new privilege.VipTpl();
  readonly privilegeRuleTpl = new privilege.PrivilegeRuleTpl();

  readonly topRankGradeTpl = new rank.TopRankGradeTpl();
  readonly topRankTaskTpl = new rank.TopRankTaskTpl();
  readonly rankConfigTpl = new rank.RankConfigTpl();
  readonly rankRewardTpl = new rank.RankRewardTpl();
  readonly experienceRankMailTpl = new rank.ExperienceRankMailTpl();

  readonly dailyGiftTpl = new recharge.DailyGiftTpl();
  readonly integralGiftTpl = new recharge.IntegralGiftTpl();
  readonly payGiftTpl = new recharge.PayGiftTpl();
  readonly firstRechargeTpl = new recharge.FirstRechargeTpl();
  readonly rechargePriceTpl = new recharge.RechargePriceTpl();
  readonly rechargeTpl = new recharge.RechargeTpl();

  readonly reclaimStageChapterTpl = new reclaim.ReclaimStageChapterTpl();
  readonly reclaimStageDataTpl = new reclaim.ReclaimStageDataTpl();
  readonly reclaimStageMapTpl = new reclaim.ReclaimStageMapTpl();
  readonly reclaimCollectTpl = new reclaim.ReclaimCollectTpl();

  readonly recruitTpl = new recruit.RecruitTpl();
  readonly recruitPoolTpl = new recruit.RecruitPoolTpl();
  readonly recruitAchievementTpl = new recruit.RecruitAchievementTpl();
  readonly recruitRecommendTpl = new recruit.RecruitRecommendTpl();
  readonly recruitWishReplaceTpl = new recruit.RecruitWishReplaceTpl();
  readonly activityRecruitPoolTpl = new recruit.ActivityRecruitPoolTpl();
  readonly actChooseRoleTpl = new recruit.ActChooseRoleTpl();
  readonly actExclusiveGiftTpl = new recruit.ActExclusiveGiftTpl();

  readonly returnRuinsStageTpl = new returnRuins.ReturnRuinsStageTpl();
  readonly returnRuinsWavesTpl = new returnRuins.ReturnRuinsWavesTpl();
  readonly returnShopTpl = new returnRuins.ReturnRuinsShopTpl();

  readonly soundTpl = new role.SoundTpl();
  readonly roleTpl = new role.RoleTpl();
  readonly campAttributeTpl = new role.CampAttributeTpl();
  readonly roleBooksTpl = new role.RoleBooksTpl();

  readonly shopGoodsTpl = new shop.ShopGoodsTpl();
  readonly shopTpl = new shop.ShopTpl();

  readonly normalSignTpl = new sign.NormalSignTpl();
  readonly noviceSignTimeTpl = new sign.NoviceSignTimeTpl();
  readonly noviceSignTpl = new sign.NoviceSignTpl();

  readonly roleSpellAttributeTpl = new skill.RoleSpellAttributeTpl();
  readonly roleSpellTpl = new skill.RoleSkillTpl();
  readonly buffTpl = new skill.BuffTpl();
  readonly buffImmuneTpl = new skill.BuffImmuneTpl();

  readonly loadingBgTpl = new stage.LoadingBgTpl();
  readonly stageDataTpl = new stage.StageDataTpl(this);
  readonly stageMapInfoTpl = new stage.StageMapInfoTpl();
  readonly stageMissionTpl = new stage.StageMissionTpl();
  readonly stageRewardTpl = new stage.StageTargetRewardTpl();
  readonly npcInstance = new stage.NpcInstanceTpl();
  readonly mysticalTpl = new stage.MysticalTpl();

  readonly limitTaskOpenTpl = new task.LimitTaskOpenTpl();
  readonly limitTaskRecruitTpl = new task.LimitTaskRecruitTpl();
  readonly limitTaskTpl = new LimitTaskTpl(this);
  readonly monthTaskSelectRewardTpl = new task.MonthTaskSelectRewardTpl();
  readonly monthTaskTpl = new task.MonthTaskTpl();
  readonly sevenChallengeTaskTpl = new task.SevenChallengeTaskTpl();
  readonly sevenDayChallengeTpl = new task.SevenDayChallengeTpl();
  readonly sevenDayChallengeGoodTpl = new task.SevenDayChallengeGoodTpl();
  readonly missionTpl = new task.MissionTpl();

  readonly ruleTpl = new text.RuleTpl();

  readonly xuanYuanChapterTpl = new xuanYuan.XuanYuanChapterTpl();
  readonly xuanyuanNpcData = new xuanYuan.XuanYuanNpcDataTpl();
  readonly xuanYuanBuffTpl = new xuanYuan.XuanYuanBuffTpl();
  readonly xuanYuanGoodsTpl = new xuanYuan.XuanYuanGoodsTpl();
  readonly xuanyuanNpcArray = new xuanYuan.XuanYuanNpcArrayTpl();
  readonly xuanYuanNpcTpl = new xuanYuan.XuanYuanNpcTpl();
}

/** The wrappers by the names of their files, in the order above. */
export const byFile = (all: TableSet): ReadonlyMap<string, TemplateBase> =>
  new Map(
    Object.values(all)
      .filter(member => member instanceof TemplateBase)
      .map(table => [table.name, table]),
  );
