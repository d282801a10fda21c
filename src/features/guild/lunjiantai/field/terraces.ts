import { chances } from '#art/chance';
import { azure, billow, crimson, fade, shine } from '#art/grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '#art/ink/marks';
import { table } from '#art/places/teaBridge';
import { each, oval } from '#art/shapes';
import { type Shades, shades } from '#art/theme';
import type { Size } from '#engine';

// Two terraces at a gorge, seen from above. (0, 0) lies where the two sides meet.

const HALF = 264;
const SLAB = 27;
const LAMPS = [-72, -202, -332, -462];
const FLAGS = [-130, -260, -390, -520];

const warm = shades(0xb48c84, 0x8c646c, 0x5f4054);
const cool = shades(0x88a4a8, 0x58788c, 0x344f6c);
const marble = shades(0xfff8e4, 0xd8ccb4, 0x94847c);
const rock = shades(0xd4d0a0, 0x74907c, 0x2c4c50);
const wood = shades(0xf0bc84, 0xa8683c, 0x5c3428);
const foam = shades(0xffffff, 0xf0faf4, 0xb8dcd4);
const haze = shades(0xf0f4dc, 0xb8d4c4, 0x84b4b0);

/** The edge at the gorge bends away from the bridge. */
const bend = (x: number): number => Math.round((Math.abs(x) / HALF) ** 2 * 22);

/** Worn flagstones, the paler and the darker ones. */
function slabs(seed: number, top: number, foot: number): readonly string[] {
  const chance = chances(seed);
  const tones = ['', '', ''];
  for (let y = top; y < foot; y += SLAB) {
    for (let x = Math.round(-HALF - 40 * chance()); x < HALF; ) {
      const wide = Math.round(42 + 40 * chance());
      tones[Math.floor(chance() * 3)] += `M${x + 1} ${y + 1}h${wide - 2}v${SLAB - 2}h${2 - wide}z`;
      x += wide;
    }
  }
  return tones;
}

const runner = (silk: Shades, top: number, foot: number): Part =>
  all(
    form(silk, `M-29 ${top}H29V${foot}H-29z`, {
      shade: 0,
      ink: 1.6,
      hem: `M-24 ${top}V${foot}M24 ${top}V${foot}`,
      hemWidth: 2.5,
    }),
    patch(
      '#ffe8a8',
      each(15, index => `M0 ${top + 12 + index * 43}l9 6-9 6-9-6z`),
      0.3,
    ),
  );

const lamps = (way: 1 | -1): Part => {
  const places = LAMPS.flatMap(y => [-126, 124].map(x => [x, way * y + (way < 0 ? 34 : 0)] as const));
  const everywhere = (one: (x: number, y: number) => string) => places.map(([x, y]) => one(x, y)).join('');
  return all(
    patch(
      '#ffdc94',
      everywhere((x, y) => oval(x, y, 27, 10)),
      0.22,
    ),
    form(
      marble,
      everywhere((x, y) => `M${x - 8} ${y}h16v-3h-5v-7h6v-9h3q5-1 6-5-11-1-15-8h-6q-4 7-15 8 1 4 6 5h3v9h6v7h-5z`),
      { shade: 0, ink: 1.1 },
    ),
    patch(
      '#ff9c34',
      everywhere((x, y) => `M${x - 6} ${y - 12}h12v-6h-12z`),
    ),
    patch(
      '#fff0a4',
      everywhere((x, y) => `M${x - 3} ${y - 12}h6v-5h-6z`),
    ),
  );
};

const flags = (silk: Shades, way: 1 | -1): Part => {
  const places = FLAGS.flatMap(y => [-250, 234].map(x => [x, way * y + (way < 0 ? 40 : 0)] as const));
  return all(
    cord('#7c4c34', places.map(([x, y]) => `M${x} ${y}v-58`).join(''), 2),
    form(silk, places.map(([x, y]) => `M${x + 1} ${y - 57}q12 5 20 1t18 3l-8 8 8 9q-10-3-19 0t-19-1z`).join(''), {
      shade: 0,
      ink: 1.5,
    }),
  );
};

/** Keeps the audience from the gorge, but for the bridge. */
const balustrade = (edge: number): Part => {
  const posts = Array.from({ length: 13 }, (_, index) => 52 + index * 17).flatMap(x => [-x, x]);
  const foot = (x: number) => edge - bend(x);
  const rail = (side: number) =>
    `M${side * 52} ${foot(52) - 9}Q${side * 170} ${foot(150) - 9} ${side * 256} ${foot(256) - 9}`;
  return all(
    line('#2a1f26', rail(-1) + rail(1), 3.8),
    line('#f4e8d0', rail(-1) + rail(1), 2),
    form(marble, posts.map(x => `M${x - 2} ${foot(x)}v-12l2-3 2 3v12z`).join(''), { shade: 0, ink: 1 }),
  );
};

