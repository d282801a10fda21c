import type { GameServer } from './frame/GameServer';

/** Far enough below the computer-run players for any count of accounts. */
const HIGHEST_START = 8_000_000;

/**
 * Has the players of each new realm begin with a number of their own, while older realms count on. A browser remembers
 * by it what somebody has seen: in a world that was begun anew it would take the first player for the old one's.
 */
export function chooseFirstNumbers(server: GameServer): void {
  server.numbersPassed = () => Math.floor(Math.random() * HIGHEST_START);
}
