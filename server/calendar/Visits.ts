import type { Player } from '../frame/Player';

/**
 * Sending a player the whole state takes tens of milliseconds. While more players than this wait for theirs, a request
 * is answered before its player gets it.
 */
const CROWD = 20;

/** Runs the own moments of the players who are here, and tells them of a new day, one player after the other. */
export class Visits {
  private readonly due = new Set<Player>();
  private readonly untold = new Set<Player>();
  /**
   * Players of `untold` who have got an answer already: their screens show something of the new day beside the old
   * one's state.
   */
  private readonly answered = new Set<Player>();

  get isOver(): boolean {
    return this.due.size + this.untold.size === 0;
  }

  /** Puts players in the queue whose own moments may have come. */
  queueMoments(players: readonly Player[]): void {
    for (const player of players) if (!player.server.calendar.players.isStuck(player)) this.due.add(player);
  }

  /**
   * Puts players in the queue for their whole state. It brings what a new day has changed, and sets the client's clock.
   */
  queueState(players: readonly Player[]): void {
    this.queueMoments(players);
    for (const player of players) this.untold.add(player);
  }

  /**
   * Serves one player of the queue. All own moments come before the first state, since a state may depend on the
   * moments of many others.
   */
  serveNext(): void {
    const [player] = [this.due, this.answered, this.untold].find(({ size }) => size > 0)!;
    player.server.tryFor(player, () => (this.due.has(player) ? this.catchUp(player) : this.tellState(player)));
  }

  /**
   * Called before a player's request is answered. Runs the player's own moments, and sends the whole state if it is
   * due, unless too many others wait for theirs.
   */
  visit(player: Player): void {
    this.catchUp(player);
    if (this.untold.size <= CROWD) this.tellState(player);
    else if (this.untold.has(player)) this.answered.add(player);
  }

  private tellState(player: Player): void {
    this.answered.delete(player);
    if (this.untold.delete(player) && player.isHere) player.server.run(() => player.pushState('clock'));
  }

  private catchUp(player: Player): void {
    this.due.delete(player);
    if (player.isHere) player.server.calendar.players.catchUp(player);
  }
}
