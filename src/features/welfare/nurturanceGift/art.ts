import { emboss, type Material, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { ferryLanding } from '#art/places/ferryLanding';
import { place } from '#art/places/Place';
import { at, oval, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { looks } from './looks';
import type { GiftTab } from './rules';

const SIGN_SIZE = 112;

export const art = pictures('ui/nurturanceGift', {
  landing: () => place(ferryLanding),
  link: (material: Material) =>
    document(
      16,
      40,
      wash(rounded(5, 0, 6, 40, 3), materials[material].base) + wash(oval(8, 20, 7), materials[material].deep),
    ),
  sign: (tab: GiftTab) =>
    document(SIGN_SIZE, SIGN_SIZE, at(6, 6, 1, emboss(looks[tab].sign, materials[looks[tab].material]))),
});
