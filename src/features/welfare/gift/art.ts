import { emboss, type Material, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { cardStacks } from '#art/packs/cardStacks';
import { missingHammer, missingIncense, missingPage, missingSoap, missingToken } from '#art/packs/missingPage';
import { type Pack, packed, SHEET_WIDTH } from '#art/packs/Pack';
import { pedlarStall } from '#art/packs/pedlar';
import { at, plaque, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { ERecommendGiftType as Place } from '#enums';

export const BANNER = { width: 480, height: 170 } as const;
export const DEAL_CARD = { width: 232, height: 400 } as const;

const shelves: { readonly [P in Place]?: Pack } = {
  [Place.SKY_BOOK]: missingPage,
  [Place.CAMP_RECURIT]: missingIncense,
  [Place.EQUIP_UPGRADE]: missingHammer,
  [Place.EQUIP_WASH]: missingSoap,
};

const sold = (pack: Pack) => packed(pack, { ...BANNER, scale: BANNER.width / SHEET_WIDTH });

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
  limited: () => sold(pedlarStall),
  cardTable: () => sold(cardStacks),
  shelf: (place: Place) => sold(shelves[place] ?? missingToken),
  dealCard,
});
