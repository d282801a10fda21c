import type { Joints } from '../figures/motions';
import type { Motion } from '../figures/poses';
import { boxOf, type Piece, type Rig } from '../figures/rig';
import { type Hand, inked, type Part } from '../ink/Pen';
import type { Body } from './Body';

type Point = readonly [x: number, y: number];

/** A part of a creature that moves by itself. If it hangs on another limb, it is drawn right above that. */
export interface Limb extends Pick<Piece, 'name' | 'parent' | 'hurt'> {
  /** The point that it turns round. */
  readonly joint: Point;
  /** Left out for a limb that only holds others. */
  readonly draw?: Part;
}

/** Drawn with its feet at (0, 0), looking to the left. Limbs stand from the back to the front. */
export interface Creature extends Omit<Body, 'pieces'> {
  readonly limbs: readonly Limb[];
  /** How large the drawing becomes in a figure of at most 250 units. */
  readonly scale?: number;
  /** How it stands and waits. */
  readonly idle?: Motion;
}

/** Lines as heavy as those of people beside them. */
const WEIGHT = 1.25;
/** The limb that shows only while the eyes are closed: its drawing has them so. */
const LIDS = 'lids';

export function bodyOf({ limbs, scale = 0.8, face, joints, ...rest }: Creature): Rig & Body {
  const onFigure = ([x, y]: Point): Point => [x * scale, y * scale];
  const pieces = limbs.map(({ joint, draw, ...limb }): Piece => {
    const piece = { ...limb, pivot: onFigure(joint) };
    if (!draw) return piece;
    const hand: Hand = { name: limb.name, isAsleep: limb.name === LIDS, weight: WEIGHT };
    const placed: Part = pen => pen.within({ a: scale, b: 0, c: 0, d: scale, tx: 0, ty: 0 }, () => draw(pen));
    return { ...piece, box: boxOf(placed, hand), draw: () => inked(placed, hand) };
  });
  const blinking: Joints = limbs.some(({ name }) => name === LIDS) ? { [`${LIDS}.opacity`]: ({ lids }) => lids } : {};
  return { ...rest, face: onFigure(face), pieces, joints: { ...blinking, ...joints }, defs: '', scale: 1 };
}
