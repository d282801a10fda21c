import { dal } from '#core/dal';
import { Box, Component, distance, prefab, type Vec2 } from '#engine';
import { CircleCollider, RigidBody } from '#engine/physics';
import { SpineKit } from '#ui/kit/effect';
import { BEE_SKELETON } from '../art/creatures';
import { MiniGameDogHeadConfig } from '../level';
import { MiniGameDogHeadAStar } from '../MiniGameDogHeadAStar';
import type { MiniGameDogHeadDoge } from './MiniGameDogHeadDoge';
import { Tag } from './Tag';
import { ahead, headingTo } from './vectors';

const { gridWidth, gridHeight } = MiniGameDogHeadConfig;
/** Pixels a second. */
const SPEED = 330;
/** The force for each pixel a second that a bee is off its course: this is also what it pushes the line with. */
const THRUST = 1.3;
const SEARCH_SECONDS = 0.6;
/** A point of the way counts as reached from so near. */
const NEAR = 36;
/** What a bee does after it has struck the line, each time the next one: radians off its course, and for how long. */
const SWERVES = [
  { turn: Math.PI, seconds: 0.3 },
  { turn: 1.7, seconds: 0.6 },
  { turn: -2.4, seconds: 0.4 },
  { turn: 1.5, seconds: 0.9 },
  { turn: 2.6, seconds: 0.35 },
] as const;
/** Seconds for which it pushes before that. */
const PUSH_SECONDS = 0.2;
const SWARM = 1;

const cellOf = ({ x, y }: Vec2): Vec2 => ({ x: Math.floor(x / gridWidth), y: Math.floor(y / gridHeight) });

/** A bee. It knows its way around the pieces; the line it rams, and feels along for a gap. Nothing in it is chance. */
export class MiniGameDogHeadEnemy extends Component {
  body!: RigidBody;
  collider!: CircleCollider;
  figure!: SpineKit;
  private _dog!: MiniGameDogHeadDoge;
  /** The next point is the last. */
  private _way: Vec2[] = [];
  private _untilSearch = 0;
  private _side = 1;
  private _blows = 0;
  private _sinceBlow = Number.POSITIVE_INFINITY;

  /** `place` is its place in the swarm: neighbours swerve to opposite sides. */
  init(start: Vec2, dog: MiniGameDogHeadDoge, place: number): void {
    this.node.position = start;
    this._dog = dog;
    this._side = place % 2 === 0 ? 1 : -1;
    this._blows = place;
    this.collider.onContact = ({ tag }) => tag === Tag.LINE && this.strike();
  }

  /** Before each step of the world. */
  fly(seconds: number): void {
    this._sinceBlow += seconds;
    this._untilSearch -= seconds;
    if (this._untilSearch <= 0) this.search();
    const heading = headingTo(this.node.position, this.nextPoint()) + this.swerve();
    const wanted = ahead({ x: 0, y: 0 }, heading, SPEED);
    const { velocity } = this.body;
    this.body.applyForce({ x: (wanted.x - velocity.x) * THRUST, y: (wanted.y - velocity.y) * THRUST });
    this.figure.node.scaleX = this._dog.center.x < this.node.x ? -1 : 1;
  }

  private get isRecoiling(): boolean {
    return this._sinceBlow < PUSH_SECONDS + SWERVES[this._blows % SWERVES.length].seconds;
  }

  private strike(): void {
    if (this.isRecoiling) return;
    this._blows++;
    this._sinceBlow = 0;
  }

  private swerve(): number {
    if (!this.isRecoiling || this._sinceBlow < PUSH_SECONDS) return 0;
    return this._side * SWERVES[this._blows % SWERVES.length].turn;
  }

  private search(): void {
    const { grid } = dal.miniGameDogHead;
    const way = new MiniGameDogHeadAStar(grid).getWay(cellOf(this.node.position), cellOf(this._dog.center)) ?? [];
    this._way = way.slice(1, -1).map(({ x, y }) => grid.getGridCenterPos(x, y));
    this._untilSearch = SEARCH_SECONDS;
  }

  /** Without a way, it flies straight at the dog. */
  private nextPoint(): Vec2 {
    const next = this._way.at(-1);
    if (next && distance(next, this.node.position) < NEAR) this._way.pop();
    return this._way.at(-1) ?? this._dog.center;
  }
}

export const enemyPrefab = prefab(MiniGameDogHeadEnemy, f => (
  <Box
    name="Bee"
    width={0}
    height={0}
    add={[
      <RigidBody bind={f.body} bullet={true} gravityScale={0} fixedRotation={true} />,
      <CircleCollider bind={f.collider} radius={13} tag={Tag.BEE} group={SWARM} friction={0} restitution={0.2} />,
    ]}
  >
    <SpineKit bind={f.figure} path={BEE_SKELETON} animation="fly" isLoop={true} />
  </Box>
));
