import { HOUR } from '../frame/days';
import type { GameServer } from '../frame/GameServer';
import { type InRealm, realmState } from '../frame/state';
import { openTime, type Realm } from '../realms';
import { Agenda, type Declared, newPage } from './Agenda';

const page = realmState('calendar', ({ server, realm }) => newPage(openTime(server, realm)));

/**
 * The page of the moments for which time does not wait. A world that is older than this page begins it where the
 * realm's other moments stand.
 */
export const trailingPage = realmState('trailingCalendar', home => newPage(page(home).reached));

/** Moments of all realms, in the order of their times. */
export class RealmAgenda extends Agenda<InRealm> {
  /**
   * The earliest time at which each realm may have work. It need not have any then, since an alarm can be cancelled or
   * undone.
   */
  private readonly due = new Map<Realm, number>();

  constructor(
    private readonly server: GameServer,
    declared: Declared<InRealm>,
    pageOf = page,
  ) {
    super(declared, pageOf);
  }

  /** Reads how far each realm has come. */
  open(): void {
    const { server } = this;
    const due = server.run(() => server.realms.map(realm => [realm, this.nextTime({ server, realm })] as const));
    for (const [realm, time] of due) this.due.set(realm, time);
  }

  /** The first time at which something is still to do. */
  get dueTime(): number {
    return Math.min(...this.due.values());
  }

  /** The time at which the realm stands here: `now`, unless some of its moments are still to come. */
  override timeIn({ server, realm }: InRealm): number {
    return Math.min(server.now(), this.due.get(realm) ?? Infinity);
  }

  /**
   * Does what is due until `isOver`, and saves all of it at once. If some of it fails, does each piece again and saves
   * it by itself.
   */
  work(isOver: () => boolean): void {
    const before = [...this.due];
    let steps = 0;
    const beginAnew = () => {
      for (const [realm, time] of before) this.due.set(realm, time);
    };
    try {
      this.server.run(() => {
        // This may be the second attempt.
        beginAnew();
        steps = 0;
        do {
          steps++;
          this.step(this.dueTime);
        } while (!isOver());
      });
    } catch {
      beginAnew();
      for (; steps > 0; steps--) this.stepAlone(this.dueTime);
    }
  }

  /** Does one slice of the work that is due at a time. */
  private step(time: number): void {
    this.settle(time, owner => this.do(owner, time));
  }

  /** Work that fails is undone and passed over, or time would stop. An alarm rings again later: nothing else sets it. */
  private stepAlone(time: number): void {
    try {
      this.step(time);
    } catch (fault) {
      this.settle(time, owner => {
        const { name, id } = this.take(owner, time);
        console.error(`The moment ${name} of realm ${owner.realm.id} failed:`, fault);
        if (this.isAlarm(name)) this.setAlarm(owner, name, id, time + HOUR);
      });
    }
  }

  protected override noteWork({ realm }: InRealm, time: number): void {
    this.due.set(realm, Math.min(time, this.due.get(realm) ?? Infinity));
  }

  private settle(time: number, deal: (owner: InRealm) => void): void {
    const [realm] = [...this.due].find(([, due]) => due === time)!;
    const owner = { server: this.server, realm };
    const next = this.server.run(() => {
      if (this.nextTime(owner) === time) deal(owner);
      return this.nextTime(owner);
    });
    this.due.set(realm, next);
  }
}
