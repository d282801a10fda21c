import { shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';
import { coin, wood } from '../things/parts';
import type { Pack } from './Pack';

const lining = shades(0x8a3a58, 0x5a2444, 0x2c1430);
const trousers = shades(0xa8d8d0, 0x4c9494, 0x24525c);
const boots = shades(0x8a6a78, 0x4c3848, 0x281c2a);
const spirit = shades(0xffffff, 0xbce8f6, 0x6aa4d0);
const wall = shades(0x7c5488, 0x4c3468, 0x2a1e44);

/** What is left of somebody where he once stood. His hat is still in fashion. */
const afterglow: Part = all(
  shine('afterglow', 0xc8f4ff, 522, 62, 62, 66, 0.8),
  line('#3c6c9c', 'M554 34L500 98M544 38L556 50', 5),
  line('#e4faff', 'M554 34L500 98M544 38L556 50', 2),
  form(spirit, '466,112! 484,100 494,92 492,72 502,52 516,46 530,46 546,54 553,74 544,96 522,110 494,116', {
    shade: 7,
    shadeOpacity: 0.16,
    folds: 'M510 52C512 62 518 70 526 74M536 52C532 60 526 68 518 72M506 88C504 96 498 102 490 105',
    ink: 2,
    line: '#3c6c9c',
  }),
  form(spirit, oval(523, 33, 14, 15), { shade: 0, ink: 2, line: '#3c6c9c' }),
  line('#3c6c9c', 'M513 36Q516 39 519 36M526 36Q529 39 532 36', 2),
  form(spirit, 'M490 30C504 22 514 12 523 4C532 12 543 22 556 30C540 37 506 37 490 30z', {
    shade: 5,
    shadeOpacity: 0.16,
    ink: 2,
    line: '#3c6c9c',
  }),
);

const leg = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    form(trousers, 'M-11 40C-14 20-13 0-9-22H10C14 0 14 20 12 40z', {
      shade: 'M2-24C6 0 4 20 4 44H20V-24z',
      shadeOpacity: 0.3,
      folds: 'M-8-6C-4-3 2-3 6-6',
    }),
    form(boots, 'M-11-16C-11-26-12-34-11-44C-20-48-24-54-20-59H8C13-50 13-30 12-16z', {
      shade: 'M4-60C8-44 6-30 6-12H20V-60z',
      shadeOpacity: 0.35,
    }),
    line('#f4e2c0', 'M-21-60H8', 4),
    line('#dfa944', 'M-10-20H11', 3.4),
  );

const lid: Part = all(
  form(wood, 'M318 108L330 44C370 22 450 22 490 44L502 108z', {
    shade: 0,
    hem: 'M318 108L330 44C370 22 450 22 490 44L502 108',
    hemWidth: 14,
  }),
  form(lining, 'M332 108L342 54C378 38 442 38 478 54L488 108z', { shade: 0, ink: 2 }),
);

const box: Part = all(
  form(wood, 'M314 108H506V186H314z', {
    shade: 'M440 104H510V190H454z',
    shadeOpacity: 0.35,
    on: line('#3c2220', 'M314 134H506M314 160H506', 2.4, 0.7),
  }),
  form(gold, 'M310 102H510V114H310zM314 114H330V186H314zM490 114H506V186H490z', { shade: 0, ink: 2.2 }),
  form(gold, 'M394 108H426V136L410 148L394 136z', { shade: 4, ink: 2.2 }),
  patch('#2a1f26', `${oval(410, 123, 4)}M408 124H412L414 134H406z`),
);

/** Thirty days deep. Somebody looks for the bottom, and has woken a few who did so before. */
export const deepChest: Pack = {
  sky: [0x221638, 0x4a2c64, 0x94588c, 0x5c3874],
  dusk: 0x180f2a,
  place: all(
    shine('treasure', 0xffd890, 410, 90, 220, 160, 0.9),
    line(
      '#2a1a48',
      each(7, index => `M${index * 90 - 40}-80V172`),
      4,
      0.4,
    ),
    form(wall, 'M-100 174H700V400H-100z', { shade: 0, ink: 2 }),
  ),
  thing: all(
    at(
      -26,
      0,
      {},
      patch('#140a20', oval(414, 188, 112, 7), 0.5),
      lid,
      shine('glow', 0xfff0b0, 410, 100, 96, 54, 0.95),
      leg(392, 74, -14),
      leg(434, 72, 16),
      coin(352, 98, 14),
      coin(452, 104, 12),
      coin(374, 104, 12),
    ),
    at(-8, 0, {}, afterglow),
    at(-26, 0, {}, box),
    coin(262, 184, 10),
    coin(520, 182, 10),
    coin(538, 188, 8),
  ),
};
