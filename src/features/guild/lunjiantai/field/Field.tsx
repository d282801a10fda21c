import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  Component,
  distance,
  engine,
  Fill,
  Layer,
  Mask,
  Nested,
  type Node,
  prefab,
  Sprite,
  tween,
  type Vec2,
} from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { PanField } from '#ui/kit/field';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { POSITIONS } from '../rules';
import { FLOOR, fieldArt } from './art';
import { STRIKE } from './effects';
import { battlefieldItem, type LunjiantaiBattlefieldItem as Seat } from './LunjiantaiBattlefieldItem';
import { LunjiantaiBattlefieldLineItem, lineItem } from './LunjiantaiBattlefieldLineItem';
import { FIELD, FRONT_Y, firstZoom, lineOf, placeOf, Zoom } from './places';

/** Seconds from one position's drawing to the next, so that no frame has them all. */
const STAGGER = 0.01;
/** Units a second. */
const RUN_SPEED = 170;
/** The runner's feet stop here, from the middle of his target. */
const STRIKE_FROM = { x: 0, y: -50 };
const FEET = -15;
const FIGURE_HEIGHT = 50;
/** A position this far from the view's edges is fully visible, and nothing lies over it. */
const MARGIN = { x: 40, y: 70 };
/** Seconds for the way to somebody out of view. */
const TURN = 0.6;
/** Seconds from the end of the strike until the runner is back in his place. */
const LINGER = 0.3;

/** Both guilds on the platform, with a line for each attack. It is dragged and pinched. */
export class Field extends Component {
  pan!: PanField;
  selfNode!: Node;
  enemyNode!: Node;
  lineNode!: Node;
  runner!: Node;
  figure!: PlayerFigure;
  sk!: Node;
  /** Hears of each tap on the field. */
  onChoice: (() => void) | null = null;
  private _chosen: Seat | undefined;
  private _seats: Seat[] = [];

  /** Never an empty position. */
  get chosen(): Seat | undefined {
    return this._chosen?.member && this._chosen;
  }

  /** Those who still stand. */
  get enemies(): Seat[] {
    return this._seats.filter(seat => seat.isEnemyStanding);
  }

  get isRunning(): boolean {
    return this.runner.active;
  }

  updateView(): void {
    for (const seat of this._seats) this.after(STAGGER * seat.pos, () => seat.updateView());
    const own = dal.lunjiantai.getSelfRankInfo()?.pos;
    const lines = dal.lunjiantai.battlefieldInfo?.finfo.map(attack => lineOf(attack, own)) ?? [];
    UpdateLayoutItemList(this.lineNode, lineItem, lines, (node, line) =>
      node.getComponent(LunjiantaiBattlefieldLineItem)!.init(line),
    );
  }

  /** Turns to the nearest one to fight, unless one is in view. */
  faceEnemy(): void {
    const { center, zoom, node } = this.pan;
    const reach = { x: node.width / 2 / zoom - MARGIN.x, y: node.height / 2 / zoom - MARGIN.y };
    const places = this.enemies.map(seat => seat.node.position);
    const isInView = ({ x, y }: Vec2) => Math.abs(x - center.x) <= reach.x && Math.abs(y - center.y) <= reach.y;
    if (places.length === 0 || places.some(isInView)) return;
    const [nearest] = places.sort((one, other) => distance(one, center) - distance(other, center));
    this.pan.panTo(nearest, TURN);
  }

  /** The player's figure runs to an enemy's position and strikes, and the view follows it. */
  attackAni(pos: number, onStruck: () => void): void {
    const own = dal.lunjiantai.getSelfRankInfo();
    if (!own || this.isRunning) return;
    const home = this._seats[own.pos];
    const target = placeOf(pos, false);
    const from = { x: home.node.x, y: home.node.y + FEET };
    const to = { x: target.x + STRIKE_FROM.x, y: target.y + STRIKE_FROM.y };
    const seconds = distance(from, to) / RUN_SPEED;
    this.choose(undefined);
    home.figure.node.active = false;
    Object.assign(this.runner, { ...from, active: true });
    this.figure.spine.mirrored = to.x > from.x;
    this.figure.show(own.info).then(() => this.isValid && this.figure.spine.setAnimation(0, 'run', true));
    this.pan.lookAt(from);
    this.pan.panTo(target, seconds);
    tween(this.runner)
      .to(seconds, to)
      .call(() => this.strike(home, onStruck))
      .start();
  }

  protected override onLoad(): void {
    this._seats = [...this.seatSide(this.selfNode, true), ...this.seatSide(this.enemyNode, false)];
    this.pan.zoom = firstZoom(engine.stage.root.width);
    this.pan.touch.onTouchClick.addListener(() => this.choose(undefined), this);
  }

  /** Only figures that are near and in view move. */
  protected override update(): void {
    const { zoom, center, node } = this.pan;
    const reach = node.height / 2 / zoom + FIGURE_HEIGHT;
    for (const seat of this._seats) {
      seat.figure.spine.skeleton.paused = zoom < Zoom.LIVELY || Math.abs(seat.node.y - center.y) > reach;
    }
  }

  private seatSide(holder: Node, isOwnSide: boolean): Seat[] {
    return Array.from({ length: POSITIONS }, (_, pos) => {
      const seat = battlefieldItem.make();
      seat.init(pos, isOwnSide);
      seat.onTap = () => this.choose(seat);
      holder.addChild(seat.node);
      return seat;
    });
  }

  private choose(seat: Seat | undefined): void {
    this._chosen = this.isRunning ? undefined : seat;
    for (const one of this._seats) one.ring.active = one === this.chosen;
    this.onChoice?.();
  }

  private strike(home: Seat, onStruck: () => void): void {
    const completeCallback = () => {
      this.after(LINGER, () => this.sendRunnerHome(home));
      onStruck();
    };
    this.figure.spine.setAnimation(0, 'attack', false);
    this.sk.active = true;
    SpineKit.createOrUpdate({ item: this.sk, path: STRIKE, animation: 'animation', completeCallback });
  }

  private sendRunnerHome(home: Seat): void {
    this.runner.active = false;
    this.sk.active = false;
    home.figure.node.active = true;
  }
}

const POINT = { width: 0, height: 0 };

export const field = prefab(Field, f => (
  <Fill add={[<Mask />, <PanField bind={f.pan} minZoom={Zoom.LEAST} maxZoom={Zoom.MOST} />]}>
    <Box name="Ground" {...FIELD} add={<Layer />}>
      <Sprite picture={fieldArt.valley()} {...FIELD} />
      <Sprite picture={fieldArt.terraces()} {...FLOOR} y={FRONT_Y} />
      <Box name="Lines" bindNode={f.lineNode} {...POINT} />
      <Box name="Enemies" bindNode={f.enemyNode} {...POINT} />
      <Box name="Fellows" bindNode={f.selfNode} {...POINT} />
      <Box name="Runner" bindNode={f.runner} {...POINT} active={false}>
        <Nested of={playerFigure} bind={f.figure} scale={0.2} />
        <Box bindNode={f.sk} {...POINT} y={50} scale={0.5} active={false} />
      </Box>
    </Box>
  </Fill>
));
