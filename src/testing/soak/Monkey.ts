import { UIRoot } from '#core/UIRoot';
import { engine, type Vec2 } from '#engine';
import { touch } from '../hands';
import { finger } from '../player/eyes';
import { turn } from '../turn';
import { aimAt, anywhereOn, type Target, targets } from './targets';

/** Seconds of a frame: those of a slow phone. */
export const LONG_FRAME = 0.1;
/** Seconds after a tap. */
const PAUSE = { double: 0.1, hasty: 0.1, usual: 0.4, long: 3 } as const;
const CHANCE = { double: 0.3, drag: 0.03, hasty: 0.1, long: 0.04, obey: 0.5 } as const;
const DRAG = 400;
/** Targets that it tries before it taps blindly. */
const TRIES = 12;
/** How much a tap wears off a target that has led to a new screen: less than others, so that doors stay of interest. */
const DOOR_WEAR = 0.1;
/** The number of untried targets that make a screen new. */
const NEW_ROOM = 3;
/** How much more a way out tempts than anything else. */
const URGE = { curious: 0.4, bored: 30, homesick: 1000 } as const;

const WAY_OUT = /(close|back|exit|cancel|quit|leave|skip|stop|shade)\w*$/i;
/** The button that deletes the account: days pass in a run, and it would be gone. */
const FORBIDDEN = /BtnZhuXiao$/;

/** Draws what has come since the last frame. Before that, nobody can tap it. */
const showAll = () => engine.frame(0);

function allowedTargets(): Target[] {
  showAll();
  return targets().filter(({ path }) => !FORBIDDEN.test(path));
}

/** Taps at random, and prefers what it has tapped least. The same random numbers give the same taps. */
export class Monkey {
  private readonly wear = new Map<string, number>();
  private lastPath = '';
  private lastShown = new Set<string>();

  constructor(
    private readonly random: () => number,
    private readonly onTouch: (what: string) => void,
  ) {}

  /** One tap, double tap or drag, and the pause after it. */
  async roam(): Promise<void> {
    const shown = allowedTargets();
    const untried = shown.filter(({ path }) => !this.wear.has(path));
    const wasDoor = untried.filter(({ path }) => !this.lastShown.has(path)).length >= NEW_ROOM;
    this.wearOff(this.wear, this.lastPath, wasDoor ? DOOR_WEAR : 1);
    this.lastShown = new Set(shown.map(({ path }) => path));
    const aim = this.choose(shown, this.wear, untried.length > 0 ? URGE.curious : URGE.bored);
    this.lastPath = aim.path;
    await this.touchSomehow(aim.point, aim.path);
    await turn(this.pause(), LONG_FRAME);
  }

  /** One tap of somebody who wants to get out, and has `tried` some ways already. */
  async retreat(tried: Map<string, number>): Promise<void> {
    const aim = this.choose(allowedTargets(), tried, URGE.homesick);
    this.wearOff(tried, aim.path, 1);
    this.onTouch(`retreat ${aim.path}`);
    touch(aim.point.x, aim.point.y);
    await turn(1, LONG_FRAME);
  }

  private choose(shown: readonly Target[], wear: Map<string, number>, urge: number) {
    const guide = finger();
    if (guide?.isStrong && this.random() < CHANCE.obey) return { point: guide.at, path: 'finger' };
    const weightOf = (path: string) => (WAY_OUT.test(path) ? urge : 1) / (1 + (wear.get(path) ?? 0)) ** 3;
    // The shortest of exponential waits: each comes first as often as its weight says.
    const drawn = shown.map(target => ({ ...target, wait: -Math.log(1 - this.random()) / weightOf(target.path) }));
    for (const { node, path } of drawn.sort((a, b) => a.wait - b.wait).slice(0, TRIES)) {
      const point = node.isValid && aimAt(node, this.random);
      if (point) return { point, path };
      this.wearOff(wear, path, 1);
    }
    return { point: anywhereOn(UIRoot.instance.node, this.random), path: 'anywhere' };
  }

  private wearOff(wear: Map<string, number>, path: string, amount: number): void {
    wear.set(path, (wear.get(path) ?? 0) + amount);
  }

  private async touchSomehow({ x, y }: Vec2, path: string): Promise<void> {
    if (this.random() < CHANCE.drag) {
      this.onTouch(`drag ${path}`);
      touch(x, y, (this.random() - 0.5) * DRAG, (this.random() - 0.5) * DRAG);
      return;
    }
    this.onTouch(`tap ${path}`);
    touch(x, y);
    if (this.random() >= CHANCE.double) return;
    await turn(PAUSE.double, LONG_FRAME);
    showAll();
    this.onTouch('tap again');
    touch(x, y);
  }

  private pause(): number {
    const roll = this.random();
    if (roll < CHANCE.long) return PAUSE.long;
    return roll < CHANCE.long + CHANCE.hasty ? PAUSE.hasty : PAUSE.usual;
  }
}
