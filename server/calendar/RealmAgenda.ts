import type { GameServer } from '../frame/GameServer';
import { type InRealm, realmState } from '../frame/state';
import { openTime, type Realm } from '../realms';
import { Agenda, type Declared, newPage } from './Agenda';

const page = realmState('calendar', ({ server, realm }) => newPage(openTime(server, realm)));

/** The moments of all realms, in the order of their times. */
export class RealmAgenda extends Agenda<InRealm> {
  /** No realm has work before its time here. It may have none then: an alarm can be cancelled or undone. */
  private readonly due = new Map<Realm, number>();

  constructor(
    private readonly server: GameServer,
    declared: Declared<InRealm>,
  ) {
    super(declared, page);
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

  /** Does and saves one slice of the work at `dueTime`. Work that fails is undone and passed over, or time would stop. */
  step(): void {
    const time = this.dueTime;
    const [realm] = [...this.due].find(([, due]) => due === time)!;
    try {
      this.settle(realm, time, owner => this.work(owner, time));
    } catch (fault) {
      this.settle(realm, time, owner => {
        console.error(`The moment ${this.take(owner, time).name} of realm ${realm.id} failed:`, fault);
      });
    }
  }

  protected override expect({ realm }: InRealm, time: number): void {
    this.due.set(realm, Math.min(time, this.due.get(realm) ?? Infinity));
  }

  private settle(realm: Realm, time: number, deal: (owner: InRealm) => void): void {
    const owner = { server: this.server, realm };
    const next = this.server.run(() => {
      if (this.nextTime(owner) === time) deal(owner);
      return this.nextTime(owner);
    });
    this.due.set(realm, next);
  }
}
