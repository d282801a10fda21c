import { HOUR, MINUTE } from '../frame/days';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';
import { powerOfPlayer } from '../owned/power';
import { frameInUse, record } from '../owned/record';
import { personOf } from './computerRun';

/** A name and a head, where the power need not be worked out. */
export function headOf(player: Player) {
  const { name, level, useIcon } = record(player);
  return { playerId: player.id, name, level, useIcon, useFrame: frameInUse(player) };
}

/** What lists show of anybody. */
export const cardOf = (player: Player) => ({ ...headOf(player), power: powerOfPlayer(player) });

export const lastSeen = playerState('lastSeen', () => ({ time: 0 }));

/** To the minute, which spares most heartbeats the disk. A line that ends with the server gives no other word. */
export function noteSeen(player: Player): void {
  const now = player.server.now();
  lastSeen(player).time = now - (now % MINUTE);
}

/** Of a computer-run player who has stopped coming. */
export const absence = playerState('absence', () => ({ since: 0 }));

/** 0 while the player is in the game. */
export function logoutTimeOf(player: Player): number {
  const { lastLogon } = record(player);
  if (!player.isComputerRun) return player.isHere ? 0 : Math.max(lastLogon, lastSeen(player).time);
  if (absence(player).since > 0) return absence(player).since;
  const end = Math.round(lastLogon + personOf(player).visit.hours * HOUR);
  return end > player.server.now() ? 0 : end;
}
