import { EFunctionOpenId } from '#enums';
import { MAIN_BUILDING } from '#features/home/mansion/rules';
import { HomeService } from '#protocol/home';
import { ResService } from '#protocol/res';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { nextRefill, pushRafflePower, rafflePowerInfo } from '#server/owned/rafflePower';
import { reward } from '#server/owned/things';
import { isOpen, mayOpen, whileOpen } from '#server/rules/opening';
import { achievementState, claimAchievements } from './achievements';
import { jointSpell, learnedAttributes, raiseArt, resetArt, skillStates } from './arts';
import { buildStates, garden, harvest, hasGarden, layOutGarden, raiseMansion, raiseTree } from './garden';
import { buyPower, raffle, setMultiple, spin, takePlunder } from './raffle';

function pushHome(player: Player): void {
  const service = player.service(HomeService);
  if (!isOpen(player, EFunctionOpenId.HOME)) {
    service.HomeInfo({});
    return;
  }
  layOutGarden(player);
  service.HomeInfo({
    mainLevel: garden(player).mainLevel,
    builds: buildStates(player),
    skills: skillStates(player),
    raffleInfo: raffle(player),
    homeAchievementInfo: achievementState(player),
    plunder: raffle(player).plunder ?? undefined,
  });
}

function pushWhenOpen(player: Player): void {
  if (!isOpen(player, EFunctionOpenId.HOME)) return;
  pushHome(player);
  pushRafflePower(player);
}

function serveGarden(player: Player): void {
  const service = player.service(HomeService);
  whileOpen(player, EFunctionOpenId.HOME, HomeService)
    .on('GetBuildStorageReward', ({ index }) => {
      reward(player, harvest(player, index));
      service.GetBuildStorageRewardResult({ builds: buildStates(player) });
    })
    .on('UpHomeBuildLv', ({ index }) => {
      if (index === MAIN_BUILDING) raiseMansion(player);
      else raiseTree(player, index);
      service.UpHomeBuildLvResult({ mainLevel: garden(player).mainLevel, builds: buildStates(player) });
      service.UpdateAchievement(achievementState(player));
    })
    .on('GetHomeAchievementReward', ({ ids }) => {
      claimAchievements(player, ids);
      service.GetHomeAchievementRewardResult(achievementState(player));
    });
}

function serveArts(player: Player): void {
  const service = player.service(HomeService);
  const countOpen = () => skillStates(player).flatMap(({ subSkill }) => subSkill).length;
  whileOpen(player, EFunctionOpenId.HOME_ARTS, HomeService)
    .on('UpHomeSkillLv', ({ skillId, step }) => {
      const openBefore = countOpen();
      raiseArt(player, skillId, step);
      const skills = skillStates(player);
      service.UpHomeSkillLvResult({ skills });
      if (countOpen() > openBefore) service.HomeSkillUnlock({ skills });
    })
    .on('RestHomeSkill', ({ skillId }) => {
      reward(player, resetArt(player, skillId));
      service.RestHomeSkillResult({ skills: skillStates(player) });
    });
}

function serveRaffle(player: Player): void {
  const service = player.service(HomeService);
  whileOpen(player, EFunctionOpenId.HOME, HomeService)
    .on('SetHomeRaffleCostNum', ({ costNum }) => {
      setMultiple(player, costNum);
      service.SetHomeRaffleCostNumResult(raffle(player));
    })
    .on('DoHomeRaffle', () => {
      service.DoHomeRaffleResult(spin(player));
      service.UpdateAchievement(achievementState(player));
    })
    .on('HomeSelectRafflePlunderReward', ({ indexes }) => {
      reward(player, takePlunder(player, indexes));
      service.HomeSelectRafflePlunderRewardResult(raffle(player));
    });
  const power = player.service(ResService);
  const infos = () => (isOpen(player, EFunctionOpenId.HOME) ? [rafflePowerInfo(player)] : []);
  power.on('GetResList', () => power.ResList({ infos: infos() }));
  whileOpen(player, EFunctionOpenId.HOME, ResService).on('BuyRes', ({ resId, num }) => {
    buyPower(player, resId, num);
    power.BuyResResult({});
  });
  power.on('RefreshRes', () => power.RefreshResResult({ infos: infos() }));
}

/** The cave mansion: trees, achievements, He Dao arts and the reels. */
export const home: Feature = {
  serve(player) {
    player.service(HomeService).on('OpenHome', () => pushHome(player));
    serveGarden(player);
    serveArts(player);
    serveRaffle(player);
    return () => pushWhenOpen(player);
  },
  onDeed(player, trigger) {
    if (mayOpen(trigger) && !hasGarden(player)) pushWhenOpen(player);
  },
  playerMoments: () => [nextRefill],
  roleBonus(player) {
    const attributes = learnedAttributes(player);
    return () => ({ attributes });
  },
  jointSpell,
};
