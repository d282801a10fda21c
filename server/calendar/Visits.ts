import type { Player } from '../frame/Player';

/** One's whole state takes tens of milliseconds. While more than these wait for theirs, an answer goes first. */
const CROWD = 20;

/** Those who are here and still have to hear of the new day, or get their own moments: one after the other. */
export class Visits {
  private readonly due = new Set<Player>();
  private readonly untold = new Set<Player>();
  /** Those of the untold whose screen shows an answer of the new day beside the old one's state. */
  private readonly answered = new Set<Player>();

  get isOver(): boolean {
    return this.due.size + this.untold.size === 0;
  }

  /** Everybody's own moments may have come. */
  look(players: readonly Player[]): void {
    for (const player of players) if (!player.server.calendar.players.isStuck(player)) this.due.add(player);
  }

  /** The whole state brings what a new day has changed, and sets the client's clock. */
  tell(players: readonly Player[]): void {
    this.look(players);
    for (const player of players) this.untold.add(player);
  }

  /** All have their own moments first: what one is told may depend on those of many others. */
  next(): void {
    const [player] = [this.due, this.answered, this.untold].find(({ size }) => size > 0)!;
    player.server.attend(player, () => (this.due.has(player) ? this.catchUp(player) : this.tellState(player)));
  }

  /** Before an answer. The state goes before it, too, unless others would wait for that. */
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
