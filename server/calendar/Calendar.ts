import { ErrorCode } from '#enums';
import { dayOf, MINUTE } from '../frame/days';
import type { Feature } from '../frame/Feature';
import type { GameServer } from '../frame/GameServer';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import { PlayerAgenda } from './PlayerAgenda';
import { RealmAgenda, trailingPage } from './RealmAgenda';
import { Visits } from './Visits';
import { WorldClock } from './WorldClock';

/** Milliseconds of work after which requests get their turn. */
const SLICE = 10;
/** The same while players wait to be let in. It is longer, since each slice takes some time to save. */
const LATE_SLICE = 50;
/** Milliseconds between two looks at the clock while somebody is here. */
const TICK = 1000;
/** Milliseconds by which the world may be late before players have to wait until it has caught up. */
const LEEWAY = MINUTE;

/** The server's time, and all that happens by it. */
export class Calendar {
  readonly realms: RealmAgenda;
  /** The `trailingMoments` of the features, for which time does not wait. */
  readonly trailing: RealmAgenda;
  readonly players: PlayerAgenda;
  /** The names by which the terminal asks for a feature's moments. */
  readonly featureNames: readonly string[];
  private readonly clock: WorldClock;
  /** The time of the running work. */
  private held: number | undefined;
  /**
   * The day whose state was sent to the players who are here; undefined if their clocks are wrong, and they need it
   * again.
   */
  private toldDay: number | undefined;
  private readonly visits = new Visits();
  /** Calls that let in the players who came while the world was late. */
  private readonly arrivals: (() => void)[] = [];
  private isKeepingUp = false;
  private willGoOn = false;
  private isWatching = false;

  constructor(
    private readonly server: GameServer,
    features: Readonly<Record<string, Feature>>,
  ) {
    const { content } = server;
    const byName = <T>(of: (feature: Feature) => T) =>
      new Map(Object.entries(features).map(([name, feature]) => [name, of(feature)]));
    this.realms = new RealmAgenda(
      server,
      byName(feature => feature.realmMoments?.(content) ?? []),
    );
    this.trailing = new RealmAgenda(
      server,
      byName(feature => feature.trailingMoments?.(content) ?? []),
      trailingPage,
    );
    this.players = new PlayerAgenda(byName(feature => feature.playerMoments?.(content) ?? []));
    this.featureNames = Object.keys(features);
    this.clock = new WorldClock(server.clock, server.store);
  }

  /** Begins with what was missed while the server was off. */
  open(): void {
    this.server.run(() => {
      this.realms.open();
      this.trailing.open();
    });
    this.keepUp();
  }

  /** Never later than the first moment that is not done yet. */
  now(): number {
    return this.held ?? Math.min(this.clockTime, this.realms.dueTime);
  }

  /** What `now` is once the calendar has caught up. */
  get clockTime(): number {
    return this.clock.now();
  }

  get isBehind(): boolean {
    return this.isDue(this.realms) || this.isDue(this.trailing);
  }

  /** Holds the clock at a time while the work runs. */
  at<T>(time: number, work: () => T): T {
    const before = this.held;
    this.held = time;
    try {
      return work();
    } finally {
      this.held = before;
    }
  }

  /** How something stood until now: at midnight the computer-run players move on. For reading alone. */
  justBefore<T>(read: () => T): T {
    return this.at(this.now() - 1, read);
  }

  /** For good: the clock never goes back. */
  moveAhead(milliseconds: number): void {
    if (!(milliseconds >= 0 && Number.isFinite(milliseconds))) throw new Error(`The clock cannot move ${milliseconds}`);
    this.server.run(() => this.clock.moveAhead(Math.round(milliseconds)));
    this.toldDay = undefined;
    this.keepUp();
  }

  /**
   * Called before each request. Does a slice of the work that is due, unless the next one is on its way: then the
   * request has waited for one already.
   */
  beforeWork(): void {
    this.clock.note();
    if (!this.willGoOn) this.keepUp();
  }

  /** Does one slice of what is due, and sees to it that the rest follows. */
  keepUp(): void {
    if (this.isKeepingUp) return;
    this.isKeepingUp = true;
    try {
      const { clock } = this.server;
      const begin = clock.now();
      const length = this.isLate ? LATE_SLICE : SLICE;
      // A clock that is set back meanwhile ends the slice, too.
      const isOver = () => Math.abs(clock.now() - begin) >= length;
      let hasMore: boolean;
      do hasMore = this.goOn(isOver);
      while (hasMore && !isOver());
      if (hasMore) this.goOnSoon();
    } finally {
      this.isKeepingUp = false;
    }
  }

  /** Keeps up by itself until everybody has left; after that, the next request does it. */
  watch(): void {
    if (this.isWatching) return;
    this.isWatching = true;
    this.server.clock.after(TICK, () => {
      this.isWatching = false;
      if (this.server.playersHere.length === 0) return;
      this.watch();
      this.visits.queueMoments(this.server.playersHere);
      this.keepUp();
    });
  }

  /** Called before a player's request. First brings the player to the present day, since the answer belongs to that. */
  visit(player: Player): void {
    this.beforeWork();
    // The account may just have ended: the request would begin a new one under the old id.
    allow(this.server.player(player.id) === player, ErrorCode.NOT_FOUND_ACCOUNT);
    this.visits.visit(player);
  }

  /** Makes a call once the world is on time: nobody is let into one that shows an old date. */
  onceOnTime(call: () => void): void {
    this.beforeWork();
    if (this.isLate) this.arrivals.push(call);
    else call();
  }

  private get isLate(): boolean {
    return this.realms.dueTime <= this.clockTime - LEEWAY;
  }

  private isDue(agenda: RealmAgenda): boolean {
    return agenda.dueTime <= this.clockTime;
  }

  /** Does some of the most urgent work. Returns whether there was any. */
  private goOn(isOver: () => boolean): boolean {
    if (this.isLate) this.toldDay = undefined;
    if (this.isDue(this.realms)) {
      this.realms.work(() => isOver() || !this.isDue(this.realms));
      return true;
    }
    this.noteDay();
    const arrive = this.arrivals.shift();
    if (arrive) arrive();
    else if (!this.visits.isOver) this.visits.serveNext();
    else if (this.isDue(this.trailing)) this.trailing.work(() => isOver() || !this.isDue(this.trailing));
    else return false;
    return true;
  }

  private goOnSoon(): void {
    if (this.willGoOn) return;
    this.willGoOn = true;
    this.server.clock.after(0, () => {
      this.willGoOn = false;
      this.keepUp();
    });
  }

  private noteDay(): void {
    const today = dayOf(this.now());
    if (this.toldDay === today) return;
    this.toldDay = today;
    this.visits.queueState(this.server.playersHere);
  }
}
