import type { SkeletonData, SkeletonPart } from '#engine';
import { type Hand, type Part, reachOf } from '../ink/Pen';
import { lazily } from '../lazy';
import { document, path, radial } from '../svg';
import { animationsOf, type Joints } from './motions';
import type { Motion } from './poses';

type Point = readonly [x: number, y: number];
export type Box = readonly [left: number, top: number, width: number, height: number];

/** What a part needs, in whole units and with room for its smooth edges. */
export function boxOf(part: Part, hand: Hand): Box {
  const { x, y, width, height } = reachOf(part, hand);
  return [Math.floor(x) - 1, Math.floor(y) - 1, Math.ceil(width) + 2, Math.ceil(height) + 2];
}

/** A limb of a figure. All are drawn in one space: the feet at (0, 0), y growing downwards, looking to the left. */
export interface Piece {
  readonly name: string;
  /** The hip, unless it says otherwise. */
  readonly parent?: string;
  /** The point that it turns round. */
  readonly pivot: Point;
  /** Degrees at rest, counter-clockwise. */
  readonly angle?: number;
  /** A joint has no drawing. */
  readonly box?: Box;
  /** Gives its tags once it is painted: they are most of the work on a figure, and of what it takes in memory. */
  readonly draw?: () => string;
  /**
   * What becomes of it in a fight below half of its owner's life: it turns by this many degrees, appears, or is gone.
   */
  readonly hurt?: number | 'appears' | 'goes';
}

export interface Rig {
  /** The colours that all pieces use. */
  readonly defs: string;
  /** From the back to the front. */
  readonly pieces: readonly Piece[];
  readonly joints: Joints;
  readonly scale: number;
  /** How it stands and waits, if not as everybody does. */
  readonly idle?: Motion;
}

export const HIP: Piece = { name: 'hip', pivot: [0, -62] };
/** Some windows show a figure far larger than a fight does. */
const SHARPNESS = 1.8;

const shadow = document(
  150,
  36,
  `<defs>${radial('s', [
    [0x1a1510, 0.42],
    [0x1a1510, 0.34],
    [0x1a1510, 0],
  ])}</defs><ellipse cx="75" cy="18" rx="74" ry="17" fill="url(#s)"/>`,
);

const aura = document(
  200,
  200,
  `<defs>${radial('a', [
    [0xfff3c4, 0.9],
    [0xf0b945, 0.35],
    [0xf0b945, 0],
  ])}</defs><circle cx="100" cy="100" r="98" fill="url(#a)"/>` +
    `<g stroke="#fff6d6" stroke-width="3" stroke-opacity=".7">${[0, 30, 60, 90, 120, 150].map(turn => path('M100 8V52M100 148v44', `transform="rotate(${turn} 100 100)"`)).join('')}</g>`,
);

function wearOf({ angle = 0, hurt }: Piece): Pick<SkeletonPart, 'opacity' | 'worn'> {
  if (typeof hurt === 'number') return { worn: { angle: angle + hurt } };
  if (hurt === 'appears') return { opacity: 0, worn: { opacity: 1 } };
  return hurt === 'goes' ? { worn: { opacity: 0 } } : {};
}

function partOf(piece: Piece, rig: Rig, sharpness: number): SkeletonPart {
  const { name, parent = HIP.name, pivot, angle, box, draw } = piece;
  const [x, y] = pivot;
  const [parentX, parentY] = (rig.pieces.find(piece => piece.name === parent) ?? HIP).pivot;
  const joint = { name, parent, x: x - parentX, y: parentY - y, angle, ...wearOf(piece) };
  if (!box || !draw) return joint;
  const [left, top, width, height] = box;
  const [wide, high] = [Math.round(width * sharpness), Math.round(height * sharpness)];
  const cut = () => `<svg viewBox="${box.join(' ')}" preserveAspectRatio="none">${rig.defs}${draw()}</svg>`;
  return {
    ...joint,
    picture: lazily(wide, high, async () => document(wide, high, cut())),
    width,
    height,
    anchorX: (x - left) / width,
    anchorY: 1 - (y - top) / height,
  };
}

/** A figure about 250 high that knows all motions. `pace` stretches its breath, so that no two breathe in step. */
export const figurePuppet = (rig: Rig, pace: number, sharpness = SHARPNESS): SkeletonData => ({
  width: 150,
  height: 250,
  parts: [
    { name: 'root', scaleX: rig.scale, scaleY: rig.scale },
    { name: 'shadow', parent: 'root', picture: shadow },
    { name: HIP.name, parent: 'root', y: -HIP.pivot[1] },
    { name: 'aura', parent: HIP.name, y: 70, scaleX: 1.4, scaleY: 1.4, picture: aura },
    ...rig.pieces.map(piece => partOf(piece, rig, sharpness)),
  ],
  animations: animationsOf(rig.joints, pace, rig.idle),
});
