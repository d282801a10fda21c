import type { Vec2 } from '../scene/geometry';

/** Milliseconds: what a finger did before does not count for the speed at which it lets go. */
const MEMORY = 100;

/** The latest places of something that is dragged. */
export class Trail {
  private places: readonly { readonly time: number; readonly at: Vec2 }[] = [];

  add(time: number, at: Vec2): void {
    this.places = [...this.since(time - MEMORY), { time, at }];
  }

  /** As if all of it had happened so much further on. */
  shift(x: number, y: number): void {
    this.places = this.places.map(({ time, at }) => ({ time, at: { x: at.x + x, y: at.y + y } }));
  }

  /** In units a second: 0 for a finger that has rested. */
  speed(now: number): Vec2 {
    const recent = this.since(now - MEMORY);
    const first = recent[0];
    const last = recent.at(-1);
    if (!last || now <= first.time) return { x: 0, y: 0 };
    const seconds = (now - first.time) / 1000;
    return { x: (last.at.x - first.at.x) / seconds, y: (last.at.y - first.at.y) / seconds };
  }

  private since(time: number) {
    return this.places.filter(place => place.time >= time);
  }
}
