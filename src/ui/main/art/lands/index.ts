import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { isle } from '#art/scenes/isle';
import { cloud, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { type Mood, moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { chain, line, pennant, rungs, tint } from '#art/scenes/parts';
import { at, wash } from '#art/shapes';
import { document, linear, path, radial } from '#art/svg';
import type { Vec2 } from '#engine';
import { LAND_HEIGHT, type LandName, lands } from '../../landscapes/lands';
import { crag } from './crag';

/** A door's place in the picture. */
interface Spot extends Vec2 {
  readonly scale: number;
}

interface Look {
  readonly mood: keyof typeof moods;
  /** What a door stands on. */
  readonly ground: (spot: Spot, mood: Mood, index: number) => string;
  /** What leads from one door to another. */
  readonly way: (from: Vec2, to: Vec2) => string;
}

const sag = (from: Vec2, to: Vec2, depth: number, lift = 0) =>
  `M${from.x} ${from.y - lift}Q${(from.x + to.x) / 2} ${(from.y + to.y) / 2 + depth - lift} ${to.x} ${to.y - lift}`;

const planks = (d: string, edge: number, color: number) => line(d, edge, 24) + rungs(d, color, 19, '8 3');

const falls = (x: number, y: number) =>
  `<defs>${linear('falls', [0xffffff, [0xe8fbff, 0.8], [0xffffff, 0]])}</defs>` +
  path(`M${x - 12} ${y}q-8 120-14 330h46q-6-210-4-330z`, 'fill="url(#falls)"');

function blossoms(x: number, y: number): string {
  const puffs = [
    [-22, -50, 20],
    [18, -58, 22],
    [-4, -72, 20],
    [2, -46, 16],
  ];
  const crown = puffs.map(([dx, dy, r]) => `M${dx - r} ${dy}a${r} ${r * 0.7} 0 1 1 0 1z`).join('');
  return at(
    x,
    y,
    1,
    line('M0 0C6-16-4-30 2-48M2-26l-16-18', 0x4a3024, 5) +
      wash(crown, 0xee9fb0, 1) +
      at(-3, -14, 0.82, wash(crown, 0xfbd3da, 0.9)),
  );
}

const haze = ({ x, y }: Vec2, color: number) =>
  `<defs>${radial('haze', [
    [color, 0.85],
    [color, 0.6],
    [color, 0],
  ])}</defs><ellipse cx="${x}" cy="${y - 30}" rx="250" ry="170" fill="url(#haze)"/>`;

const sideOf = (index: number) => (index % 2 ? 1 : -1);

const looks: Readonly<Record<LandName, Look>> = {
  dwelling: {
    mood: 'spring',
    ground: ({ x, y, scale }, mood, index) =>
      crag(x, y, scale, mood, 0xbcd39a) +
      (index % 3 === 1 ? falls(x - sideOf(index) * 84 * scale, y + 22) : '') +
      pine(x + sideOf(index) * 144 * scale, y + 112 * scale, 0.85, mood.pine) +
      blossoms(x - sideOf(index) * 118 * scale, y + 4),
    way: (from, to) => planks(sag(from, to, -26), 0x6f7a6c, tint.marble),
  },
  cultivation: {
    mood: 'spirit',
    ground: ({ x, y, scale }, mood, index) =>
      isle({ x: x + sideOf(index) * 160, y: y + 96, scale: 0.2 }, mood) +
      isle({ x, y, scale: scale * 1.08, isMirrored: index % 2 === 0, falls: index % 3 === 0 }, mood),
    way: (from, to) => chain(sag(from, to, 90, -24), 0x4a4268),
  },
  contest: {
    mood: 'autumn',
    ground: ({ x, y, scale }, mood, index) =>
      crag(x, y, scale, mood, 0xe4c99c) +
      pine(x - sideOf(index) * 144 * scale, y + 112 * scale, 0.9, 0xc2502a) +
      pennant(x + 116 * scale, y + 4, 84, tint.red),
    way: (from, to) => planks(sag(from, to, 50), 0x4a2f22, 0xb98d5a) + line(sag(from, to, 50, 30), 0x4a2f22, 2.4),
  },
};

/** From the farthest door to the nearest, each with the way that leads down from it and a cloud at its foot. */
function ground(name: LandName): string {
  const { width, sites, ways } = lands[name];
  const look = looks[name];
  const mood = moods[look.mood];
  const spots = sites.map(({ x, y, scale = 1 }) => ({ x: width / 2 + x, y: LAND_HEIGHT / 2 - y, scale }));
  const waysTo = (index: number) =>
    ways.filter(([, to]) => to === index).map(([from, to]) => look.way(...ends(spots[from], spots[to])));
  const drawings = spots.map((spot, index) => {
    const side = sideOf(index);
    const foot = cloud(spot.x + side * 190, spot.y + 170, 0.9, mood.mist, mood.line, side > 0);
    // A bank of mist sets each door off from the cliffs behind it.
    const bank = index > 0 ? haze(spot, mood.mist) : '';
    return bank + waysTo(index).join('') + look.ground(spot, mood, index) + foot;
  });
  return drawings.join('');
}

/** A way runs from rim to rim. */
function ends(from: Spot, to: Spot): [Vec2, Vec2] {
  const rim = 100 * Math.sign(to.x - from.x);
  return [
    { x: from.x + rim * from.scale, y: from.y + 12 },
    { x: to.x - rim * to.scale * 0.6, y: to.y },
  ];
}

const FAR = { width: 960, height: 1400, horizon: 560 };

export const landArt = pictures('ui/main', {
  /** Sky and mountains, which hardly move when the land is dragged. */
  far: (name: LandName) => {
    const { width, height, horizon } = FAR;
    const { mood } = looks[name];
    const { ink, mist: fog } = moods[mood];
    return document(
      width,
      height,
      distance(mood, width, height, horizon, name.length) +
        range({ seed: 41, width, foot: 1020, height: 380, color: ink[0], mist: fog, ink: 0.7, steep: true }) +
        mist(52, width, 1000, 6, fog) +
        range({ seed: 47, width, foot: 1440, height: 360, color: ink[1], mist: fog, ink: 0.6 }),
    );
  },
  ground: (name: LandName) => document(lands[name].width, LAND_HEIGHT, ground(name)),
});
