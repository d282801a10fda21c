import { emboss, materials } from '#art/emboss';
import { fade, hushed, mist, ridge } from '#art/grounds/parts';
import { all, type Part } from '#art/ink/marks';
import { lazily, pictures } from '#art/lazy';
import { paletteOf } from '#art/maps/palette';
import { haze } from '#art/maps/pen';
import { shrine } from '#art/maps/things/buildings';
import { backGarden } from '#art/places/backGarden';
import { place } from '#art/places/Place';
import { treeCrown } from '#art/places/treeCrown';
import { banner } from '#art/scenes/banner';
import { isle } from '#art/scenes/isle';
import { type MoodName, moods } from '#art/scenes/moods';
import { cave } from '#art/secretPlace/points';
import { at, oval } from '#art/shapes';
import { document, mix } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { airOf, land } from './area/landArt';

export const MAP_CARD = { width: 584, height: 220 };
const POINT_SCENE = { width: 480, height: 190 };

/** A thing of the maps, with its foot at a place. */
const stood = (x: number, y: number, scale: number, { svg, width, height }: Drawing): string =>
  at(x - (width * scale) / 2, y - height * scale, scale, svg);

const onIsle = (x: number, y: number, mood: MoodName, things: string): string =>
  isle({ x, y, falls: true }, moods[mood]) + at(x, y, 1, things);

const pointScene = (mood: MoodName, seed: number, things: string): Drawing =>
  banner({ ...POINT_SCENE, mood, seed }, '', onIsle(POINT_SCENE.width / 2, 140, mood, things));

/** What a map's land floats in: morning mist, with hills that come out of it. */
function air(mapId: number): Part {
  const { sky, ink, mist: fog } = moods[airOf(mapId)];
  const far = (share: number) => mix(fog, ink[0], share);
  return all(
    fade('air', [...sky, fog, far(0.3), far(0.5), far(0.7)]),
    ridge(far(0.4), '-20,400! 70,300 150,350 240,240 330,360 440,280 540,350 630,250 740,380!', 1, 560),
    mist(fog, 560, 110, 0.95),
    ridge(far(0.6), '-20,860! 60,720 140,800 230,690 340,820 460,740 560,810 660,700 740,830!', 1, 1010),
    mist(fog, 1010, 130, 0.95),
    ridge(far(0.8), '-20,1230! 90,1120 190,1200 320,1110 450,1210 590,1120 740,1220!', 1, 1420),
  );
}

export const art = pictures('ui/home/secret', {
  air: (mapId: number) => place(air(mapId)),
  land,
  garden: () => place(backGarden),
  /** Behind cards. */
  quietGarden: () => place(hushed(backGarden, 0x1c4a48)),
  card: (mapId: number) =>
    lazily(MAP_CARD.width, MAP_CARD.height, async () => (await import('./gardens')).gardenCard(mapId, MAP_CARD)),
  relic: () => pointScene('autumn', 51, stood(0, 24, 0.7, shrine(paletteOf('paperTown')))),
  /** As it stands on the maps, and near enough to look back. */
  cavern: () => pointScene('night', 52, at(-102, -142, 1.6, cave())),
  crane: () => pointScene('dawn', 53, at(-55, -120, 1.1, emboss('paperCrane', materials.silver))),
  crown: () => place(treeCrown),
  halo: () => document(150, 110, haze('halo', oval(75, 55, 75, 55), color.goldLight, 1)),
  root: () =>
    document(
      160,
      160,
      haze('glow', oval(80, 80, 80), color.goldLight, 0.7) + at(25, 22, 1.1, emboss('tree', materials.jade)),
    ),
});
