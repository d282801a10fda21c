import { findAccount, hasEnded } from '../accounts';
import type { GameServer } from '../frame/GameServer';
import { frameInUse, record } from '../owned/record';
import { ERealmStatus, openTime, zones } from '../realms';

/** What the login screen shows to choose from. The account's own players come with it. */
export const serverList = (server: GameServer, accountId: string, address: string) =>
  server.run(() => {
    const account = findAccount(server, accountId);
    const own = (realmId: number) => {
      const player = server.player(account?.players[realmId] ?? 0);
      if (!player || hasEnded(player)) return { playerId: 0 };
      const { name, useIcon, level } = record(player);
      return { playerId: player.id, playerName: name, useIcon, useFrame: frameInUse(player), level };
    };
    return {
      time: server.now(),
      lastLoginServerId: account?.lastRealm ?? 0,
      recommendedServerId: server.realms[0].id,
      zone_list: zones,
      server_list: server.realms.map(realm => ({
        serverId: realm.id,
        zoneId: realm.zone,
        name: realm.name,
        openServer: realm.status === ERealmStatus.OPEN,
        status: realm.status,
        mark: realm.mark,
        time: openTime(server, realm),
        upkeepMessage: '此地正在修缮护山大阵，请道友稍后再来。',
        address,
        ...own(realm.id),
      })),
    };
  });
