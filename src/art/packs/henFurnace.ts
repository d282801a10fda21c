/*
 * Draws a hen nesting on a lit bronze furnace, with a tray of pills in front, and exports the
 * scene as one pack. Furnace and hen have separate origins but share one group at scale 0.92, so
 * they shrink together and her straw stays on the gold rim. The tray and the steam stand outside
 * that group and use the scene's own coordinates.
 */
import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { flame, straw, wood } from '../things/parts';
import type { Pack } from './Pack';

/**
 * Each handle is the same curve drawn twice, 10 wide in dark and then 5.4 wide in a light brown,
 * which leaves a dark edge of 2.3 on either side. The two curves must stay equal, and in that
 * order.
 */
const bronze = shades(0xf0cc8c, 0x9c6c48, 0x4c3038);
/**
 * The middle tone comes back as the string '#fbf0dc' in the patch at her neck, which hides the
 * outline between head and body. Change both together, or the patch will show.
 */
const feathers = shades(0xffffff, 0xfbf0dc, 0xd0b09c);
/**
 * Serves the comb, drawn before the head so that its foot is tucked behind, and the wattle, drawn
 * after the head.
 */
const comb = shades(0xff8468, 0xd8392c, 0x8a1e2a);
/**
 * Colours the hen's beak as well as the pills.
 */
const pill = shades(0xfff8d0, 0xf4c04c, 0xa8642a);

/**
 * The gleam is sized and shifted by shares of the radius, so it stays inside the pill at any size:
 * for 9 it sits 3.24 up and to the left, with a radius of 2.34. The ink stays 2 wide whatever the
 * size. On the tray the pills stand 22 apart, and the dark hollow at 334 continues that step after
 * 312.
 */
const pearl = (x: number, y: number, size: number): Part =>
  all(
    form(pill, oval(x, y, size), { shade: size / 3, ink: 2 }),
    patch('#ffffff', oval(x - size * 0.36, y - size * 0.36, size * 0.26), 0.9),
  );

/**
 * The mouth is built in depth: dark opening, glow, three flames, and last the bars, which have to
 * follow the flames to stand in front of them.
 */
const furnace: Part = at(
  410,
  128,
  {},
  patch('#140c20', oval(6, 56, 96, 8), 0.5),
  form(bronze, 'M-62 22L-72 56H-54L-40 30zM62 22L72 56H54L40 30zM-10 36L-12 60H12L10 36z', { shade: 0 }),
  form(bronze, 'M-74-34C-96-40-98-4-72-6M74-34C96-40 98-4 72-6', { shade: 0, ink: 0 }),
  line('#2a1f26', 'M-72-30C-94-34-96-4-74-6M72-30C94-34 96-4 74-6', 10),
  line('#b8845a', 'M-72-30C-94-34-96-4-74-6M72-30C94-34 96-4 74-6', 5.4),
  form(bronze, 'M-76-36H76C84 0 66 40 0 42C-66 40-84 0-76-36z', {
    shade: 'M30-40C46-10 36 26 10 46H90V-40z',
    shadeOpacity: 0.4,
    shine: 'M-68-22C-70-2-62 14-48 24C-58 8-62-6-60-22z',
  }),
  form(gold, 'M-82-46H82V-34H-82z', { shade: 0 }),
  line('#ffe9b0', 'M-62-22q8 8 16 0t16 0M30-22q8 8 16 0t16 0', 2.6, 0.8),
  form(flat(0x3a1420), 'M-28 22V0C-28-22 28-22 28 0V22C12 28-12 28-28 22z', { shade: 0 }),
  shine('oven', 0xffb040, 0, 6, 40, 34, 0.95),
  flame(0, 10, 24),
  flame(-16, 15, 14),
  flame(16, 15, 14),
  line('#2a1f26', 'M-14-12V24M0-15V26M14-12V24', 3.4),
);

/** She is sure that they are hers. */
const hen: Part = at(
  408,
  62,
  {},
  form(straw, 'M-58 22C-62 10-50 4-40 8C-20 2 24 2 44 8C54 4 64 12 58 22C40 28-40 28-58 22z', {
    shade: 0,
    folds: 'M-46 12L-30 22M-22 10L-10 22M10 22L24 10M30 22L46 13',
  }),
  line('#e8b868', 'M-58 14L-70 8M-56 20L-68 22M58 14L70 7M57 20L68 24', 2.8),
  form(
    feathers,
    'M-44-4C-50-22-44-36-32-42C-24-34-8-28 10-28C24-30 34-42 50-44C48-36 52-32 56-30C52-24 52-18 48-8C42 14 20 18 0 18C-24 18-40 12-44-4z',
    {
      shade: 'M22-32C34-12 24 8 4 20H64V-46z',
      shadeOpacity: 0.2,
    },
  ),
  form(feathers, 'M-8-12C4-20 24-18 34-8C30 4 18 10 6 8C8 4 4 4-2 4C0 0-6-2-10-4z', {
    shade: 0,
    folds: 'M8 2C14 2 20 0 24-4',
    ink: 2,
  }),
  form(comb, 'M-42-48C-50-56-44-64-38-60C-38-70-28-70-27-61C-20-66-14-58-20-50z', { shade: 0, ink: 2 }),
  form(feathers, 'M-50-34C-52-50-40-58-30-56C-16-54-12-42-16-28C-22-18-44-18-50-34z', { shade: 0, ink: 2.4 }),
  patch('#fbf0dc', 'M-46-28C-40-20-24-18-16-28L-10-20L-36-10z'),
  form(pill, 'M-50-40L-64-34L-49-30z', { shade: 0, ink: 2 }),
  form(comb, 'M-50-29C-56-24-54-16-49-17C-44-18-44-25-46-29z', { shade: 0, ink: 1.8 }),
  line('#2a1f26', 'M-41-42L-33-40', 3),
  patch('#2a1f26', oval(-38, -38, 2.6, 3.4)),
  patch('#ee7a5c', oval(-31, -32, 4.4, 3), 0.6),
);

/** Pills, one a day, on a tray with hollows. */
const tray: Part = all(
  form(wood, 'M252 178H352L360 192H246z', { shade: 0 }),
  pearl(268, 176, 9),
  pearl(290, 176, 9),
  pearl(312, 176, 9),
  patch('#3a1c20', oval(334, 183, 8, 3)),
);

/** A furnace that opens daily. A hen has moved in on its lid. */
export const henFurnace: Pack = {
  sky: [0x1e1834, 0x3c2c54, 0x7c4a5c, 0x4c3458],
  dusk: 0x15102a,
  place: all(
    shine('fire', 0xffb860, 410, 110, 220, 160, 0.8),
    patch('#2a2040', 'M470-80H540V170H470z', 0.45),
    line(
      '#1c1430',
      each(9, row => `M-100 ${row * 26 - 50}H700`),
      2,
      0.35,
    ),
    form(shades(0x8a6070, 0x5a3c54, 0x2c2038), 'M-100 176H700V400H-100z', { shade: 0, ink: 2 }),
  ),
  thing: all(
    at(33, 16, { scale: 0.92 }, furnace, hen),
    tray,
    line('#fff0d0', 'M340 40c-6-8 6-12 0-20M480 36c6-8-6-12 0-20', 3, 0.5),
  ),
};
