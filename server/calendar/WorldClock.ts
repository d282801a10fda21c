import { DAY, HOUR, MINUTE } from '../frame/days';
import type { Clock } from '../frame/GameServer';
import type { Store } from '../frame/Store';

const newState = () => ({
  /** Milliseconds by which the clock was moved. */
  ahead: 0,
  /** Milliseconds, always whole days, that make up for a machine's clock that went back. */
  madeUp: 0,
  /** The latest time that the world has known. */
  latest: 0,
});

/**
 * The time of the world: the machine's clock, and how far it was moved ahead by hand. It never goes back, or all that
 * comes once a day would wait for a date that was seen too early. If the machine's clock goes back by up to an hour,
 * the world's stands still; more is made up in whole days, so that the hours stay true.
 */
export class WorldClock {
  private readonly state: ReturnType<typeof newState>;
  private savedTime: number;
  private said = '';

  constructor(
    private readonly machine: Clock,
    private readonly store: Store,
  ) {
    this.state = store.transact(() => ({ ...this.stored() }));
    this.savedTime = this.state.latest;
  }

  now(): number {
    const { state } = this;
    const time = this.machine.now() + state.ahead;
    const missing = state.latest - time;
    // Works out the made-up days anew when the machine's clock has gone back further, and when it is right again. After
    // each start, a machine without a battery shows its first day, years ago, until its clock is set, and the world may
    // end up another day ahead. So the clock also counts as right if it lacks only a small part of what was made up.
    if (missing <= Math.max(DAY, state.madeUp / 10) || missing > state.madeUp + HOUR) {
      state.madeUp = missing > HOUR ? Math.ceil(missing / DAY) * DAY : 0;
    }
    state.latest = Math.max(state.latest, time + state.madeUp);
    this.tell(missing);
    return state.latest;
  }

  /** For good. Saved with the running work. */
  moveAhead(milliseconds: number): void {
    this.state.latest = this.now() + milliseconds;
    this.state.ahead += milliseconds;
    this.save();
  }

  /** Notes the time to the minute; between two pieces of work, since one that fails would undo it. */
  note(): void {
    if (this.now() >= this.savedTime + MINUTE) this.store.transact(() => this.save());
  }

  private save(): void {
    Object.assign(this.stored(), this.state);
    this.savedTime = this.state.latest;
  }

  private stored() {
    return this.store.get('clock', newState);
  }

  /** Once for each time that the machine's clock goes back. */
  private tell(missing: number): void {
    const { madeUp, latest, ahead } = this.state;
    let line = '';
    const days = madeUp / DAY;
    if (days > 0) line = `This world goes on, ${days === 1 ? 'a day' : `${days} days`} ahead of it.`;
    else if (missing > MINUTE)
      line = `This world waits until it shows ${new Date(latest - ahead).toLocaleString('sv')}.`;
    if (line !== '' && line !== this.said) console.warn(`The machine's clock went back. ${line}`);
    this.said = line;
  }
}
