import { dayOf } from './days';
import type { Player } from './Player';

/** What a feature remembers; the function gives it to be read and changed. It may hold whatever JSON can. */
type State<T> = (player: Player) => T;

/**
 * One for each player: `const mailbox = playerState('mail', () => ({ lastId: 0, mails: [] }))`, and in a handler
 * `mailbox(player).mails`. Ask anew in each handler.
 */
export const playerState =
  <T extends NonNullable<unknown>>(name: string, first: (player: Player) => T): State<T> =>
  player =>
    player.server.store.get(`player/${player.id}/${name}`, () => first(player));

/** One for each player that begins anew at midnight. */
export function dailyState<T>(name: string, first: (player: Player) => T): State<T> {
  const latest = playerState(name, player => ({ day: dayOf(player.server.now()), today: first(player) }));
  return player => {
    const state = latest(player);
    const day = dayOf(player.server.now());
    if (state.day !== day) Object.assign(state, { day, today: first(player) });
    return state.today;
  };
}
