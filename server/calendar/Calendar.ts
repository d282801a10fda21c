import { dayOf } from '../frame/days';
import type { Feature } from '../frame/Feature';
import type { GameServer } from '../frame/GameServer';
import { PlayerAgenda } from './PlayerAgenda';
import { RealmAgenda } from './RealmAgenda';

/** Milliseconds of work after which requests get their turn. */
const SLICE = 10;
/** Milliseconds between two looks at the clock while somebody is here. */
const TICK = 1000;

/** The server's time, and all that happens by it. */
export class Calendar {
  readonly realms: RealmAgenda;
  readonly players: PlayerAgenda;
  /** By which the terminal asks for their moments. */
  readonly featureNames: readonly string[];
  /** Milliseconds by which the clock was moved. */
  private ahead: number;
  /** The time of the running work. */
  private held: number | undefined;
  /** The day whose state those who are here were told; nothing once their clocks are wrong. */
  private toldDay: number | undefined;
  private isKeepingUp = false;
  private willGoOn = false;
  private isWatching = false;

  constructor(
    private readonly server: GameServer,
    features: Readonly<Record<string, Feature>>,
  ) {
    const { content, store } = server;
    const byName = <T>(of: (feature: Feature) => T) =>
      new Map(Object.entries(features).map(([name, feature]) => [name, of(feature)]));
    const realmMoments = byName(feature => feature.realmMoments?.(content) ?? []);
    const playerMoments = byName(feature => feature.playerMoments?.(content) ?? []);
    this.realms = new RealmAgenda(server, realmMoments);
    this.players = new PlayerAgenda(playerMoments);
    this.featureNames = Object.keys(features);
    this.ahead = store.transact(() => this.stored().ahead);
  }

  /** Begins with what was missed while the server was off. */
  open(): void {
    this.realms.open();
    this.keepUp();
  }

  /** Never later than the first moment that is not done yet. */
  now(): number {
    return this.held ?? Math.min(this.clockTime, this.realms.dueTime);
  }

  /** What `now` is once the calendar has caught up. */
  get clockTime(): number {
    return this.server.clock.now() + this.ahead;
  }

  get isBehind(): boolean {
    return this.realms.dueTime <= this.clockTime;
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

  /** For good: the clock never goes back. */
  moveAhead(milliseconds: number): void {
    if (!(milliseconds >= 0 && Number.isFinite(milliseconds))) throw new Error(`The clock cannot move ${milliseconds}`);
    const ahead = this.ahead + Math.round(milliseconds);
    this.server.run(() => Object.assign(this.stored(), { ahead }));
    this.ahead = ahead;
    this.toldDay = undefined;
    this.keepUp();
  }

  /** Before a request. It has waited for one slice already if the next is on its way, and is spared a second. */
  beforeWork(): void {
    if (!this.willGoOn) this.keepUp();
  }

  /** Does one slice of what is due, and sees to it that the rest follows. */
  keepUp(): void {
    if (this.isKeepingUp) return;
    this.isKeepingUp = true;
    try {
      if (this.isBehind) this.workSlice();
      if (this.isBehind) this.goOnSoon();
      else this.tellTheDay();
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
      this.keepUp();
      this.server.forEachHere(player => this.players.catchUp(player));
    });
  }

  private workSlice(): void {
    const { clock } = this.server;
    const end = clock.now() + SLICE;
    do this.realms.step();
    while (this.isBehind && clock.now() < end);
  }

  private goOnSoon(): void {
    this.toldDay = undefined;
    if (this.willGoOn) return;
    this.willGoOn = true;
    this.server.clock.after(0, () => {
      this.willGoOn = false;
      this.keepUp();
    });
  }

  /** The whole state brings what a new day has changed, and sets the client's clock. */
  private tellTheDay(): void {
    const today = dayOf(this.now());
    if (this.toldDay === today) return;
    this.toldDay = today;
    this.server.pushState('clock');
  }

  private stored(): { ahead: number } {
    return this.server.store.get('clock', () => ({ ahead: 0 }));
  }
}
