import { type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { shadyLanding } from '#art/places/ferryLanding';
import { place } from '#art/places/Place';
import { banner } from '#art/scenes/banner';
import type { MoodName } from '#art/scenes/moods';
import { glow, terrace, thing, tint, wisp } from '#art/scenes/parts';
import { at, onBothSides, turned, wash } from '#art/shapes';
import { OFFER_PICTURE } from '#ui/items/lines/OfferSheet';

export const BANNER = { width: 584, height: 232 } as const;
export const CARD_FACE = { width: 584, height: 360 } as const;
export const MONTH_FACE = { width: 286, height: 400 } as const;

/** What each offer is known by: its light, its treasure and the metal of that, and the small things around it. */
const treasures = {
  hedao: ['spirit', 'yinYang', 'violet', 'scrollRoll'],
  experience: ['autumn', 'crossedSwords', 'gold', 'flag'],
  growth: ['spring', 'tree', 'jade', 'crystals'],
  role: ['fire', 'talisman', 'gold', 'ticket'],
  investment: ['night', 'cauldron', 'gold', 'pill'],
  worth: ['snow', 'gourd', 'azure', 'coin'],
  luxury: ['spirit', 'openChest', 'gold', 'ingot'],
  privilege: ['spring', 'fan', 'jade', 'paperCrane'],
  lifetime: ['fire', 'lantern', 'gold', 'flame'],
  silverMonth: ['night', 'moon', 'silver', 'star'],
  goldMonth: ['autumn', 'jadeDisc', 'gold', 'ingot'],
} as const satisfies Record<string, readonly [MoodName, GlyphName, Material, GlyphName]>;

export type Treasure = keyof typeof treasures;

const RAYS = 12;

/** Some 240 across, about the origin: it floats in its light above a marble stand. */
function shrine(name: Treasure): string {
  const [, sign, material, small] = treasures[name];
  const { light, base } = materials[material];
  const rays = Array.from({ length: RAYS }, (_, i) =>
    turned(0, -8, (360 * i) / RAYS, wash('M0 0L-11-150h22z', light, 0.16)),
  );
  return (
    rays.join('') +
    glow(0, -8, 130, base) +
    terrace(104, 100, 12, tint.stone) +
    terrace(90, 70, 12, tint.marble) +
    thing(sign, material, 0, -6, 140) +
    thing(small, material, -100, 30, 42) +
    thing(small, material, 100, -44, 36) +
    thing(small, material, 92, 44, 28) +
    onBothSides(wisp(-96, 104, 1))
  );
}

function face(name: Treasure, size: { width: number; height: number }, x: number, y: number, scale: number) {
  const seed = Object.keys(treasures).indexOf(name) + 1;
  return banner({ ...size, mood: treasures[name][0], seed }, '', at(x, y, scale, shrine(name)));
}

export const art = pictures('ui/welfare', {
  landing: () => place(shadyLanding),
  banner: (name: Treasure) => face(name, BANNER, 452, 104, 0.92),
  offer: (name: Treasure) => face(name, OFFER_PICTURE, 376, 78, 0.68),
  card: (name: Treasure) => face(name, CARD_FACE, 410, 170, 1.3),
  monthCard: (name: Treasure) => face(name, MONTH_FACE, MONTH_FACE.width / 2, 240, 1.1),
});
