import { elements } from '#config/elements';
import { EHomeSecretPointType, ErrorCode } from '#enums';
import { SYSTEM_SENDER } from '#features/social/mail/rules';
import { SecretPlaceService } from '#protocol/secretPlace';
import { oweLetter } from '#server/features/social/mail';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pay, reward, toThings } from '#server/owned/things';
import { explorerReturns, gather, thingsOf } from './moves';
import { isSpent, mapRow, periodEnd, place, pointsOf, pushPlace, type Run, runOf } from './state';

export function unlockMap(player: Player, mapId: number): void {
  const { activeMaps, unlockedMaps } = place(player);
  allow(activeMaps.includes(mapId), ErrorCode.SECRET_MAP_CLOSED);
  allow(!unlockedMaps.includes(mapId), ErrorCode.ERROR_PARAMETER);
  pay(player, toThings(elements(mapRow(player, mapId), 'cost')));
  unlockedMaps.push(mapId);
}

export function beginRun(player: Player, mapId: number): Run {
  const state = place(player);
  allow(state.unlockedMaps.includes(mapId), ErrorCode.SECRET_MAP_CLOSED);
  allow(state.run === null, ErrorCode.SECRET_MAP_RUNS);
  allow(!isSpent(player, mapId), ErrorCode.SECRET_MAP_SPENT);
  const entrances = pointsOf(player, mapId)
    .filter(point => point.pointType() === EHomeSecretPointType.BORN)
    .map(point => point.pointId());
  state.begun.push(mapId);
  state.run = { mapId, passPoints: entrances, lightPoints: [...entrances], taskPoints: [], goods: [], awaited: [] };
  return state.run;
}

function leaveMap(player: Player): void {
  const state = place(player);
  state.run = null;
  player.service(SecretPlaceService).SecretPlaceComeBack({
    endTime: periodEnd(player),
    count: state.begun.length,
    unLockMaps: state.unlockedMaps,
    activityMap: state.activeMaps,
  });
  pushPlace(player);
}

export function comeBack(player: Player): void {
  const { awaited, goods } = runOf(player);
  allow(awaited.length === 0, ErrorCode.SECRET_STILL_EXPLORING);
  leaveMap(player);
  if (goods.length > 0) reward(player, thingsOf(goods));
}

/**
 * Begins a new week, which ends the run. Roles that are still out come home early, but with all their goods, which come
 * by mail.
 */
export function endPeriod(player: Player): void {
  const state = place(player);
  const { run } = state;
  state.begun = [];
  if (!run) {
    pushPlace(player);
    return;
  }
  for (const pointId of run.awaited) {
    explorerReturns.cancel(player, pointId);
    gather(run, pointId);
  }
  const items = thingsOf(run.goods);
  if (items.length > 0)
    oweLetter(player, { name: SYSTEM_SENDER, title: 'secret.mail.title', contect: 'secret.mail.body', items });
  leaveMap(player);
}
