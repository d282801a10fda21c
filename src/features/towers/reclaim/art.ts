import { chances, pick } from '#art/chance';
import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { isle } from '#art/scenes/isle';
import { cloud, cranes, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { type Mood, type MoodName, moods } from '#art/scenes/moods';
import { at, oval, turned, wash } from '#art/shapes';
import { css, document, linear, mix, path } from '#art/svg';

const WIDTH = 720;
const HEIGHT = 1280;
const HORIZON = 470;

type Sign = readonly [GlyphName, Material];

const stroke = (d: string, color: number, width: number, opacity: number): string =>
  path(
    d,
    `fill="none" stroke="${css(color)}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round"`,
  );

function scatter(
  seed: number,
  count: number,
  top: number,
  draw: (x: number, y: number, size: number) => string,
): string {
  const next = chances(seed);
  return Array.from({ length: count }, () =>
    draw(Math.round(next() * WIDTH), Math.round(top + next() * (HEIGHT - top)), next()),
  ).join('');
}

/** Heaven and earth still turn about each other, and rocks hang in any direction. */
function undivided(mood: Mood): string {
  const arms = [0, 72, 144, 216, 288].map(angle =>
    turned(WIDTH / 2, 800, angle, stroke('M0 0C60-70 190-30 230 90S200 420-60 520', mood.mist, 46, 0.16)),
  );
  const rock = (x: number, y: number, size: number) =>
    turned(x, y, Math.round(size * 360), isle({ x: 0, y: 0, scale: 0.1 + size * 0.12 }, mood));
  return arms.join('') + scatter(4, 7, 300, rock);
}

/** Rain on a sea that has only just gathered. */
function firstRain({ mist: fog }: Mood): string {
  const rings = scatter(7, 22, HORIZON + 120, (x, y, size) =>
    stroke(oval(x, y, 20 + size * 40, 5 + size * 10), fog, 2, 0.4),
  );
  return (
    rings +
    stroke(
      scatter(9, 110, 0, (x, y, size) => `M${x} ${y}l-12 ${Math.round(36 + size * 40)}`),
      fog,
      2,
      0.3,
    )
  );
}

/** Everything grows and flies. */
const named = (mood: Mood): string =>
  scatter(
    3,
    18,
    HORIZON + 110,
    (x, y, size) =>
      wash(oval(x, y, 80, 16), mood.ink[1], 0.22) + pine(x, y, 0.5 + size * 0.5, mix(mood.pine, mood.ground[1], 0.45)),
  ) + cranes(120, 640, 0.9, mood.mist);

interface World {
  readonly mood: MoodName;
  readonly detail: (mood: Mood) => string;
  /** What stands on each of its lands. */
  readonly lands: readonly Sign[];
}

// biome-ignore format: one world a line reads better
const worlds: readonly World[] = [
  { mood: 'spirit', detail: undivided, lands: [['egg', 'silver'], ['compass', 'gold'], ['stone', 'wood'], ['yinYang', 'violet']] },
  { mood: 'night', detail: firstRain, lands: [['wave', 'azure'], ['drops', 'silver'], ['flame', 'cinnabar'], ['boat', 'wood']] },
  { mood: 'spring', detail: named, lands: [['herb', 'jade'], ['fox', 'cinnabar'], ['heron', 'silver'], ['brush', 'gold']] },
];

/** By a stage's picture number; the fifth and the tenth are the bosses'. */
// biome-ignore format: a long family reads better in rows
const stageSigns: readonly Sign[] = [
  ['sprout', 'jade'], ['ore', 'wood'], ['mushroom', 'rose'], ['cave', 'silver'], ['serpent', 'violet'],
  ['crystals', 'azure'], ['tree', 'jade'], ['tusks', 'silver'], ['meteor', 'gold'], ['dragonHead', 'cinnabar'],
];

const worldOf = (mapId: number): World => pick(worlds, mapId - 1);

function scenery(mapId: number): string {
  const { mood: name, detail } = worldOf(mapId);
  const mood = moods[name];
  const [near, far] = mood.ground;
  const ground = linear('ground', [[near, 0], near, mix(near, far, 0.5), far, mix(far, mood.ink[2], 0.5)]);
  return (
    distance(name, WIDTH, HEIGHT, HORIZON, 3 * mapId) +
    `<defs>${ground}</defs>${path(`M0 ${HORIZON - 110}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#ground)"')}` +
    detail(mood) +
    mist(40 + mapId, WIDTH, 980, 4, mood.mist, 0.3)
  );
}

const standing = (x: number, foot: number, scale: number, [glyph, material]: Sign): string =>
  at(x - 50 * scale, foot - 94 * scale, scale, emboss(glyph, materials[material]));

function land(mapId: number, place: number): string {
  const world = worldOf(mapId);
  const mood = moods[world.mood];
  return (
    isle({ x: 130, y: 110, scale: 1, isMirrored: place % 2 === 1, falls: world.detail === firstRain }, mood) +
    pine(42, 112, 0.5, mood.pine) +
    pine(212, 112, 0.38, mood.pine) +
    standing(130, 112, 1.05, pick(world.lands, place)) +
    cloud(4, 196, 0.5, mood.mist, mood.line)
  );
}

export const art = pictures('ui/reclaim', {
  world: (mapId: number) => document(WIDTH, HEIGHT, scenery(mapId)),
  /** A chapter, by its place in its world from 0. */
  land: (mapId: number, place: number) => document(260, 310, land(mapId, place)),
  stage: (mapId: number, picture: number) =>
    document(
      150,
      200,
      isle({ x: 75, y: 84, scale: 0.58 }, moods[worldOf(mapId).mood]) +
        standing(75, 86, 0.8, pick(stageSigns, picture - 1)),
    ),
  /** Of the way between two stages. */
  step: () => document(14, 14, wash(oval(7, 7, 7), 0x2e2a26, 0.45) + wash(oval(7, 7, 5), 0xfff3c4)),
});
