import { dal } from '#core/dal';
import { getTime } from '#core/time/serverTime';
import { inSeconds, type Seconds } from '#core/time/units';
import { EHeadResType } from '#enums';
import type { PlayerInfo } from '#protocol/login';
import { ServerList } from '../http/ServerList';

const LINE = '='.repeat(40);

function guildName(): string {
  try {
    return dal.guild.myGuildNickname.trim() || '无';
  } catch (error) {
    console.warn('Session setRoleInfo: 获取公会名称失败，使用默认值', error);
    return '无';
  }
}

function createTime(registTime: number): Seconds {
  if (registTime > 0) return inSeconds(registTime);
  console.warn('Session setRoleInfo: registTime无效，使用当前时间戳:', registTime);
  return inSeconds(getTime());
}

function zoneName({ serverName }: PlayerInfo): string {
  const chosen = ServerList.instance.loginServerInfo?.name;
  const name = serverName || chosen || 'default_server';
  console.log('========== setRoleInfo zoneName 来源 ==========');
  console.log(`result.serverName: '${serverName}'`);
  console.log(`ServerList.loginServerInfo?.name: '${chosen}'`);
  console.log(`最终使用的 zoneName: '${name}'`);
  console.log(LINE);
  return name;
}

/** The player's role as channels want it reported: every value is a text, and they read the fields in this order. */
export function buildRoleInfoData(player: PlayerInfo, isNewRole: boolean) {
  const roleId = player.playerId ? String(player.playerId) : `temp_${getTime()}`;
  const roleLevel = String(player.level || 1);
  return {
    roleId,
    gameRoleID: roleId,
    roleName: player.name || 'player',
    zoneId: String(player.targetSid || 1),
    zoneName: zoneName(player),
    partyName: guildName(),
    roleLevel,
    roleVipLevel: String(player.vipLevel),
    balance: String(dal.general.getResourceAmountByType(EHeadResType.LING_SHI)),
    isNewRole: isNewRole ? '1' : '0',
    roleCreateTime: String(createTime(player.registTime)),
    gameRolePower: roleLevel,
    partyId: '0',
    partyRoleId: '0',
    partyRoleName: '无',
    gameRoleGender: player.sex === 0 ? '男' : '女',
    professionId: '1',
    profession: '角色',
    friendlist: '无',
  };
}
