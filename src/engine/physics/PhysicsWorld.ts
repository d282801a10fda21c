import { World } from 'planck';
import type { Timer } from '../scene/Clock';
import { Component } from '../scene/Component';
import { Emitter } from '../scene/Emitter';
import type { Vec2 } from '../scene/geometry';
import { Contacts } from './Contacts';
import type { RigidBody } from './RigidBody';
import { SolverBody } from './SolverBody';
import { inMetres } from './units';

/** Seconds. Steps of one length make the same start end alike, at any frame rate. */
const PHYSICS_STEP = 1 / 60;

export interface PhysicsEvents {
  /** Before each step, with its seconds: the moment to apply forces and to steer. */
  step: number;
}

/**
 * Moves the `RigidBody` nodes below its node, in that node's own space: the whole may be moved and scaled to fit a
 * screen. Time stands still for it while it is disabled or hidden.
 */
export class PhysicsWorld extends Component {
  static override readonly single = true;

  /** Pixels a second, each second. */
  gravity: Vec2 = { x: 0, y: -980 };
  readonly events = new Emitter<PhysicsEvents>();

  // Bodies sleep only when they are told to: one that had dozed off would not notice that its ground was moved.
  private readonly _solver = new World({ allowSleep: false });
  private readonly _contacts = new Contacts(this._solver);
  private readonly _bodies = new Map<RigidBody, SolverBody>();
  private _steps: Timer | undefined;

  /** @internal */
  enter(body: RigidBody): void {
    this._bodies.set(body, new SolverBody(body, this.node, this._solver));
  }

  /** @internal */
  leave(body: RigidBody): void {
    this._bodies.get(body)?.destroy();
    this._bodies.delete(body);
  }

  protected override onEnable(): void {
    this._steps = this.every(PHYSICS_STEP, this.step);
  }

  protected override onDisable(): void {
    this._steps?.stop();
  }

  private step(): void {
    this.events.emit('step', PHYSICS_STEP);
    this._solver.setGravity(inMetres(this.gravity));
    for (const body of this._bodies.values()) body.readNode();
    this._solver.step(PHYSICS_STEP);
    for (const body of this._bodies.values()) body.moveNode();
    this._contacts.tell();
  }
}
