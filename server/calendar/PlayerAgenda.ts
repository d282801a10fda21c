import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';
import { Agenda, type Declared, newPage } from './Agenda';

const STATE = 'calendar';

const page = playerState(STATE, ({ server }) => newPage(server.now()));

/** Thrown when a player's own moment fails, unless that was known already. */
export class Stuck extends Error {
  constructor({ id }: Player, cause: unknown) {
    super(`A moment of player ${id} failed`, { cause });
  }
}

/** The players' own moments. They wait until somebody asks for the player, so those who are away cost nothing. */
export class PlayerAgenda extends Agenda<Player> {
  /** The time until which a player is known to have no work. It spares most requests the look at the page. */
  private readonly idleUntil = new WeakMap<Player, number>();
  /** Players whose moments are running. If one of these asks for its own player, the next one must not begin yet. */
  private readonly atWork = new Set<Player>();
  /** Ids of players whose own moments fail. Until that is mended, only their own requests try again. */
  private readonly stuck = new Set<number>();

  constructor(declared: Declared<Player>) {
    super(declared, page);
  }

  /** Begins the moments of a new player. For a computer-run player, the first alarm does that. */
  enrol(player: Player): void {
    page(player);
  }

  /** Runs what has come for the player since the last time. */
  catchUp(player: Player): void {
    const { server } = player;
    if (this.atWork.has(player) || server.now() < (this.idleUntil.get(player) ?? 0)) return;
    try {
      server.run(() => {
        if (!server.store.has(`player/${player.id}/${STATE}`)) return;
        const time = this.nextTime(player);
        if (this.hasCome(player, time)) this.workOff(player);
        else server.onceSaved(() => this.idleUntil.set(player, time));
      });
      this.stuck.delete(player.id);
    } catch (fault) {
      // If the moment has asked for another player, whose own moment failed, that player alone is to blame.
      if (fault instanceof Stuck || this.isStuck(player)) throw fault;
      this.stuck.add(player.id);
      throw new Stuck(player, fault);
    }
  }

  isStuck({ id }: Player): boolean {
    return this.stuck.has(id);
  }

  protected override timeIn({ server }: Player): number {
    return server.now();
  }

  protected override noteWork(player: Player): void {
    this.idleUntil.delete(player);
    // If `catchUp` has run before in the same work, it will note the time that it found when the work is saved: delete
    // that, too.
    player.server.onceSaved(() => this.idleUntil.delete(player));
  }

  private workOff(player: Player): void {
    this.atWork.add(player);
    try {
      for (let time = this.nextTime(player); this.hasCome(player, time); time = this.nextTime(player)) {
        this.do(player, time);
      }
    } finally {
      this.atWork.delete(player);
    }
  }

  /** Of moments at the same time, those of the realms go first. */
  private hasCome({ server }: Player, time: number): boolean {
    return time <= server.now() && time < server.calendar.realms.dueTime;
  }
}
