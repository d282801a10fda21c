import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { banner } from '#art/scenes/banner';
import { lanternLine } from '#art/scenes/lanterns';
import type { MoodName } from '#art/scenes/moods';
import { at, oval, plaque, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { ERecommendGiftType as Place } from '#enums';

export const BANNER = { width: 480, height: 170 } as const;
export const DEAL_CARD = { width: 232, height: 400 } as const;

type Look = readonly [mood: MoodName, sign: GlyphName, material: Material];

const shelves: { readonly [P in Place]?: Look } = {
  [Place.SKY_BOOK]: ['spirit', 'openBook', 'violet'],
  [Place.CAMP_RECURIT]: ['autumn', 'incense', 'gold'],
  [Place.EQUIP_UPGRADE]: ['fire', 'hammer', 'silver'],
  [Place.EQUIP_WASH]: ['snow', 'wave', 'azure'],
};
const HALL: Look = ['spring', 'bell', 'gold'];

/** A thing in its own light, at the right end of a landscape. */
function showcase([mood, sign, material]: Look, above = '') {
  const halo = [84, 68, 52].map(radius => wash(oval(385, 92, radius), color.goldLight, 0.2)).join('');
  return banner({ ...BANNER, mood, seed: 4 }, above + halo + at(322, 30, 1.25, emboss(sign, materials[material])));
}

/** A playing card of silk, with paper at its foot. */
function dealCard(material: Material) {
  const { width, height } = DEAL_CARD;
  const { base, deep } = materials[material];
  const suit = at(0, 0, 0.26, emboss('coin', materials.gold));
  return document(
    width,
    height,
    `<defs>${linear('silk', [base, deep, deep])}</defs>` +
      path(
        plaque(3, 3, width - 6, height - 6, 14),
        `fill="url(#silk)" stroke="${css(color.goldLight)}" stroke-width="3"`,
      ) +
      wash(plaque(11, 250, width - 22, height - 261, 8), color.paper) +
      at(14, 24, 1, suit) +
      at(width - 40, 24, 1, suit),
  );
}

export const art = pictures('ui/gift', {
  limited: () => showcase(['fire', 'gift', 'gold'], lanternLine(BANNER.width, -6, -10, 7, 0.4)),
  cardTable: () => showcase(['night', 'fan', 'gold']),
  shelf: (place: Place) => showcase(shelves[place] ?? HALL),
  dealCard,
});
