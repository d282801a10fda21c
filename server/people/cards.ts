import { HOUR } from '../frame/days';
import type { Player } from '../frame/Player';
import { powerOfPlayer } from '../owned/power';
import { frameInUse, record } from '../owned/record';
import { personOf } from './computerRun';

/** What lists show of anybody. */
export function cardOf(player: Player) {
  const { name, level, useIcon } = record(player);
  return { playerId: player.id, name, level, useIcon, useFrame: frameInUse(player), power: powerOfPlayer(player) };
}

/** 0 while the player is in the game. Of who has not been here since the server started, the last login. */
export function logoutTimeOf(player: Player): number {
  const { lastLogon } = record(player);
  if (!player.isComputerRun) return player.isHere ? 0 : Math.max(lastLogon, player.leftAt);
  const end = Math.round(lastLogon + personOf(player).visit.hours * HOUR);
  return end > player.server.now() ? 0 : end;
}
