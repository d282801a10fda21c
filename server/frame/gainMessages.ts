import { PacketOut } from '#core/net/packets';
import { AutoStageFightInfoMsg, BoxService } from '#protocol/box';
import { DemonService } from '#protocol/demon';
import { EndlessTowerService } from '#protocol/endlessTower';
import { EquipBossService } from '#protocol/equipBoss';
import { FightService } from '#protocol/fight';
import { GeneralService } from '#protocol/general';
import { GuildService } from '#protocol/guild';
import { HomeService } from '#protocol/home';
import { RechargeService } from '#protocol/recharge';
import { RecruitService } from '#protocol/recruit';
import { ReturnRuinsService } from '#protocol/returnRuins';
import { RoleService } from '#protocol/role';
import { RoleEquipService } from '#protocol/roleEquip';
import { UserService } from '#protocol/user';
import { decode } from '#protocol/wire';
import { XuanYuanService } from '#protocol/xuanYuan';

/**
 * Messages that are sent again if they were lost, since no push of the state repeats what they say: what the player has
 * got, has paid for or has to pay. Most rewards are a `RewardMsg`. The last six tell a window that its tap has done its
 * work: without them, the next tap would do something else.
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
    FightService.rows.on.FightBeginMsg,
    FightService.rows.on.MultiFightBeginMsg,
    FightService.rows.on.FightResultMsg,
    FightService.rows.on.MultiFightResultMsg,
    DemonService.rows.on.DemonDamagePrizeResp,
    DemonService.rows.on.DemonRankPrizeResp,
    EquipBossService.rows.on.EquipBossSweepRes,
    ReturnRuinsService.rows.on.ReturnRuinsSweepResult,
    EndlessTowerService.rows.on.EndlessTowerRecruitReward,
    HomeService.rows.on.DoHomeRaffleResult,
    UserService.rows.on.UpdateUserName,
    UserService.rows.on.UpdateUserSex,
    RoleEquipService.rows.on.RoleEquipResponse,
    XuanYuanService.rows.on.GetXuanYuanEventResponse,
    RoleService.rows.on.FormationLikeUpdate,
    GuildService.rows.on.JoinGuildMembersMsg,
  ].map(([id]) => id),
);

const [PUT_ON] = RoleEquipService.rows.on.RoleEquipResponse;
const [AUTO_FIGHT] = BoxService.rows.on.AutoStageFightInfoMsg;

const hasResult = (report: Uint8Array) =>
  decode(AutoStageFightInfoMsg, 'AutoStageFightInfoMsg', report).rewardInfo !== null;

/** The packet to send again after the state if the client has missed this one; undefined if there is no need. */
export function gainIn(packet: PacketOut): PacketOut | undefined {
  const { packetID: id, content } = packet;
  // Without a result it only says whether the fight is still running, and so does the state.
  if (id === AUTO_FIGHT) return hasResult(content) ? packet : undefined;
  if (!gainMessages.has(id)) return undefined;
  // Say only that something was put on, and leave out the pieces: they may have changed hands since, and the state has
  // already told who wears them.
  return id === PUT_ON ? new PacketOut(id, new Uint8Array()) : packet;
}
