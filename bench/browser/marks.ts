import type { GameServer } from '#server/frame/GameServer';

// What `frameTimes` looks for.
export const FRAME_MARK = 'frame';
const SERVER_MARKS = ['server begins', 'server ends'];

/**
 * Marks the server's work, so that `frameTimes` can leave it out. The server runs in the page only here, and fights
 * whole battles: that is no part of a player's frames.
 */
export function markWorkOf(server: GameServer): void {
  const run = server.run.bind(server);
  let depth = 0;
  server.run = work => {
    // A mark takes time itself, and one moment runs hundreds of works within another.
    if (depth++ === 0) performance.mark(SERVER_MARKS[0]);
    try {
      return run(work);
    } finally {
      if (--depth === 0) performance.mark(SERVER_MARKS[1]);
    }
  };
}
