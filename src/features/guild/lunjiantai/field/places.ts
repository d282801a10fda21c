import { distance, type Vec2 } from '#engine';
import type { LjtAttackInfo } from '#protocol/lunjiantai';

/** At the least zoom it still covers the longest phone and a tablet. */
export const FIELD = { width: 960, height: 1760 };
/** Below `LIVELY` the figures are too small to be seen breathing. */
export const Zoom = { LEAST: 0.92, LIVELY: 1.8, FIRST: 2.25, MOST: 5 } as const;

/** The two sides meet a little below the middle. */
export const FRONT_Y = -18;

const ROW_GAP = 65;
/** A line begins and ends this far in front of a position. */
const LINE_INSET = 18;

const OWN = { head: { x: -2.5, y: -73.5 }, firstRow: -138.5, back: -1, columns: [-189.5, -62.5, 60.5, 184.5] };
const ENEMY = { head: { x: -2.5, y: 37.5 }, firstRow: 102.5, back: 1, columns: OWN.columns.toReversed() };

/** Half of a position with a name below it. */
const HALF_SEAT = 60;

/** The zoom at the start. The outer columns are fully visible, as on a tablet, or not visible at all. */
export function firstZoom(width: number): number {
  const fitting = (width / 2 - HALF_SEAT) / Math.max(...OWN.columns.map(Math.abs));
  return fitting < Zoom.LIVELY ? Zoom.FIRST : Math.min(fitting, Zoom.FIRST);
}

/** The first position stands alone, the others in rows behind it. */
export function placeOf(pos: number, isOwnSide: boolean): Vec2 {
  const { head, firstRow, back, columns } = isOwnSide ? OWN : ENEMY;
  if (pos === 0) return head;
  const row = Math.floor((pos - 1) / columns.length);
  return { x: columns[(pos - 1) % columns.length], y: firstRow + back * ROW_GAP * row };
}

function frontOf(pos: number, isOwnSide: boolean): Vec2 {
  const { x, y } = placeOf(pos, isOwnSide);
  return { x, y: isOwnSide ? y + LINE_INSET : y - LINE_INSET };
}

export interface Line {
  readonly startPos: Vec2;
  readonly dis: number;
  /** Turns the line's own y axis towards its end. */
  readonly angle: number;
  /** The own guild has attacked. */
  readonly isSelf: boolean;
  /** The player has struck, or was struck. */
  readonly isOwn: boolean;
}

export function lineOf({ attPos, defPos, isAttack }: LjtAttackInfo, ownPos: number | undefined): Line {
  const [start, end] = [frontOf(attPos, isAttack), frontOf(defPos, !isAttack)];
  const angle = (Math.atan2(end.y - start.y, end.x - start.x) * 180) / Math.PI - 90;
  return {
    startPos: start,
    dis: distance(start, end),
    angle,
    isSelf: isAttack,
    isOwn: ownPos === (isAttack ? attPos : defPos),
  };
}
