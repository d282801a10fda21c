import { pictures } from '#art/lazy';
import { deepChest } from '#art/packs/deepChest';
import { fanBed } from '#art/packs/fanBed';
import { frogLedger } from '#art/packs/frogLedger';
import { henFurnace } from '#art/packs/henFurnace';
import { lampContract } from '#art/packs/lampContract';
import { goldenMoon, silverMoon } from '#art/packs/moonParcel';
import { notchedPost } from '#art/packs/notchedPost';
import { packed, SHEET_WIDTH } from '#art/packs/Pack';
import { thirtyCups } from '#art/packs/thirtyCups';
import { walkingTree } from '#art/packs/walkingTree';
import { wornShoes } from '#art/packs/wornShoes';
import { shadyLanding } from '#art/places/ferryLanding';
import { place } from '#art/places/Place';
import { OFFER_PICTURE } from '#ui/items/lines/OfferSheet';

export const BANNER = { width: 584, height: 232 } as const;
export const CARD_FACE = { width: 584, height: 330 } as const;
export const MONTH_FACE = { width: 286, height: 400 } as const;

const passes = { hedao: frogLedger, experience: wornShoes } as const;
/** Their price lies on the lower right of their picture. */
const growing = { growth: walkingTree, role: notchedPost, investment: henFurnace } as const;
const monthly = { worth: thirtyCups, luxury: deepChest } as const;
const treasures = { ...passes, ...growing, ...monthly, privilege: fanBed, lifetime: lampContract } as const;

export type Treasure = keyof typeof treasures;

const cards = {
  privilege: { left: -144, top: 65, scale: 1.3 },
  lifetime: { left: -245, top: 14, scale: 1.55 },
} as const;

export type Card = keyof typeof cards;

const months = { silver: silverMoon, golden: goldenMoon } as const;

export const art = pictures('ui/welfare', {
  landing: () => place(shadyLanding),
  banner: (name: Treasure) =>
    packed(treasures[name], {
      ...BANNER,
      ...(name in growing ? { left: 80, scale: 0.9 } : { left: 24, top: 32, scale: 1 }),
    }),
  offer: (name: Treasure) => packed(treasures[name], { ...OFFER_PICTURE, scale: OFFER_PICTURE.width / SHEET_WIDTH }),
  card: (name: Card) => packed(treasures[name], { ...CARD_FACE, ...cards[name] }),
  monthCard: (name: keyof typeof months) => packed(months[name], { ...MONTH_FACE, left: -281, top: 140, scale: 1 }),
});