const terrace = (stone: Shades, silk: Shades, seed: number, top: number, foot: number, outline: string): Part => {
  const [pale, dark] = slabs(seed, top, foot);
  return form(stone, outline, {
    shade: 0,
    ink: 3,
    hem: true,
    hemColor: '#dccfb4',
    hemWidth: 16,
    on: all(
      patch('#fff4dc', pale, 0.13),
      patch('#1c1838', dark, 0.1),
      patch('#fff0b8', `M-264 ${top}H-60L264 ${top + 420}V${foot}H120L-264 ${top + 260}z`, 0.07),
      runner(silk, top, foot),
    ),
  });
};

/** What the near terrace stands on. */
const foundation: Part = form(
  rock,
  `M-254 636H254L240 676${each(12, index => `L${222 - index * 40} ${index % 2 ? 668 : 694 + ((index * 7) % 16)}`)}L-240 676z`,
  { shade: 0, ink: 2.6, folds: each(11, index => `M${-222 + index * 44} 664l${(index % 3) * 4 - 4} 26`) },
);

/** Below the far terrace the river leaps into the gorge, to the left and right of the bridge. */
const gorge: Part = all(
  form(rock, 'M-266-30C-180-16-90-8-40-8H40C90-8 180-16 266-30V70H-266z', {
    shade: 0,
    ink: 2.4,
    folds: 'M-236-20L-230 30M-206-18L-212 30M206-18L212 30M240-20L232 30',
  }),
  fade('fall', [0xffffff, 0xb4e0e0, 0x8cccd0, 0xe4f8f4], 'M-188-18Q-110-8-34-6V70H-194zM34-6Q110-8 188-18L194 70H34z'),
  line(
    '#5cacb8',
    each(6, index => `M${-172 + index * 24}-12q4 24-2 50M${52 + index * 24}-10q-4 24 2 50`),
    2.4,
    0.55,
  ),
  line(
    '#ffffff',
    each(6, index => `M${-162 + index * 23}-10q-4 20 2 44M${62 + index * 23}-10q4 20-2 44`),
    4,
    0.9,
  ),
  patch(
    '#ffffff',
    each(16, index => oval(-182 + index * 24.4, 30 + (index % 3) * 4, 15, 9)),
    0.75,
  ),
);

const bridge: Part = all(
  form(
    wood,
    each(11, index => `M${-25 + Math.abs(5 - index) * 0.5} ${-12 + index * 5}h${50 - Math.abs(5 - index)}v4h-50z`),
    {
      shade: 0,
      ink: 1.2,
    },
  ),
  cord('#c88c54', 'M-29-18Q-22 14-31 42M29-18Q22 14 31 42', 2),
  at(0, 12, { scale: 0.3 }, at(-360, -468, {}, table)),
);

export const terraces: Part = all(
  gorge,
  terrace(
    warm,
    crimson,
    5,
    -664,
    -8,
    'M-264-640L-240-664H240L264-640V-32C180-18 90-10 40-10H-40C-90-10-180-18-264-32z',
  ),
  foundation,
  terrace(cool, azure, 9, 14, 664, 'M-264 18C-180 30-90 40-40 40H40C90 40 180 30 264 18V640L240 664H-240L-264 640z'),
  billow(foam, '-262,34,15 -238,40,11 264,34,15 240,40,11', 0),
  lamps(1),
  lamps(-1),
  flags(crimson, 1),
  flags(azure, -1),
  balustrade(-12),
  bridge,
  balustrade(40),
);

const crag = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size },
    form(rock, '-84,200! -74,60 -50,-40 -16,-104 20,-100 52,-30 76,70 88,200!', {
      shade: 26,
      folds: 'M-20-60L-30 40L-16 140M26-40L40 60',
      ink: 2.6,
    }),
    billow(shades(0xc4d884, 0x6c9c64, 0x2f5c50), '-20,-96,22 12,-104,24 38,-66,18', 2),
    billow(haze, '-90,190,44 -30,176,54 40,182,56 100,196,40', 0),
  );

/** The valley late in the afternoon. */
export const valley = ({ width, height }: Size): Part =>
  all(
    fade('air', [0xffe4a8, 0xc4d8b4, 0x74aca4, 0x3c7478, 0x24505c], `M0 0H${width}V${height}H0z`),
    shine('sun', 0xfff8d4, 800, 130, 420, 300, 0.9),
    ...[
      [90, 330, 1],
      [884, 420, 1.1],
      [60, 690, 0.9],
      [910, 800, 1],
      [96, 1130, 1.1],
      [880, 1240, 0.9],
      [70, 1500, 1],
      [896, 1590, 1.1],
    ].map(([x, y, size]) => crag(x, y, size)),
  );
