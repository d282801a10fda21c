import type { tpl } from '#config/schema';
import { ErrorCode } from '#enums';
import { SecretPlaceService } from '#protocol/secretPlace';
import { timeOn, WEEK_DAYS, weekOf } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';

export interface Goods {
  readonly id: number;
  readonly num: number;
}

export interface Exploration {
  readonly pointId: number;
  readonly id: number;
  readonly roleId: number;
  readonly roleQua: number;
  readonly level: number;
  readonly goods: readonly Goods[];
  readonly rate: number;
  readonly startTime: number;
  readonly endTime: number;
}

/** One visit to a map, from its entrance until the roles come back. */
export interface Run {
  readonly mapId: number;
  readonly passPoints: number[];
  readonly lightPoints: number[];
  readonly taskPoints: Exploration[];
  /** Gathered, and not yet collected. */
  goods: Goods[];
  /** Points whose explorers have not brought their goods yet. */
  awaited: number[];
}

const FIRST_MAP = 1;

export const place = playerState('secretPlace', () => ({
  activeMaps: [FIRST_MAP],
  unlockedMaps: [] as number[],
  /** The map of each run that was begun in this week. */
  begun: [] as number[],
  hasOneKey: false,
  run: null as Run | null,
}));

export function runOf(player: Player): Run {
  const { run } = place(player);
  allow(run !== null, ErrorCode.SECRET_NO_MAP);
  return run;
}

export function mapRow(player: Player, mapId: number): tpl.HomeSecretPlaceMapTpl {
  const row = player.server.content.homeSecretPlaceMapTpl.getMap(mapId);
  allow(row !== null, ErrorCode.ERROR_PARAMETER);
  return row;
}

export const pointsOf = (player: Player, mapId: number): readonly tpl.HomeSecretPlacePointTpl[] =>
  player.server.content.homeSecretPlaceMapTpl.getMapPointsForMapId(mapId);

export const isSpent = (player: Player, mapId: number): boolean =>
  place(player).begun.filter(id => id === mapId).length >= mapRow(player, mapId).resetCount();

export const periodEnd = (player: Player): number => timeOn(weekOf(player.server.now()) + WEEK_DAYS);

export function pushPlace(player: Player): void {
  const { activeMaps, unlockedMaps, begun, hasOneKey, run } = place(player);
  player.service(SecretPlaceService).SecretPlaceGetInfo({
    endTime: periodEnd(player),
    count: begun.length,
    unLockMaps: unlockedMaps,
    activityMaps: activeMaps,
    oneKeyStatus: hasOneKey,
    currentMap: run ?? undefined,
    spentMaps: unlockedMaps.filter(mapId => isSpent(player, mapId)),
  });
}
