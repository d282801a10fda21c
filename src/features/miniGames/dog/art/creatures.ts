import { onBothSides, oval, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { Key, SkeletonData } from '#engine/skeleton/SkeletonData';
import { ink, solid } from './paint';

export const DOG_SKELETON = 'DogHead/Spine/doge';
export const BEE_SKELETON = 'DogHead/Spine/bee';

const FUR = 0xe9a84f;
const CREAM = 0xfff3dc;
const PINK = 0xf08f86;
const HONEY = 0xf7c531;

const head =
  onBothSides(solid('M10 40Q5 14 13 3Q31 7 41 20z', FUR) + wash('M15 29Q13 18 16 11Q25 14 30 20z', PINK), 100) +
  solid(oval(50, 55, 47, 43), FUR) +
  wash('M6 62Q22 50 38 58Q50 42 62 58Q78 50 94 62Q88 95 50 96Q12 95 6 62z', CREAM) +
  onBothSides(wash(oval(34, 34, 6, 4), CREAM) + wash(oval(20, 68, 8, 5), PINK, 0.6), 100) +
  wash(oval(50, 60, 7, 5), color.ink) +
  wash(oval(50, 24, 3, 5), color.cinnabar);

const smile =
  onBothSides(wash(oval(32, 48, 5, 6), color.ink) + wash(oval(33, 46, 2), color.white), 100) +
  solid('M43 74Q43 87 50 87Q57 87 57 74L50 70z', PINK, 2) +
  onBothSides(ink('M50 63V68Q44 78 35 70', 2.5), 100);

const cry =
  onBothSides(ink('M24 42L38 48L24 53', 3.5) + wash('M24 56Q14 78 22 84Q32 82 28 56z', 0x6cc0ee, 0.9), 100) +
  solid('M37 86Q38 69 50 69Q62 69 63 86Q50 80 37 86z', color.cinnabarDeep, 2) +
  solid(oval(70, 22, 11, 10), PINK, 2);

export const smilingDog = head + smile;

/** To a value and back. */
const swing = (length: number, from: number, to: number): Key[] => [
  [0, from],
  [length / 2, to, 'sineInOut'],
  [length, from, 'sineInOut'],
];

export const dogPuppet = (): SkeletonData => ({
  parts: [
    { name: 'smile', picture: document(100, 100, smilingDog) },
    { name: 'cry', picture: document(100, 100, head + cry) },
  ],
  animations: {
    smile: { length: 1.6, tracks: { 'cry.opacity': [[0, 0]], 'smile.angle': swing(1.6, -4, 4) } },
    cry: { length: 0.16, tracks: { 'smile.opacity': [[0, 0]], 'cry.angle': swing(0.16, -7, 7) } },
  },
});

const beeBody =
  solid('M8 13L1 16L8 19z', color.ink, 1) +
  solid(oval(21, 16, 15, 12), HONEY, 2) +
  ink('M14 7Q11 16 14 25M22 5Q19 16 22 27', 4) +
  wash(oval(30, 14, 2.5), color.ink) +
  ink('M27 9L33 11M31 6Q34 1 38 2', 1.5);

export const beePuppet = (): SkeletonData => ({
  parts: [
    {
      name: 'wings',
      y: 7,
      anchorY: 0,
      picture: document(28, 20, onBothSides(solid(oval(8, 10, 6, 9), 0xe8f6ff, 1.5), 28)),
    },
    { name: 'body', picture: document(40, 30, beeBody) },
  ],
  animations: { fly: { length: 0.1, tracks: { 'wings.scaleY': swing(0.1, 1, 0.45) } } },
});
