import { DemonService } from '#protocol/demon';
import { EndlessTowerService } from '#protocol/endlessTower';
import { EquipBossService } from '#protocol/equipBoss';
import { FightService } from '#protocol/fight';
import { GeneralService } from '#protocol/general';
import { HomeService } from '#protocol/home';
import { RechargeService } from '#protocol/recharge';
import { RecruitService } from '#protocol/recruit';
import { ReturnRuinsService } from '#protocol/returnRuins';
import { RoleService } from '#protocol/role';

/**
 * The messages that alone show what the player has got, or has to pay: no push of the state tells it. Most rewards are a
 * `RewardMsg`.
 */
export const gainMessages: ReadonlySet<number> = new Set(
  [
    GeneralService.rows.on.RewardMsg,
    RechargeService.rows.on.RechargeComplete,
    RechargeService.rows.on.GetRechargeBillResponse,
    RechargeService.rows.on.GetRechargeOtherResponse,
    RecruitService.rows.on.RecruitRoleResponse,
    RoleService.rows.on.WashingRoleResponse,
    RoleService.rows.on.RebornRoleResponse,
    FightService.rows.on.FightResultMsg,
    FightService.rows.on.MultiFightResultMsg,
    DemonService.rows.on.DemonDamagePrizeResp,
    DemonService.rows.on.DemonRankPrizeResp,
    EquipBossService.rows.on.EquipBossSweepRes,
    ReturnRuinsService.rows.on.ReturnRuinsSweepResult,
    EndlessTowerService.rows.on.EndlessTowerRecruitReward,
    HomeService.rows.on.DoHomeRaffleResult,
  ].map(([id]) => id),
);
