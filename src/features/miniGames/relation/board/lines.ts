import type { Vec2 } from '#engine';
import type { RelationLineConfig, RelationPoint } from '../level';

export interface RelationLineWay {
  readonly startPoint: Vec2;
  readonly endPoint: Vec2;
  /** The key of its text. */
  readonly tips: string;
  /** With arrow and text; else a plain line. */
  readonly isRevealed: boolean;
}

export interface RelationLineLayout {
  /** A line that points upwards has 0; it turns counter-clockwise. */
  readonly angle: number;
  readonly pos: Vec2;
  readonly height: number;
  /** Turns the label, within the line, so that it stands nearly upright. */
  readonly lastAngle: number;
  /** A steep line carries its text as a column. */
  readonly isColumn: boolean;
}

/** Keeps a line clear of its two heads. */
const SHORTENING = 124;

/** The first whose range holds the line's angle counts. */
const LABEL_TURNS = [
  { from: -30, to: 30, lastAngle: 0, isColumn: true },
  { from: 30, to: 150, lastAngle: -90, isColumn: false },
  { from: 150, to: 180, lastAngle: -180, isColumn: true },
  { from: -90, to: -30, lastAngle: 90, isColumn: false },
  { from: 180, to: 210, lastAngle: 180, isColumn: true },
  { from: 210, to: 270, lastAngle: 90, isColumn: false },
];

export function layLine(start: Vec2, end: Vec2): RelationLineLayout {
  const [dx, dy] = [start.x - end.x, start.y - end.y];
  const angle = (Math.atan2(dy, dx) * 180) / Math.PI + 90;
  const { lastAngle, isColumn } = LABEL_TURNS.find(({ from, to }) => angle >= from && angle <= to) ?? LABEL_TURNS[0];
  const pos = { x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 };
  return { angle, pos, height: Math.max(Math.hypot(dx, dy) - SHORTENING, 0), lastAngle, isColumn };
}

export const isBetween = ({ x, y }: Vec2, one: number, other: number): boolean =>
  (x === one && y === other) || (x === other && y === one);

/** One line for each pair that has a text. A head with a link to nobody gets none at all. */
export function waysOf(points: readonly RelationPoint[], texts: readonly RelationLineConfig[]): RelationLineWay[] {
  const byIndex = new Map(points.map(point => [point.index, point]));
  const ways = new Map<RelationLineConfig, RelationLineWay>();
  for (const { index, currentPos, linePoint, targetPos, main } of points) {
    if (!linePoint.every(link => byIndex.has(link))) continue;
    for (const [place, link] of linePoint.entries()) {
      const other = byIndex.get(link)!;
      const text = texts.find(({ between }) => isBetween(between, index, link));
      // Given from both ends, it points the way in which its text reads.
      if (!text?.str || (ways.has(text) && text.between.x !== index)) continue;
      const endPoint = targetPos[place] ?? other.currentPos;
      ways.set(text, { startPoint: currentPos, endPoint, tips: text.str, isRevealed: main || other.main });
    }
  }
  return [...ways.values()];
}
