import { at, oval, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { edged, NIGHT, RED } from './parts';

const SIZE = 108;
const PIP_GAP = 23;

/** The pips of each face on a square of nine, by rows. */
const PIPS = [[], [4], [2, 6], [2, 4, 6], [0, 2, 6, 8], [0, 2, 4, 6, 8], [0, 2, 3, 5, 6, 8]];
/** As on any Chinese die. */
const RED_FACES = [1, 4];

/** 100 wide, around the origin. The lucky one is of gold. */
export function die(face: number, isLucky: boolean): string {
  const [side, top] = isLucky ? [color.gold, 0xffe29a] : [color.paperEdge, 0xfffaf0];
  const pips = PIPS[face].map(pip =>
    oval(((pip % 3) - 1) * PIP_GAP, (Math.floor(pip / 3) - 1) * PIP_GAP - 4, face === 1 ? 17 : 8.5),
  );
  return (
    edged(rounded(-48, -50, 96, 100, 20), side, color.goldDeep, 3) +
    wash(rounded(-45, -47, 90, 86, 17), top) +
    wash(pips.join(''), RED_FACES.includes(face) ? RED : NIGHT.light)
  );
}

export const dieFace = (face: number, isLucky: boolean): Drawing =>
  document(SIZE, SIZE, at(SIZE / 2, SIZE / 2, 1, die(face, isLucky)));
