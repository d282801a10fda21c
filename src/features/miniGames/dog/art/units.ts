import { at, each, oval, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing, Size } from '#engine';
import { pieceSize } from '../pieces';
import { smilingDog } from './creatures';
import { ink, solid } from './paint';

const STONE = 0xb9b8a8;
const JOINT = 0x7d7c70;
const MOSS = 0x74a85e;
const WOOD = 0xb07a45;
const TILE = 0x52747c;
const BRONZE = 0xc39a4e;

const box = ({ width, height }: Size, fill: number) => solid(rounded(1.5, 1.5, width - 3, height - 3, 6), fill);

/** A drawing at each of the steps that fit into a length. */
const along = (length: number, step: number, draw: (start: number) => string) =>
  each(Math.floor(length / step), i => draw(i * step));

function masonry(size: Size): string {
  const { width, height } = size;
  const course = (y: number) =>
    ink(`M4 ${y + 27}H${width - 4}`, 1.5, JOINT) +
    along(width, 50, x => ink(`M${x + 36} ${y + 6}v21M${x + 14} ${y + 27}v19`, 1.5, JOINT));
  const moss = along(width - 8, 23, x => wash(oval(x + 15, 8, 12, 5 + (x % 3)), MOSS));
  return box(size, STONE) + along(height, 50, course) + moss;
}

const hive = () =>
  ink('M14 6Q50 -1 88 7M50 4V16', 5) +
  [
    [82, 22],
    [68, 36],
    [52, 42],
    [37, 35],
    [24, 21],
  ]
    .map(
      ([y, radius]) =>
        solid(oval(50, y, radius, 13), 0xeab948, 2.5) + wash(oval(42, y - 4, radius / 2, 3), color.goldLight),
    )
    .join('') +
  solid(oval(50, 60, 10, 11), color.ink);

const post = (size: Size) =>
  box(size, WOOD) +
  ink('M15 12V60M33 40V100M18 88V138', 1.5, 0x7d5230) +
  [24, 118].map(y => solid(rounded(2, y, 46, 9, 3), color.paperEdge, 2)).join('');

const wall = (size: Size) =>
  box(size, color.paper) +
  wash(rounded(3, 38, size.width - 6, 9, 3), STONE) +
  solid(rounded(1.5, 1.5, size.width - 3, 17, 5), TILE) +
  along(size.width, 25, x => solid(oval(x + 12.5, 18, 6), 0x7fa0a4, 1.5));

const slope = () =>
  solid('M3 98L148 2V98z', STONE) +
  ink('M50 74H146M90 48H146M80 74V96M118 48V74', 1.5, JOINT) +
  ink('M12 93L144 7', 6, MOSS);

const roof = () =>
  solid('M3 98L100 2L197 98z', TILE) +
  along(180, 20, x => ink(`M100 10L${x + 20} 92`, 2, 0x86a8ab)) +
  solid(rounded(4, 89, 192, 9, 4), color.cinnabar, 2);

const bell = () =>
  solid(oval(50, 50, 48), BRONZE) +
  wash(oval(34, 28, 16, 10), color.goldLight, 0.7) +
  ink('M4 46H96M4 56H96M50 76V96', 3) +
  along(80, 16, x => wash(oval(x + 18, 51, 2.5), color.goldDeep)) +
  solid(oval(50, 74, 7), color.ink);

const spikes = () =>
  along(96, 19, x => solid(`M${x + 3} 38L${x + 12} 3L${x + 21} 38z`, 0xdde4ea, 2)) +
  solid(rounded(1.5, 36, 97, 12, 3), color.cinnabarDeep);

const flame = wash('M0 30Q-16 18 -5 8Q-3 14 1 0Q20 18 0 30z', 0xe8532c) + wash('M0 30Q-8 22 1 13Q9 23 0 30z', 0xffd45c);

const fire = () =>
  along(80, 16, x => at(x + 18, x % 32 === 0 ? 1 : 5, 1, flame)) + solid('M3 29H97Q90 48 70 48H30Q10 48 3 29z', BRONZE);

const pond = (size: Size) =>
  box(size, 0x4f9cc4) +
  along(size.width, 50, x => ink(`M${x + 8} 16q8 -7 16 0t16 0M${x + 20} 35q6 -5 12 0t12 0`, 2, 0xd6f0fa)) +
  solid(oval(150, 10, 18, 6), MOSS, 1.5);

const bush = () =>
  solid('M4 48Q0 22 24 22Q30 0 52 6Q72 2 76 22Q100 22 96 48z', MOSS, 2) +
  [oval(28, 34, 4), oval(52, 20, 4), oval(72, 36, 4)].map(bloom => wash(bloom, 0xfbd9e8)).join('');

const lantern = () =>
  ink('M25 2V16M25 72V96', 3, color.cinnabarDeep) +
  solid(oval(25, 44, 22, 27), 0xd9503a, 2) +
  ink(oval(25, 44, 10, 26), 1.5, color.goldLight) +
  [13, 68].map(y => solid(rounded(14, y, 22, 7, 2), color.gold, 1.5)).join('');

/** By the pieces' ids. */
// biome-ignore format: a table
const drawings: readonly ((size: Size) => string)[] = [
  () => smilingDog, hive, masonry, masonry, masonry, post, wall, slope, roof, bell, spikes, fire, pond, bush, lantern,
];

export function unitDrawing(id: number): Drawing {
  const size = pieceSize(id);
  return document(size.width, size.height, drawings[id](size));
}
