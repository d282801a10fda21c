import type { Vec2 } from '../scene/geometry';
import { withSettings } from '../scene/settings';
import { type Solid, stroke } from './solids';

export interface ColliderSettings {
  /** Tells of contacts, and lets everything pass. */
  sensor: boolean;
  /** Colliders of the same group pass through each other unnoticed; 0 is no group. */
  group: number;
  /** The mass of a square of 50 pixels. */
  density: number;
  friction: number;
  /** The share of its speed with which something bounces off. */
  restitution: number;
}

const DEFAULTS: ColliderSettings = { sensor: false, group: 0, density: 1, friction: 0.2, restitution: 0 };
const ORIGIN: Vec2 = { x: 0, y: 0 };
const NO_POINTS: readonly Vec2[] = [];

/**
 * Gives the `RigidBody` of its node a shape; a node may have several. Places are in the node's own space, so that a
 * collider is scaled and mirrored with the picture. Changes hold from the next step on.
 */
export abstract class Collider extends withSettings(DEFAULTS) {
  /** Tells those who touch it what it is. */
  tag = 0;
  /**
   * Called when it begins to touch another collider. That is after the step, so it may destroy anything; for the same
   * reason `other` may be gone already, but its tag can still be read.
   */
  onContact: ((other: Collider) => unknown) | undefined;
  /** @internal Its body has to be given its shapes anew. */
  isChanged = true;

  /** @internal */
  abstract solids(): readonly Solid[];

  protected override settingsChanged(): void {
    this.isChanged = true;
  }
}

/** `offset` is its centre. */
export class BoxCollider extends withSettings({ size: { width: 0, height: 0 }, offset: ORIGIN }, Collider) {
  override solids(): readonly Solid[] {
    const { size, offset } = this;
    const corner = (x: number, y: number) => ({
      x: offset.x + (x * size.width) / 2,
      y: offset.y + (y * size.height) / 2,
    });
    return [{ outline: [corner(-1, -1), corner(1, -1), corner(1, 1), corner(-1, 1)] }];
  }
}

/** It stays round: of two different scales the larger one counts. */
export class CircleCollider extends withSettings({ radius: 0, offset: ORIGIN }, Collider) {
  override solids(): readonly Solid[] {
    return [{ center: this.offset, radius: this.radius }];
  }
}

/** Any outline that does not cross itself, either way round. */
export class PolygonCollider extends withSettings({ points: NO_POINTS }, Collider) {
  override solids(): readonly Solid[] {
    return [{ outline: this.points }];
  }
}

/** A line through some points, as `Shapes` draws one. It may cross itself. */
export class LineCollider extends withSettings({ points: NO_POINTS, thickness: 8 }, Collider) {
  override solids(): readonly Solid[] {
    const { points, thickness } = this;
    return points.slice(1).map((point, i) => stroke(points[i], point, thickness));
  }
}
