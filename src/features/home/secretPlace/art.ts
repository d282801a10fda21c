import { chances } from '#art/chance';
import { emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { paletteOf } from '#art/maps/palette';
import { haze, times } from '#art/maps/pen';
import { gateTower, shrine, teaHut } from '#art/maps/things/buildings';
import { cabbages, crag, lotus } from '#art/maps/things/nature';
import { blossom, willow } from '#art/maps/things/trees';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { isle } from '#art/scenes/isle';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, oval, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';

export const MAP_CARD = { width: 584, height: 220 };
const POINT_SCENE = { width: 480, height: 190 };

/** A thing of the maps, with its foot at a place. */
const stood = (x: number, y: number, scale: number, { svg, width, height }: Drawing): string =>
  at(x - (width * scale) / 2, y - height * scale, scale, svg);

interface Place {
  readonly mood: MoodName;
  /** Stands on the card's isle, around (0, 0). */
  readonly things: () => string;
}

const places: readonly Place[] = [
  {
    mood: 'spring',
    things: () =>
      stood(-70, 14, 0.5, blossom(paletteOf('foothill'), 0)) +
      stood(0, 26, 0.5, teaHut(paletteOf('foothill'))) +
      stood(70, 20, 0.5, cabbages(paletteOf('foothill'))),
  },
  {
    mood: 'night',
    things: () =>
      stood(50, 12, 0.42, crag(paletteOf('sunkenLibrary'), 0)) +
      stood(-40, 16, 0.55, willow(paletteOf('sunkenLibrary'), 0)) +
      stood(10, 22, 0.6, lotus(paletteOf('sunkenLibrary'), 0)),
  },
  { mood: 'spirit', things: () => stood(0, 28, 0.42, gateTower(paletteOf('heavenGate'))) },
];

const placeOf = (mapId: number): Place => places[(mapId - 1) % places.length];

const onIsle = (x: number, y: number, mood: MoodName, things: string): string =>
  isle({ x, y, falls: true }, moods[mood]) + at(x, y, 1, things);

const pointScene = (mood: MoodName, seed: number, things: string): Drawing =>
  banner({ ...POINT_SCENE, mood, seed }, '', onIsle(POINT_SCENE.width / 2, 140, mood, things));

function nightSky(): string {
  const next = chances(7);
  const stars = times(70, () => wash(oval(720 * next(), 900 * next(), 0.8 + 1.6 * next()), color.goldLight, next()));
  const crown = haze('crown', oval(360, 600, 460, 420), color.jade, 0.35);
  const dusk = [0.1, 0.5, 0.7].map(opacity => [color.nightDeep, opacity] as const);
  return `<defs>${linear('dusk', dusk)}</defs>${path('M0 0H720V1280H0z', 'fill="url(#dusk)"')}${crown}${stars}`;
}

export const art = pictures('ui/home/secret', {
  /** By moonlight in the colour of its place, so that the ways between the isles stand out. */
  ground: (mapId: number) => {
    const shade = moods[placeOf(mapId).mood].ink[2];
    return backdrop({ mood: 'night', horizon: 820, seed: 30 + mapId, shade }, wash('M0 0H720V1280H0z', shade, 0.48));
  },
  card: (mapId: number) => {
    const { mood, things } = placeOf(mapId);
    return banner({ ...MAP_CARD, mood, seed: 40 + mapId }, '', onIsle(450, 150, mood, things()));
  },
  relic: () => pointScene('autumn', 51, stood(0, 24, 0.7, shrine(paletteOf('paperTown')))),
  cavern: () => pointScene('night', 52, at(-60, -112, 1.2, emboss('cave', materials.violet))),
  crane: () => pointScene('dawn', 53, at(-55, -120, 1.1, emboss('paperCrane', materials.silver))),
  tree: () => backdrop({ mood: 'night', horizon: 1080, seed: 61, shade: color.nightDeep }, nightSky()),
  halo: () => document(150, 110, haze('halo', oval(75, 55, 75, 55), color.goldLight, 1)),
  root: () =>
    document(
      160,
      160,
      haze('glow', oval(80, 80, 80), color.goldLight, 0.7) + at(25, 22, 1.1, emboss('tree', materials.jade)),
    ),
  sign: (glyph: 'map' | 'gate' | 'paperCrane') => document(100, 100, emboss(glyph, materials.gold)),
});
