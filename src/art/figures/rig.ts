import type { SkeletonData, SkeletonPart } from '#engine';
import { document, path, radial } from '../svg';
import { animationsOf, type Joints } from './motions';
import type { Motion } from './poses';

type Point = readonly [x: number, y: number];
export type Box = readonly [left: number, top: number, width: number, height: number];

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
  readonly svg?: string;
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

const HIP: Piece = { name: 'hip', pivot: [0, -62] };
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

function partOf(
  { name, parent = HIP.name, pivot: [x, y], angle, box, svg }: Piece,
  rig: Rig,
  sharpness: number,
): SkeletonPart {
  const [parentX, parentY] = (rig.pieces.find(piece => piece.name === parent) ?? HIP).pivot;
  const joint = { name, parent, x: x - parentX, y: parentY - y, angle };
  if (!box || !svg) return joint;
  const [left, top, width, height] = box;
  const cut = `<svg viewBox="${box.join(' ')}" preserveAspectRatio="none">${rig.defs}${svg}</svg>`;
  return {
    ...joint,
    picture: document(Math.round(width * sharpness), Math.round(height * sharpness), cut),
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

/** The line that everything on a figure is drawn with. */
export const inked = (fill: string, d: string, width = 1.6): string =>
  path(d, `fill="${fill}" stroke="#1f1c1b" stroke-width="${width}" stroke-linejoin="round"`);

export const line = (color: string, d: string, width = 1.3, opacity = 1): string =>
  path(d, `fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" opacity="${opacity}"`);

export const moved = (x: number, y: number, svg: string): string => `<g transform="translate(${x} ${y})">${svg}</g>`;
