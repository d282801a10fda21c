import type { Contact, World } from 'planck';
import type { Collider } from './Collider';

type Pair = readonly [Collider, Collider];

/** Notes during a step which colliders begin to touch, and tells them afterwards, when the world may be changed. */
export class Contacts {
  /** At how many places two colliders touch: one of many shapes is still met only once. */
  private readonly places = new WeakMap<Collider, WeakMap<Collider, number>>();
  private readonly begun: Pair[] = [];

  constructor(world: World) {
    world.on('begin-contact', contact => {
      for (const pair of bothWays(contact)) if (this.count(pair, 1) === 1) this.begun.push(pair);
    });
    world.on('end-contact', contact => {
      for (const pair of bothWays(contact)) this.count(pair, -1);
    });
  }

  tell(): void {
    for (const [own, other] of this.begun.splice(0)) {
      if (!own.isOnStage) continue;
      try {
        own.onContact?.(other);
      } catch (error) {
        console.error(`A contact of ${own.node.path} failed:`, error);
      }
    }
  }

  private count([own, other]: Pair, change: number): number {
    const places = this.places.get(own) ?? new WeakMap<Collider, number>();
    const count = (places.get(other) ?? 0) + change;
    this.places.set(own, places.set(other, count));
    return count;
  }
}

function bothWays(contact: Contact): Pair[] {
  const a = contact.getFixtureA().getUserData() as Collider;
  const b = contact.getFixtureB().getUserData() as Collider;
  return [
    [a, b],
    [b, a],
  ];
}
