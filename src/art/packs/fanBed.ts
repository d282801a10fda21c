import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { oval, tenth } from '../shapes';
import { gold, shades } from '../theme';
import { red, wood } from '../things/parts';
import type { Pack } from './Pack';

const skin = shades(0xffe0bd, 0xf3b98c, 0xcd8560);
const pillow = shades(0xfff3d6, 0xe0bf88, 0xa07448);
const hair = shades(0x6a5264, 0x523f4f, 0x3b2c3a);
const silk = shades(0xf4fbe0, 0xbfe3c4, 0x7cbfa4);
const straw = shades(0xf2d48a, 0xd5af67, 0xb98a45);
const needles = shades(0x4f9a7a, 0x377a67, 0x1f5a54);
const light = shades(0xfff6c8, 0xffcf5e, 0xf07a32);
const grass = shades(0x1b4a48, 0x4b9a62, 0x9ccb6a);

/** A place on the fan, whose sticks meet in its rivet: degrees from straight up, and how far away. */
function spot(angle: number, far: number): string {
  const turn = (angle * Math.PI) / 180;
  return `${tenth(408 + Math.sin(turn) * far)} ${tenth(170 - Math.cos(turn) * far)}`;
}

const RIBS = [-78, -65, -52, -39, -26, -13, 0, 13, 26, 39, 52, 65, 78];
/** Every other fold stands up. */
const edge = (far: number): string =>
  `M${Array.from({ length: 25 }, (_, index) => spot(-85 + index * 7.1, far - (index % 2) * 4)).join('L')}`;
const inner = Array.from({ length: 25 }, (_, index) => spot(85 - index * 7.1, 45 - (index % 2) * 3)).join('L');

const stick = (angle: number): Part =>
  form(wood, `M${spot(angle - 30, 3)}L${spot(angle - 2, 50)}L${spot(angle + 2, 50)}L${spot(angle + 30, 3)}z`, {
    shade: 0,
    ink: 1.6,
  });

const fan: Part = all(
  ...RIBS.map(stick),
  form(silk, `${edge(111)}L${inner}z`, {
    shade: 0,
    on: all(
      patch('#e0503a', oval(384, 90, 12)),
      patch(
        '#2f7d74',
        'M300 150C330 110 344 92 362 96C380 102 388 116 404 118C424 92 440 66 458 68C484 74 500 110 550 140V180H300z',
        0.75,
      ),
      patch('#174f55', 'M458 68C484 74 500 110 550 140V180C520 140 492 112 476 108C470 90 466 78 458 68z', 0.55),
      patch('#1f6a66', 'M300 170C340 128 380 130 410 132C450 120 500 128 550 160V180H300z', 0.8),
      patch(
        '#fff3cf',
        'M340 176C362 154 392 148 384 136C376 122 424 124 440 112C448 106 447 103 450 97L455 98C454 104 456 110 448 116C432 130 400 128 404 138C410 152 384 160 372 176z',
        0.95,
      ),
      patch('#c8382c', 'M446 98V88H443L452.5 81L462 88H459V98H456V91H449V98z'),
      patch(
        '#0f3a44',
        RIBS.slice(1)
          .map(
            angle => `M${spot(angle - 7, 114)}L${spot(angle - 1, 114)}L${spot(angle - 1, 40)}L${spot(angle - 7, 40)}z`,
          )
          .join(''),
        0.22,
      ),
    ),
  }),
  line('#dfa944', edge(106), 3.2),
  form(wood, 'M406.8 165.1L521.4 158.1L521.9 166L407.5 175z', { shade: 0, ink: 2 }),
  form(wood, 'M408.5 175L294.1 166L294.6 158.1L409.2 165.1z', { shade: 0, ink: 2 }),
  form(flat(0xffd76a), oval(408, 170, 7), { shade: 0, ink: 2.4 }),
  line('#c8382c', 'M408 176C404 184 414 188 424 186', 2.6),
  form(red, 'M422 181L446 179L448 191L424 190z', { shade: 0, ink: 1.8 }),
);

const foot = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    ...[
      [-9, -27, 3.4],
      [-4.5, -31, 3.8],
      [1, -33, 4.2],
      [8, -33, 5.6],
    ].map(([left, top, size]) => form(skin, oval(left, top, size, size + 1), { shade: 0, ink: 2 })),
    form(skin, 'M-12 -24C-10 -30 10 -34 14 -27C16 -16 9 -8 10 2C11 14 -8 16 -10 4C-11 -6 -9 -14 -12 -24z', {
      shade: 3,
      ink: 2.2,
    }),
    patch('#ee8a6a', oval(0, 5, 6, 5) + oval(1, -22, 8, 5), 0.5),
  );

const sandal = (x: number): Part =>
  all(
    form(straw, `M${x} 190c-6-6-4-16 4-18c8 0 9 10 5 18c-3 4-6 4-9 0z`, { shade: 0, ink: 2 }),
    line('#c8382c', `M${x - 2} 184l6-8l7 7`),
  );

