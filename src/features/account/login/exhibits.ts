import { type ServerEntry, ServerList } from '#app/http/ServerList';
import { engine } from '#engine';
import { EServerStatus, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { handleAgreement } from './handleAgreement';

const servers: readonly Partial<ServerEntry>[] = [
  { name: '青云初晓', mark: EServerStatus.RECOMMON_SERVER, playerId: 1, playerName: '云中君', useIcon: 101, level: 37 },
  { name: '鹤唳松风', mark: EServerStatus.NEW_SERVER },
  { name: '剑气长虹', mark: EServerStatus.HOT_SERVER, playerId: 2, playerName: '听雪', useIcon: 302, level: 8 },
  { name: '万壑松涛', mark: EServerStatus.FULL, status: 3 },
  { name: '月满西楼', openServer: false, status: 1 },
];

/** The list service answers with a server in each of its states. */
async function loadServers(): Promise<void> {
  const reply = {
    time: 0,
    lastLoginServerId: 1,
    recommendedServerId: 2,
    zone_list: ['九州', '海外仙洲'].map((zoneName, index) => ({
      zoneId: index + 1,
      zoneName: engine.translate(zoneName),
    })),
    server_list: servers.map((server, index) => ({
      serverId: index + 1,
      zoneId: 1 + (index >> 2),
      openServer: true,
      status: 0,
      time: 0,
      mark: EServerStatus.TYPE_0,
      ...server,
      name: engine.translate(server.name!),
    })),
  };
  const { http } = engine.platform;
  const body = new TextEncoder().encode(JSON.stringify(reply));
  Object.assign(engine.platform, { http: async () => ({ status: 200, body }) });
  await ServerList.instance.loadingServerList();
  Object.assign(engine.platform, { http });
}

export const exhibits: Exhibits = {
  LOGIN_DEV_INPUT: () => WindowKit.instance.OpenWindow(EWindowType.LOGIN_DEV_INPUT, () => {}),
  AGREEMENT: () => handleAgreement(1),
  SERVER_LIST: async () => {
    await loadServers();
    await WindowKit.instance.OpenWindow(EWindowType.SERVER_LIST, { inGame: true });
  },
};
