import type { InRealm } from '../frame/state';
import { openTime } from '../realms';
import type { Moment, Task } from './moments';
import { remembering } from './schedules';

/**
 * What is stored about the moments of one realm or player. It changes together with the work, so that nothing runs
 * twice or never.
 */
export interface Page {
  /** All before this time is done. */
  reached: number;
  /** What is left to do at that time. */
  tasks: Task[];
  alarms: { readonly name: string; readonly id: number; readonly time: number }[];
}

export const newPage = (reached: number): Page => ({ reached, tasks: [], alarms: [] });

/** The moments of each feature, by its name. */
export type Declared<Owner> = ReadonlyMap<string, readonly Moment<Owner>[]>;

/** The moments of one kind of owner, and how far each owner has come through them. Ask inside `server.run`. */
export abstract class Agenda<Owner extends InRealm> {
  private readonly moments = new Map<string, Moment<Owner>>();

  constructor(
    private readonly declared: Declared<Owner>,
    protected readonly pageOf: (owner: Owner) => Page,
  ) {
    for (const [feature, moments] of declared) {
      for (const [place, moment] of moments.entries()) {
        const name = moment.name ?? `${feature}/${place}`;
        if (this.moments.has(name)) throw new Error(`Two alarms are called "${name}"`);
        this.moments.set(name, moment.schedule ? { ...moment, schedule: remembering(moment.schedule) } : moment);
      }
    }
  }

  setAlarm(owner: Owner, name: string, id: number, wanted: number): void {
    if (!this.moments.has(name)) throw new Error(`No feature lists the alarm "${name}" among its moments`);
    if (!Number.isFinite(wanted)) throw new Error(`The alarm "${name}" cannot be set for ${wanted}`);
    this.cancelAlarm(owner, name, id);
    const page = this.pageOf(owner);
    const time = Math.max(wanted, this.timeIn(owner), page.reached);
    page.alarms.push({ name, id, time });
    this.noteWork(owner, time);
  }

  cancelAlarm(owner: Owner, name: string, id: number): void {
    const page = this.pageOf(owner);
    const isOther = (one: { name: string; id: number }) => one.name !== name || one.id !== id;
    page.alarms = page.alarms.filter(isOther);
    page.tasks = page.tasks.filter(isOther);
  }

  /** When a feature's next moment comes; Infinity if none does. */
  nextTimeOf(feature: string, { server, realm }: InRealm): number {
    const moments = this.declared.get(feature) ?? [];
    return Math.min(...moments.map(({ schedule }) => schedule?.(server.now(), openTime(server, realm)) ?? Infinity));
  }

  /** The time that the owner has reached: `now`, unless some of its moments are still to come. */
  protected abstract timeIn(owner: Owner): number;

  /** Notes that the owner has work at a time, which may be earlier than was known. */
  protected abstract noteWork(owner: Owner, time: number): void;

  /** When the next task is due. */
  protected nextTime(owner: Owner): number {
    const page = this.pageOf(owner);
    if (page.tasks.length > 0) return page.reached;
    return this.upcoming(owner).reduce((first, { time }) => Math.min(first, time), Infinity);
  }

  /** Does one slice of the task that is due at `nextTime`, with the clock at that time. */
  protected do(owner: Owner, time: number): void {
    const task = this.take(owner, time);
    // A task without a moment is one that an earlier version left.
    const hasMore = owner.server.calendar.at(time, () => this.moments.get(task.name)?.work(owner, task));
    if (hasMore) this.pageOf(owner).tasks.unshift({ ...task, slice: task.slice + 1 });
  }

  /** Takes the task that is due at `nextTime` off the page. */
  protected take(owner: Owner, time: number): Task {
    const page = this.pageOf(owner);
    if (page.tasks.length === 0) {
      const due = this.upcoming(owner).filter(one => one.time === time);
      page.tasks = due.map(({ name, id }) => ({ name, id, slice: 0 }));
      page.alarms = page.alarms.filter(alarm => alarm.time !== time);
      page.reached = time;
    }
    return page.tasks.shift()!;
  }

  /** Any other moment comes again by itself. */
  protected isAlarm(name: string): boolean {
    return this.moments.get(name)?.schedule === undefined;
  }

  /** The next time of each schedule in the order of the features, then the alarms as they were set. */
  private upcoming(owner: Owner): Page['alarms'] {
    const { reached, alarms } = this.pageOf(owner);
    const opening = openTime(owner.server, owner.realm);
    const scheduled = [...this.moments].flatMap(([name, { schedule }]) =>
      schedule ? [{ name, id: 0, time: schedule(reached, opening) }] : [],
    );
    return [...scheduled, ...alarms];
  }
}