/** Fast asleep, with a bubble to prove it. */
const sleeper: Part = all(
  form(pillow, 'M222 162C222 150 238 146 254 148C270 150 282 156 282 166C278 175 230 177 224 172z', {
    shade: 'M260 140C272 150 270 164 262 178H302V140z',
    shadeOpacity: 0.35,
    folds: 'M236 152C232 158 232 166 236 172',
    ink: 2.4,
  }),
  form(red, 'M278 150C290 138 312 138 334 146V161H282z', {
    shade: 0,
    folds: 'M292 144C288 150 288 156 290 160',
    ink: 2.2,
  }),
  at(
    263,
    137,
    { turn: -74, scale: 0.45, isMirrored: true },
    form(hair, 'M-10 -58C-24 -70 -24 -92 -6 -96C14 -98 24 -84 18 -68C14 -58 4 -54 -10 -58z', { shade: 0, ink: 5 }),
    form(hair, 'M-46 -6C-58 -46 -34 -70 0 -70C40 -70 60 -40 50 4C46 22 40 34 30 42L-30 30z', { shade: 0, ink: 5 }),
    form(skin, 'M-44 -8C-50 20 -42 40 -24 54C-12 62 4 62 16 54C36 42 44 26 44 -2C36 -24 -36 -30 -44 -8z', {
      shade: 0,
      on: patch('#b5654a', 'M24 -30C32 6 22 38 0 66H60V-30z', 0.3),
      ink: 5,
    }),
    patch(
      '#3b2c3a',
      'M-46 -2C-46 -30 -20 -46 4 -44C34 -42 48 -24 46 4C34 -8 26 -20 18 -28C10 -16 -6 -12 -18 -16C-30 -12 -40 -8 -46 -2z',
    ),
    form(skin, oval(46, 10, 9, 12), { shade: 0, ink: 4 }),
    line('#2a1f26', 'M-34 12C-28 20 -18 20 -13 13M4 12C10 21 24 21 30 12', 5.5),
    patch('#ee7a5c', oval(-30, 28, 10, 6), 0.6),
    patch('#ee7a5c', oval(28, 28, 11, 6), 0.6),
    line('#2a1f26', 'M-12 18C-18 26 -14 30 -8 29', 4),
    form(flat(0x8a2a2a), oval(-4, 43, 7, 5.5), { shade: 0, ink: 4 }),
  ),
  patch('#d8f2ee', 'M276 130C276 124 273 122 272 118L284 118C282 123 279 126 279 130z'),
  form(flat(0xeafaf5), oval(278, 109, 12), { shade: 0, ink: 2 }),
  line('#ffffff', 'M271 106C272 102 275 100 278 100', 2.6),
);

const bough = (x: number, y: number): Part =>
  form(needles, `M${x} ${y}c4-12 18-16 26-14c14-2 26 6 28 15c-14 4-40 4-54-1z`, {
    shade: 0,
    ink: 2,
    folds: `M${x + 14} ${y - 1}l4-8M${x + 28} ${y}v-10M${x + 41} ${y - 1}l-4-8`,
  });

/** The road walks, the lamp burns, and somebody sleeps behind a fan: head on one side, feet on the other. */
export const fanBed: Pack = {
  sky: [0x1f5a62, 0x2c706c, 0xcfe8c4, 0xfbefc4],
  dusk: 0x12383f,
  place: all(
    shine('sun', 0xfffbe0, 420, 60, 150, 110, 0.9),
    patch(
      '#c2e1c2',
      'M120 160C170 110 190 70 214 62C236 58 246 96 276 112C300 76 312 40 336 36C362 36 374 84 402 100C440 60 470 30 492 30C520 34 540 70 570 84V170H120z',
      0.6,
    ),
    patch(
      '#7dbba6',
      'M336 36C362 36 374 84 402 100C380 92 366 80 356 82C350 62 344 50 336 36zM492 30C520 34 540 70 570 84V120C540 92 528 70 514 70C508 52 502 40 492 30z',
      0.5,
    ),
    patch(
      '#6caf90',
      'M60 170C110 120 150 112 190 122C230 100 262 112 300 134C360 116 420 124 460 112C500 104 540 116 570 128V180H60z',
    ),
    patch('#f4fbe8', 'M84 80C88 72 104 70 112 73C122 64 140 66 146 73C166 68 188 72 206 82C170 85 120 86 84 80z', 0.55),
    form(grass, 'M-100 178C80 168 180 172 260 164C340 156 460 158 700 150V340H-100z', {
      shade: 'M-100 190C140 180 300 184 700 172V340H-100z',
      shadeOpacity: 0.45,
      ink: 2,
    }),
  ),
  thing: all(
    line(
      '#2c7358',
      [
        [114, 175],
        [190, 183],
        [324, 181],
        [374, 187],
        [460, 183],
      ]
        .map(([x, y]) => `M${x} ${y}l5 7l1-10l2 10l6-6`)
        .join(''),
      2,
    ),
    line('#fff3cf', 'M150 188v0.1M158 185v0.1M350 182v0.1M472 180v0.1M546 186v0.1', 4.4),
    foot(531, 155, 12),
    foot(517, 157, -7),
    sleeper,
    patch('#153f3a', oval(406, 178, 122, 8), 0.45),
    fan,
    sandal(492),
    sandal(510),
    line('#4a2c2a', 'M570 14C540 24 520 20 494 26', 6),
    bough(470, 26),
    bough(500, 18),
    bough(528, 32),
    shine('lantern', 0xfff0a8, 522, 52, 34, 34, 0.95),
    line('#2a1f26', 'M522 22V40', 2),
    form(light, 'M522 40C534 40 538 46 538 53S534 66 522 66S506 60 506 53S510 40 522 40z', {
      shade: 0,
      folds: 'M516 41C511 48 511 58 516 65M528 41C533 48 533 58 528 65',
      ink: 2,
    }),
    form(gold, 'M515 38H529V42H515zM515 64H529V68H515z', { shade: 0, ink: 1.6 }),
    line('#c8382c', 'M522 68V78', 2.4),
  ),
};
