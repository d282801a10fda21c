import { Component } from '../scene/Component';
import type { Vec2 } from '../scene/geometry';
import type { Node } from '../scene/Node';
import { PhysicsWorld } from './PhysicsWorld';

const NONE: Vec2 = { x: 0, y: 0 };

/**
 * Lets the `PhysicsWorld` above move its node, with the node's colliders as its shape. Nodes between the two may be
 * shifted, but neither turned nor scaled. Code may still place the node itself. Disabled, it is not there for others.
 */
export class RigidBody extends Component {
  static override readonly single = true;

  /** A dynamic one falls and is pushed; a kinematic one only follows its velocity; a static one stands. */
  type: 'dynamic' | 'kinematic' | 'static' = 'dynamic';
  /** However fast, it does not pass through other moving bodies, except bullets. None passes through a static one. */
  bullet = false;
  fixedRotation = false;
  gravityScale = 1;
  /** Pixels a second. */
  velocity = NONE;
  /** Degrees a second, counter-clockwise. */
  angularVelocity = 0;
  /** @internal What acts on it in the next step. */
  force = NONE;

  private _isAwake = true;
  private _world: PhysicsWorld | undefined;

  get isAwake(): boolean {
    return this._isAwake;
  }

  /** It loses its speed and stands like a wall, whatever hits it, until it is woken. */
  sleep(): void {
    this._isAwake = false;
    this.velocity = NONE;
    this.angularVelocity = 0;
  }

  wakeUp(): void {
    this._isAwake = true;
  }

  /** Pushes at its centre during the next step: a mass of 1 gains so many pixels a second, each second. */
  applyForce({ x, y }: Vec2): void {
    this.force = { x: this.force.x + x, y: this.force.y + y };
  }

  protected override onEnable(): void {
    this._world = worldAbove(this.node);
    if (!this._world) throw new Error(`There is no PhysicsWorld above ${this.node.path}`);
    this._world.enter(this);
  }

  protected override onDisable(): void {
    this._world?.leave(this);
    this._world = undefined;
  }
}

function worldAbove({ parent }: Node): PhysicsWorld | undefined {
  return parent && (parent.getComponent(PhysicsWorld) ?? worldAbove(parent));
}
