import type { Body, World } from 'planck';
import type { Vec2 } from '../scene/geometry';
import type { Node } from '../scene/Node';
import { Collider } from './Collider';
import type { RigidBody } from './RigidBody';
import { shapesOf } from './solids';
import { degrees, inMetres, inPixels, radians } from './units';

/** In the space of the world's node. */
interface Pose extends Vec2 {
  readonly angle: number;
}

/**
 * A `RigidBody` as the solver knows it. It takes over what code has changed before each step, and hands back the
 * outcome after it: so the components are plain fields, which may be set at any time and in any order.
 */
export class SolverBody {
  private readonly body: Body;
  /** As it was left after the last step. */
  private pose: Pose | undefined;
  private colliders: readonly Collider[] = [];
  private scale: Vec2 = { x: 1, y: 1 };

  constructor(
    private readonly owner: RigidBody,
    private readonly worldNode: Node,
    solver: World,
  ) {
    this.body = solver.createBody();
  }

  readNode(): void {
    this.readPose();
    this.readSettings();
    this.readColliders();
    this.readMotion();
  }

  moveNode(): void {
    const { body, owner } = this;
    if (body.isStatic()) return;
    const { x, y } = inPixels(body.getPosition());
    const origin = this.origin();
    owner.node.position = { x: x - origin.x, y: y - origin.y };
    owner.node.angle = degrees(body.getAngle());
    owner.velocity = inPixels(body.getLinearVelocity());
    owner.angularVelocity = degrees(body.getAngularVelocity());
    this.pose = this.nodePose();
  }

  destroy(): void {
    this.body.getWorld().destroyBody(this.body);
  }

  private readPose(): void {
    const pose = this.nodePose();
    if (pose.x === this.pose?.x && pose.y === this.pose.y && pose.angle === this.pose.angle) return;
    this.pose = pose;
    this.body.setTransform(inMetres(pose), radians(pose.angle));
  }

  private readSettings(): void {
    const { body, owner } = this;
    body.setType(owner.isAwake ? owner.type : 'static');
    body.setBullet(owner.bullet);
    body.setFixedRotation(owner.fixedRotation);
    body.setGravityScale(owner.gravityScale);
  }

  private readMotion(): void {
    const { body, owner } = this;
    body.setLinearVelocity(inMetres(owner.velocity));
    body.setAngularVelocity(radians(owner.angularVelocity));
    body.applyForceToCenter(inMetres(owner.force));
    owner.force = { x: 0, y: 0 };
  }

  private readColliders(): void {
    const { components, scaleX, scaleY } = this.owner.node;
    const colliders = components.filter((one): one is Collider => one instanceof Collider && one.enabled);
    const isSame =
      scaleX === this.scale.x &&
      scaleY === this.scale.y &&
      colliders.length === this.colliders.length &&
      colliders.every((collider, i) => collider === this.colliders[i] && !collider.isChanged);
    if (isSame) return;
    this.colliders = colliders;
    this.scale = { x: scaleX, y: scaleY };
    while (this.body.getFixtureList()) this.body.destroyFixture(this.body.getFixtureList()!);
    for (const collider of colliders) this.attach(collider);
  }

  private attach(collider: Collider): void {
    const { density, friction, restitution, sensor, group } = collider;
    const fixture = { density, friction, restitution, isSensor: sensor, filterGroupIndex: -group, userData: collider };
    for (const solid of collider.solids()) {
      for (const shape of shapesOf(solid, this.scale)) this.body.createFixture(shape, fixture);
    }
    collider.isChanged = false;
  }

  private nodePose(): Pose {
    const { x, y, angle } = this.owner.node;
    const origin = this.origin();
    return { x: origin.x + x, y: origin.y + y, angle };
  }

  /** Where the node's parent stands, in the space of the world's node. */
  private origin(): Vec2 {
    const origin = { x: 0, y: 0 };
    for (let node = this.owner.node.parent; node && node !== this.worldNode; node = node.parent) {
      origin.x += node.x;
      origin.y += node.y;
    }
    return origin;
  }
}
