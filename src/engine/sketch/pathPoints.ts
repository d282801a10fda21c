import { between, type Vec2 } from '../scene/geometry';
import { NotSketchable } from './Sketch';

/** Straight pieces that stand for one curve. */
const PIECES = 24;
const COMMAND = /([a-df-z])([^a-df-z]*)/gi;
const NUMBER = /[+-]?(?:\d+\.?\d*|\.\d+)(?:e[+-]?\d+)?/gi;
/** The two flags of an arc need no blank after them. */
const ARC = new RegExp(
  ['N', 'N', 'N', '[01]', '[01]', 'N', 'N'].map(one => `(${one.replace('N', NUMBER.source)})`).join('[\\s,]*'),
  'gi',
);
/** The numbers that each command takes at a time. */
const TAKES: Readonly<Record<string, number>> = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7 };

export const SHARES = Array.from({ length: PIECES + 1 }, (_, index) => index / PIECES);

/** Points along a path, close enough to tell how far it reaches. */
export function pathPoints(path: string): Vec2[] {
  const walker = new Walker();
  for (const [, letter, text] of path.matchAll(COMMAND)) {
    const command = letter.toLowerCase();
    if (command === 'z') {
      walker.close();
      continue;
    }
    const values = valuesOf(command, text);
    const count = TAKES[command];
    if (values.length % count !== 0) throw new NotSketchable(`the step "${letter}${text}"`);
    for (let at = 0; at < values.length; at += count) {
      // More places after a move are lines.
      walker.step(command === 'm' && at > 0 ? 'l' : command, values.slice(at, at + count), letter === command);
    }
  }
  return walker.points;
}

const valuesOf = (command: string, text: string): number[] =>
  (command === 'a' ? [...text.matchAll(ARC)].flatMap(arc => arc.slice(1)) : (text.match(NUMBER) ?? [])).map(Number);

class Walker {
  readonly points: Vec2[] = [];
  private here: Vec2 = { x: 0, y: 0 };
  private start = this.here;
  /** The last handle of the step before, if that was a curve: a smooth one of as many points mirrors it. */
  private handle: { readonly point: Vec2; readonly of: number } | undefined;

  step(command: string, values: readonly number[], isRelative: boolean): void {
    const { here } = this;
    const origin = isRelative ? here : { x: 0, y: 0 };
    const at = (index: number) => ({ x: origin.x + values[index], y: origin.y + values[index + 1] });
    if (command === 'm') this.follow([], (this.start = at(0)));
    if (command === 'l') this.line(at(0));
    if (command === 'h') this.line({ x: origin.x + values[0], y: here.y });
    if (command === 'v') this.line({ x: here.x, y: origin.y + values[0] });
    if (command === 'c') this.curve([here, at(0), at(2), at(4)]);
    if (command === 's') this.curve([here, this.mirrored(4), at(0), at(2)]);
    if (command === 'q') this.curve([here, at(0), at(2)]);
    if (command === 't') this.curve([here, this.mirrored(3), at(0)]);
    if (command === 'a') this.follow(arc(here, at(5), values), at(5));
  }

  close(): void {
    this.line(this.start);
  }

  private line(end: Vec2): void {
    this.follow([this.here, end], end);
  }

  private curve(points: readonly Vec2[]): void {
    const along = SHARES.map(share => onCurve(points, share));
    this.follow(along, points.at(-1)!);
    this.handle = { point: points.at(-2)!, of: points.length };
  }

  private follow(points: readonly Vec2[], end: Vec2): void {
    this.points.push(...points);
    this.here = end;
    this.handle = undefined;
  }

  private mirrored(of: number): Vec2 {
    return this.handle?.of === of ? between(this.handle.point, this.here, 2) : this.here;
  }
}

/** The point on a curve with one or two handles, after this share of its way. */
export function onCurve([first, second, third, fourth]: readonly Vec2[], share: number): Vec2 {
  const bend = (a: Vec2, b: Vec2, c: Vec2) => between(between(a, b, share), between(b, c, share), share);
  const early = bend(first, second, third);
  return fourth ? between(early, bend(second, third, fourth), share) : early;
}

function arc(from: Vec2, to: Vec2, [wide, high, degrees, isLarge, isClockwise]: readonly number[]): Vec2[] {
  const cos = Math.cos((degrees * Math.PI) / 180);
  const sin = Math.sin((degrees * Math.PI) / 180);
  const middle = between(from, to, 0.5);
  const [rx, ry] = [Math.abs(wide), Math.abs(high)];
  // The start, seen from the middle of both ends, where the ellipse is a circle of radius 1.
  const x = (cos * (from.x - middle.x) + sin * (from.y - middle.y)) / rx;
  const y = (cos * (from.y - middle.y) - sin * (from.x - middle.x)) / ry;
  const half = Math.hypot(x, y);
  if (half === 0 || !Number.isFinite(half)) return [from, to];

  // An ellipse that is too small grows until it reaches both ends.
  const radius = Math.max(half, 1);
  const aside = (Math.sqrt(radius ** 2 - half ** 2) / half) * (isLarge === isClockwise ? -1 : 1);
  const center = { x: aside * y, y: -aside * x };
  const first = Math.atan2(y - center.y, x - center.x);
  const short = 2 * Math.asin(half / radius);
  const turn = (isLarge ? 2 * Math.PI - short : short) * (isClockwise ? 1 : -1);
  return SHARES.map(share => {
    const across = (center.x + radius * Math.cos(first + turn * share)) * rx;
    const down = (center.y + radius * Math.sin(first + turn * share)) * ry;
    return { x: middle.x + cos * across - sin * down, y: middle.y + sin * across + cos * down };
  });
}
