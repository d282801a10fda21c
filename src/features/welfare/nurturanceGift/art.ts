import { emboss, type Material, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { hall } from '#art/scenes/halls';
import { lanternLine } from '#art/scenes/lanterns';
import { pine } from '#art/scenes/life';
import { at, oval, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { looks } from './looks';
import type { GiftTab } from './rules';

const HORIZON = 500;
const SIGN_SIZE = 112;

const street = (): string =>
  pine(690, 450, 1.5) + at(600, 450, 1.25, hall({ storeys: 2, width: 130 })) + lanternLine(720, 96, 110, 7, 0.6);

export const art = pictures('ui/nurturanceGift', {
  market: (tab: GiftTab) => backdrop({ ...looks[tab], horizon: HORIZON, seed: tab }, street()),
  link: (material: Material) =>
    document(
      16,
      40,
      wash(rounded(5, 0, 6, 40, 3), materials[material].base) + wash(oval(8, 20, 7), materials[material].deep),
    ),
  sign: (tab: GiftTab) =>
    document(SIGN_SIZE, SIGN_SIZE, at(6, 6, 1, emboss(looks[tab].sign, materials[looks[tab].material]))),
});
