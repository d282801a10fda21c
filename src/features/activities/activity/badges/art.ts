import { pictures } from '#art/lazy';
import { foundry } from '#art/places/foundry';
import { glimpse, place } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { at, each, onBothSides, oval, turned, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';
import { OFFER_PICTURE } from '#ui/items/lines';

const IRON = { light: 0x8d96a3, base: 0x4a505c, dark: 0x262a33 };
const EMBER = 0xffb347;
const PETALS = 8;
const SPARKS = 16;

const paints =
  `<defs>${linear('gilt', [color.goldLight, color.gold, color.goldDeep])}` +
  linear('iron', [IRON.light, IRON.base, IRON.dark]) +
  `${radial('heat', [
    [color.goldLight, 0.95],
    [EMBER, 0.45],
    [EMBER, 0],
  ])}</defs>`;

const gilt = (d: string): string => path(d, `fill="url(#gilt)" stroke="${css(color.goldDeep)}" stroke-width="1.5"`);

const petals = Array.from({ length: PETALS }, (_, i) =>
  turned(0, 0, (360 / PETALS) * i, gilt('M-15-30Q-14-44 0-50Q14-44 15-30z')),
).join('');

const flame = 'M0-21C3-11 14-7 14 6C14 15 7 20 0 20C-8 20-14 15-14 6C-14 0-10-3-8-8C-6-4-5-3-3-2C-5-9-4-15 0-21z';

/** A flame in a golden flower, on two ribbons. Its middle is the origin. */
const medal =
  onBothSides(wash('M2 20L14 78L25 64L41 70L26 14z', color.cinnabar) + wash('M12 20L25 64L29 66L17 18z', color.gold)) +
  petals +
  gilt(oval(0, 0, 36)) +
  wash(oval(0, 0, 28), color.cinnabarDeep) +
  gilt(flame) +
  wash('M0 2C5 7 6 10 5 13C3 18-4 18-5 13C-6 9-3 6 0 2z', color.paper);

/** Its face lies at the origin. */
const anvil =
  wash('M-70 56H74L82 84H-78z', 0x4a2c1c) +
  wash(oval(2, 56, 72, 9), 0x7a5034) +
  path('M-118 2Q-80-4-60 0H88V18Q50 22 40 34Q44 46 62 50V60H-56V50Q-36 46-34 34Q-80 30-118 2z', 'fill="url(#iron)"') +
  wash('M-118 2Q-80-4-60 0H88V5H-60Q-84 2-118 2z', color.goldLight, 0.8);

const hammer =
  wash('M-4 0H4L6 104H-6z', 0x8a5a36) +
  path('M-28-18H24L30-12V10L24 16H-28L-32 10V-12z', 'fill="url(#iron)"') +
  wash('M-28-18H-22V16H-28L-32 10V-12z', EMBER, 0.7);

const sparks = each(SPARKS, i => {
  const far = 62 + ((i * 37) % 34);
  return turned(
    0,
    0,
    -115 + (230 / SPARKS) * i,
    wash(`M0 ${-far}l2-7l-2-${8 + (i % 3) * 4}l-2 ${8 + (i % 3) * 4}z`, color.goldLight),
  );
});

/** The badge, still hot, above the anvil. Its middle is the origin. */
const smithing =
  path(oval(0, 0, 112), 'fill="url(#heat)"') +
  at(0, 62, 1, anvil) +
  sparks +
  at(0, -4, 0.95, medal) +
  turned(96, -22, -22, hammer);

export const art = pictures('ui/smeltMedal', {
  foundry: () => place(foundry),
  anvil: () => document(260, 220, paints + at(130, 94, 0.83, smithing)),
  medal: () => document(104, 140, paints + at(52, 54, 1, medal)),
  pass: () => {
    const { width, height } = OFFER_PICTURE;
    const sight = glimpse(foundry, { left: 60, top: 130, ...OFFER_PICTURE });
    return framed(width, height, 0x401828, sight.svg, paints + at(370, 70, 0.72, smithing));
  },
});
