import { dayOf, lastWeekday, timeOn, type Weekday } from '../frame/days';
import type { InRealm } from '../frame/state';
import { openTime } from '../realms';
import type { Schedule } from './schedules';

/** A day of the season, from 1, and a time like "20:30"; midnight without one. */
type Beginning = readonly [day: number, clock?: string];

interface Plan<Phase extends string> {
  /** From one season to the next. */
  readonly days: number;
  /** In their order. Each lasts until the next begins, and the last until the next season. */
  readonly phases: Readonly<Record<Phase, Beginning>>;
  /** The realm's day on which the first season begins; the opening day is 1. */
  readonly firstDay?: number;
  /** Moves the first season back to this weekday, so that the realm opens in the middle of it. */
  readonly weekday?: Weekday;
  /** How many seasons there are, unless they go on for ever. */
  readonly count?: number;
}

/** Where a realm stands in its seasons. */
export interface Season<Phase extends string> {
  /** From 1. */
  readonly number: number;
  readonly phase: Phase;
  readonly phaseEnd: number;
  readonly begin: number;
  readonly end: number;
  /** When a phase of this season begins. */
  timeOf(phase: Phase): number;
}

/** Seasons and their phases, counted from the realm's opening. They follow from the time alone: nothing is stored. */
export class Seasons<Phase extends string> {
  private readonly phases: readonly Phase[];
  private readonly count: number;

  constructor(private readonly plan: Plan<Phase>) {
    if (!(plan.days >= 1)) throw new Error(`A season cannot last ${plan.days} days`);
    this.phases = Object.keys(plan.phases) as Phase[];
    this.count = plan.count ?? Infinity;
  }

  /** Nothing before the first season and after the last. */
  current(home: InRealm): Season<Phase> | undefined {
    return this.currentAt(home, home.server.now());
  }

  currentAt({ server, realm }: InRealm, time: number): Season<Phase> | undefined {
    return this.seasonAt(time, openTime(server, realm));
  }

  /** Each beginning of a phase. */
  begins(phase: Phase): Schedule {
    return (after, opening) => {
      const running = Math.max(1, this.numberAt(after, opening));
      const number = this.timeOf(running, phase, opening) > after ? running : running + 1;
      return number > this.count ? Infinity : this.timeOf(number, phase, opening);
    };
  }

  /** Each end of a season; `current` tells of the next one by then. */
  readonly ends: Schedule = (after, opening) => {
    const number = Math.max(1, this.numberAt(after, opening));
    return number > this.count ? Infinity : this.beginOf(number + 1, opening);
  };

  /** Each beginning of any phase, and the end of the last season. */
  readonly changes: Schedule = (after, opening) =>
    this.seasonAt(after, opening)?.phaseEnd ?? this.begins(this.phases[0])(after, opening);

  private seasonAt(time: number, opening: number): Season<Phase> | undefined {
    const number = this.numberAt(time, opening);
    if (number < 1 || number > this.count) return undefined;
    const timeOf = (phase: Phase) => this.timeOf(number, phase, opening);
    const times = this.phases.map(timeOf);
    const place = times.findLastIndex(begin => begin <= time);
    const end = this.beginOf(number + 1, opening);
    return { number, phase: this.phases[place], phaseEnd: times[place + 1] ?? end, begin: times[0], end, timeOf };
  }

  /** Below 1 before the first season. */
  private numberAt(time: number, opening: number): number {
    const number = 1 + Math.floor((dayOf(time) - this.firstDay(opening)) / this.plan.days);
    return time < this.beginOf(number, opening) ? number - 1 : number;
  }

  private beginOf(number: number, opening: number): number {
    return this.timeOf(number, this.phases[0], opening);
  }

  private timeOf(number: number, phase: Phase, opening: number): number {
    const [day, clock] = this.plan.phases[phase];
    return timeOn(this.firstDay(opening) + (number - 1) * this.plan.days + day - 1, clock);
  }

  private firstDay(opening: number): number {
    const { firstDay = 1, weekday } = this.plan;
    const day = dayOf(opening) + firstDay - 1;
    return weekday === undefined ? day : lastWeekday(weekday, day);
  }
}
