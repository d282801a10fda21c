import type { GameServer } from './frame/GameServer';

/**
 * The highest number that a realm may begin with: far enough below the ids of computer-run players for any count of
 * accounts.
 */
const HIGHEST_START = 8_000_000;

/**
 * Begins the player ids of each new realm at a random number; older realms count on. A browser remembers by these ids
 * what somebody has seen: if each new world began at 1, its first player would be taken for that of the old world.
 */
export function chooseFirstNumbers(server: GameServer): void {
  server.skippedIds = () => Math.floor(Math.random() * HIGHEST_START);
}
