import { Configure } from '#core/settings/Configure';
import { EChannelCode } from '#core/settings/EChannelCode';
import { inSeconds, type Seconds } from '#core/time/units';
import type { PlayerInfo } from '#protocol/login';
import { SDK } from '../channels/SDK';
import { HubApi } from '../http/HubApi';
import { buildRoleInfoData } from './buildRoleInfoData';

const { KX, ZR, ZRM, VK, JX, WB, GQ, PZ } = EChannelCode;
/** Channels that want to know the player's role. */
const roleChannels: readonly EChannelCode[] = [KX, ZR, ZRM, VK, JX, WB, GQ, PZ];
/** Channels that hear of every level; the others hear of some. */
const levelChannels: readonly EChannelCode[] = [KX, ZR, ZRM];
const milestones: readonly number[] = [10, 20, 30];

const reportEvent = (event: object) => SDK.applyPlatFormatReport(JSON.stringify(event));

// The channels' services expect these names as they are spelt here.

const timesOf = ({ serverTime, registTime }: PlayerInfo): Readonly<Record<'time' | 'regTime', Seconds>> => ({
  time: inSeconds(serverTime),
  regTime: inSeconds(registTime),
});

export function reportLevel(player: PlayerInfo): void {
  const { playerId, name, level } = player;
  if (levelChannels.includes(Configure.channel)) {
    reportEvent({ eventName: 'levelUp', eventData: { roleLevel: String(level) } });
  } else if (milestones.includes(level)) {
    const regTime = String(timesOf(player).regTime);
    const eventProtites = { roleId: String(playerId), nickName: name, level: String(level), regTime };
    reportEvent({ eventName: `level_${level}`, eventProtites });
  }
}

export function reportRole(player: PlayerInfo, isNewRole: boolean, occasion: string): void {
  if (!roleChannels.includes(Configure.channel)) return;
  const role = buildRoleInfoData(player, isNewRole);
  console.log(`Session setRoleInfo ${occasion}:`, JSON.stringify(role, undefined, 2));
  SDK.setRoleInfo(JSON.stringify(role));
}

export function reportEntry(player: PlayerInfo): void {
  console.log('📊 [上报节点] entersvr - 进入服务器');
  const eventProtites = {
    level: player.level,
    ...timesOf(player),
    serverId: String(player.targetSid),
    roleId: String(player.playerId),
    nickName: player.name,
    ext: '',
  };
  reportEvent({ eventName: 'entersvr', eventProtites });
}

export function reportLogin(isRegister: boolean): void {
  console.log('📊 [上报节点] user_login - 用户登录');
  HubApi.reportJsonData({ eventName: 'user_login', data: '{}' });
  if (!isRegister) return;
  console.log('📊 [上报节点] register - 新用户注册');
  HubApi.reportJsonData({ eventName: 'register', data: '{}' });
}
