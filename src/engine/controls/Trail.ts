import type { Vec2 } from '../scene/geometry';

/** Milliseconds before a finger lets go that count for its speed. */
const MEMORY = 100;
/** Milliseconds that are too few to measure a speed. */
const MOMENT = 20;

/**
 * The latest places of something that is dragged, with the times at which the device felt it there. The finger may have
 * rested at the first of them, so that one counts only where frames come so late that there is hardly another.
 */
export class Trail {
  private places: readonly { readonly time: number; readonly at: Vec2 }[] = [];

  add(time: number, at: Vec2): void {
    const before = this.places.findLastIndex(place => place.time < time - MEMORY);
    this.places = [...this.places.slice(Math.max(before, 0)), { time, at }];
  }

  /** Moves all places, after the content itself was shifted. */
  shift(x: number, y: number): void {
    this.places = this.places.map(({ time, at }) => ({ time, at: { x: at.x + x, y: at.y + y } }));
  }

  /** In units a second: 0 for a finger that has rested. */
  speed(now: number): Vec2 {
    const { places } = this;
    const recent = places.findIndex(({ time }, index) => index > 0 && time >= now - MEMORY);
    const isMoment = recent > 0 && now - places[recent].time < MOMENT;
    const first = places[isMoment ? recent - 1 : recent];
    const last = places.at(-1);
    if (!first || !last || now <= first.time) return { x: 0, y: 0 };
    const seconds = (now - first.time) / 1000;
    return { x: (last.at.x - first.at.x) / seconds, y: (last.at.y - first.at.y) / seconds };
  }
}
