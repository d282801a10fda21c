import { pictures } from '#art/lazy';
import { doormat, mountainGate } from '#art/places/mountainGate';
import { glimpse, place } from '#art/places/Place';
import { banner, framed } from '#art/scenes/banner';
import { cranes } from '#art/scenes/life';
import { glow, thing } from '#art/scenes/parts';
import { at, turned } from '#art/shapes';
import { color } from '#art/theme';

export const WELCOME = { width: 500, height: 250 } as const;
export const TOMORROW = { width: 480, height: 400 } as const;
export const DRAWS = { width: 584, height: 232 } as const;
const MAT = { width: 344, height: 90 } as const;

const TALISMANS = 7;

/** Held like a hand of cards, above the origin. */
const talismans = (): string =>
  glow(0, -110, 150, color.gold) +
  Array.from({ length: TALISMANS }, (_, i) =>
    turned(0, 0, 17 * (i - (TALISMANS - 1) / 2), thing('talisman', i % 2 ? 'gold' : 'cinnabar', 0, -130, 104)),
  ).join('');

export const art = pictures('ui/noviceSign', {
  welcome: () =>
    framed(
      WELCOME.width,
      WELCOME.height,
      0x20284c,
      glimpse(mountainGate('five'), { left: 190, top: 80, ...WELCOME }).svg,
    ),
  tomorrow: () => banner({ ...TOMORROW, mood: 'spirit', seed: 6 }, cranes(90, 300, 0.8, color.paper)),
  draws: () => banner({ ...DRAWS, mood: 'fire', seed: 3 }, '', at(424, 226, 0.86, talismans())),
  gate: () => place(mountainGate('five')),
  mat: () => glimpse(doormat(52), { left: 360 - MAT.width / 2, top: 0, ...MAT }),
});
