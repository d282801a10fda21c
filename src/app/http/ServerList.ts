import { groupBy } from '#config/groupBy';
import { Configure } from '#core/settings/Configure';
import { UserDefault } from '#core/storage/UserDefault';
import { onePerRun } from '#core/util/onePer';
import type { EServerStatus } from '#enums';
import { SDK } from '../channels/SDK';
import { HttpClient } from './HttpClient';

/** A game server as the service sends it. */
export interface ServerEntry {
  readonly serverId: number;
  readonly zoneId: number;
  readonly name: string;
  /** Whether players can log in. */
  readonly openServer: boolean;
  /** 0 normal, 1 under maintenance, 2 closed, 3 full. */
  readonly status: number;
  readonly mark: EServerStatus;
  /** When it opens, on the clock of `goingToOpenTime`. */
  readonly time: number;
  /** Why it takes no logins. */
  readonly upkeepMessage: string;
  readonly address: string;
  /** The account's role there; 0 or missing for none. */
  readonly playerId?: number;
  readonly playerName?: string;
  readonly useIcon?: number;
  readonly useFrame?: number;
  readonly level?: number;
}

export interface ZoneEntry {
  readonly zoneId: number;
  readonly zoneName: string | number;
}

export interface ServerNotice {
  readonly title: string;
  /** Rich text. */
  readonly content: string;
}

interface ServerListReply {
  readonly time: number;
  readonly lastLoginServerId: number;
  readonly recommendedServerId: number;
  readonly zone_list: readonly ZoneEntry[];
  readonly server_list: readonly ServerEntry[];
}

/** Where the device keeps the server that the player chose by hand. */
export const CHOSEN_SERVER = 'manualServerSelection';

const instance = onePerRun(() => new ServerList());

/** Seconds: less than the loading indicator stands, so that the player hears why nothing comes. */
const PATIENCE_SECONDS = 12;

const hubSite = () => new HttpClient(Configure.getHubSite(), PATIENCE_SECONDS);

/** Operators leave texts out, and write numbers for them. */
const asText = (value: unknown): string => (value === undefined || value === null ? '' : String(value));

const readServer = (server: ServerEntry): ServerEntry => ({
  ...server,
  name: asText(server.name),
  upkeepMessage: asText(server.upkeepMessage),
  playerName: asText(server.playerName),
});

function readNotices(notices: unknown): ServerNotice[] {
  const entries: readonly (Partial<ServerNotice> | null)[] = Array.isArray(notices) ? notices : [];
  return entries.map(entry => ({ title: asText(entry?.title), content: asText(entry?.content) }));
}

/** The game servers by zone, and the one that the login goes to. */
export class ServerList {
  static get instance(): ServerList {
    return instance();
  }

  readonly eventObserver = true;
  /** Whether the player who looks at the list is in the game already. */
  isInGame = false;
  private _servers = new Map<number, ServerEntry>();
  private _zones = new Map<number, ZoneEntry>();
  private _lists = new Map<number, readonly ServerEntry[]>();
  private _lastLoginServerId = 0;
  private _recommendedServerId = 0;
  private _goingToOpenTime = 0;
  private _serverNotices: readonly ServerNotice[] = [];

  get lastLoginServerId(): number {
    return this._lastLoginServerId;
  }
  get recommendedServerId(): number {
    return this._recommendedServerId;
  }
  /** The service's clock: servers with a later time have not opened yet. */
  get goingToOpenTime(): number {
    return this._goingToOpenTime;
  }
  get serverNotices(): readonly ServerNotice[] {
    return this._serverNotices;
  }

  /** With an account, its roles come along. */
  async loadingServerList(userId = ''): Promise<void> {
    try {
      const reply = await hubSite().getJson('/server/list.do', {
        system: 0,
        channel: SDK.getUser()?.channel ?? '',
        platformAppId: Configure.platformAppId,
        appVerison: Configure.appVerison,
        ws: '1',
        userId,
      });
      this.read(reply as ServerListReply);
    } catch (cause) {
      throw new Error(`加载服务器列表失败: ${cause}`, { cause });
    }
  }

  async loadServerNotice(serverId: number): Promise<void> {
    const channel = SDK.getUser()?.channel ?? '';
    console.log('loadServerNotice', channel, serverId);
    try {
      const reply = await hubSite().getJson('/server/notice.do', { channel, serverId });
      this._serverNotices = readNotices((reply as { notices?: unknown }).notices);
    } catch (cause) {
      throw new Error(`加载服务器:${serverId},公告失败:${cause}`, { cause });
    }
  }

  /**
   * The server that the player chose by hand, even if the list lacks it. Otherwise the one of the last login, the
   * recommended one or the one with the highest id. Undefined while the list is empty.
   */
  get loginServerId(): number | undefined {
    const chosen = UserDefault.getNumberForKey(CHOSEN_SERVER, 0);
    if (chosen !== 0) return chosen;
    const id = this._lastLoginServerId || this._recommendedServerId;
    if (this._servers.has(id)) return id;
    return this._servers.size > 0 ? Math.max(...this._servers.keys()) : undefined;
  }

  get loginServerInfo(): ServerEntry | undefined {
    return this.getServerInfo(this.loginServerId);
  }

  checkLoginServerIsReady(serverId = this.loginServerId): boolean {
    return this.getServerInfo(serverId)?.openServer === true;
  }

  getServerInfo(serverId: number | undefined): ServerEntry | undefined {
    return serverId === undefined ? undefined : this._servers.get(serverId);
  }

  /** The servers on which the account has a role. */
  getMyselfServerList(): ServerEntry[] {
    return [...this._servers.values()].filter(({ playerId = 0 }) => playerId > 0);
  }

  getServerListByGroupId(zoneId = 1): readonly ServerEntry[] {
    return this._lists.get(zoneId) ?? [];
  }

  /** Zone ids in the order in which the list first names them. */
  getServerGroupList(): number[] {
    return [...this._lists.keys()];
  }

  getServerZoneGroupInfo(zoneId: number): ZoneEntry | undefined {
    return this._zones.get(zoneId);
  }

  /** Takes a reply completely or not at all, so that loading again never shows a server twice. */
  private read(reply: ServerListReply): void {
    const zones = new Map(reply.zone_list.map(zone => [zone.zoneId, zone]));
    const servers = reply.server_list.map(readServer);
    this._lists = groupBy(servers, server => server.zoneId);
    this._servers = new Map(servers.map(server => [server.serverId, server]));
    this._zones = zones;
    this._goingToOpenTime = reply.time;
    this._lastLoginServerId = reply.lastLoginServerId;
    this._recommendedServerId = reply.recommendedServerId;
  }
}
