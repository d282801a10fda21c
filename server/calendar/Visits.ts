import type { Player } from '../frame/Player';

/** Those who are here and still have to hear of the new day, or get their own moments: one after the other. */
export class Visits {
  private readonly due = new Set<Player>();
  private readonly untold = new Set<Player>();

  get isOver(): boolean {
    return this.due.size + this.untold.size === 0;
  }

  /** Everybody's own moments may have come. */
  look(players: readonly Player[]): void {
    for (const player of players) this.due.add(player);
  }

  /** The whole state brings what a new day has changed, and sets the client's clock. */
  tell(players: readonly Player[]): void {
    this.look(players);
    for (const player of players) this.untold.add(player);
  }

  /** All have their own moments first: what one is told may depend on those of many others. */
  next(): void {
    const [player] = this.due.size > 0 ? this.due : this.untold;
    player.server.attend(player, () => (this.due.has(player) ? this.catchUp(player) : this.visit(player)));
  }

  /** Whoever asks for something is visited first, so that the answer belongs to the new day. */
  visit(player: Player): void {
    this.catchUp(player);
    const { server } = player;
    if (this.untold.delete(player) && player.isHere) server.run(() => player.pushState('clock'));
  }

  private catchUp(player: Player): void {
    this.due.delete(player);
    if (player.isHere) player.server.calendar.players.catchUp(player);
  }
}
