import { ErrorCode, EServerStatus } from '#enums';
import { DAY } from './frame/days';
import type { GameServer } from './frame/GameServer';
import { allow } from './frame/Refusal';

/** As the server list numbers it. */
export enum ERealmStatus {
  OPEN = 0,
  UPKEEP = 1,
  CLOSED = 2,
  FULL = 3,
}

/** One world of the server list, with players, guilds and ranks of its own. */
export interface Realm {
  readonly id: number;
  readonly zone: number;
  readonly name: string;
  readonly mark: EServerStatus;
  /** Days after the first start of this server. */
  readonly opensAfter: number;
  status: ERealmStatus;
}

const { OPEN, UPKEEP } = ERealmStatus;
const { NEW_SERVER, RECOMMON_SERVER, NONE } = EServerStatus;

export const zones = [
  { zoneId: 1, zoneName: '九州' },
  { zoneId: 2, zoneName: '海外仙洲' },
];

/** There is one of each kind, so that the server list can be tried. */
export const makeRealms = (): Realm[] => [
  { id: 1, zone: 1, name: '青云初晓', mark: RECOMMON_SERVER, opensAfter: 0, status: OPEN },
  { id: 2, zone: 1, name: '鹤唳松风', mark: NEW_SERVER, opensAfter: 0, status: OPEN },
  { id: 3, zone: 2, name: '蓬莱听潮', mark: NONE, opensAfter: 0, status: UPKEEP },
  { id: 4, zone: 2, name: '瀛洲望月', mark: NEW_SERVER, opensAfter: 7, status: OPEN },
];

export function openTime(server: GameServer, { opensAfter }: Realm): number {
  return server.store.get('firstStart', () => server.now()) + opensAfter * DAY;
}

/**
 * Refuses players whom the realm cannot take in now. A full one still takes back those who have only lost their
 * connection.
 */
export function checkEntry(server: GameServer, realmId: number, isReturning: boolean): void {
  const realm = server.realms.find(({ id }) => id === realmId);
  allow(realm !== undefined, ErrorCode.SERVER_NOT_FOUND);
  allow(realm.status !== ERealmStatus.FULL || isReturning, ErrorCode.SERVER_USER_FULL);
  const isOpen = realm.status === ERealmStatus.OPEN || realm.status === ERealmStatus.FULL;
  allow(isOpen && openTime(server, realm) <= server.now(), ErrorCode.STOP_SERVER);
}
