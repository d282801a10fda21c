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

/**
 * Notes when a player was here, to the minute, which spares most heartbeats the disk. Each heartbeat calls this, since
 * a connection that ends with the server reports no end. For a computer-run player, call it whenever others see them do
 * something, also for a `time` that has passed.
 */
export function noteSeen(player: Player, time = player.server.now()): void {
  lastSeen(player).time = Math.max(lastSeen(player).time, time - (time % MINUTE));
}

/** When a computer-run player has stopped coming; 0 for one who still comes. */
export const absence = playerState('absence', () => ({ since: 0 }));

/** Leaves out the players who have stopped coming: they say and do nothing. */
export const stillComing = (players: readonly Player[]): Player[] =>
  players.filter(player => absence(player).since === 0);

/** Milliseconds for which a computer-run player stays in the game after others have seen them do something. */
const STAY = 10 * MINUTE;

/** 0 while the player is in the game. */
export function logoutTimeOf(player: Player): number {
  const { lastLogon } = record(player);
  if (!player.isComputerRun) return player.isHere ? 0 : Math.max(lastLogon, lastSeen(player).time);
  if (absence(player).since > 0) return absence(player).since;
  const endOfVisit = Math.round(lastLogon + personOf(player).visit.hours * HOUR);
  const end = Math.max(endOfVisit, lastSeen(player).time + STAY);
  return end > player.server.now() ? 0 : end;
}
