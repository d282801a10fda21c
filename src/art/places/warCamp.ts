/*
 * Shows a camp at night behind a palisade, with a catapult in the meadow and someone asleep on it.
 * Stars, stakes and grass are placed by arithmetic on the index, so the picture is the same each
 * time. The meadow is painted after the palisade and covers the feet of the stakes.
 */
import { fade, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * The beams of the catapult, the spokes and the rail repeat the middle or the darkest colour as
 * text values and must be changed along with it.
 */
const wood = shades(0xf0b880, 0x94603c, 0x4c302c);
const skin = shades(0xffe0b8, 0xe0a478, 0x9c6450);
const cloth = shades(0xf8a080, 0xb8483c, 0x641c2c);
const steel = shades(0xe8f0f0, 0x8ca0a4, 0x445860);

/**
 * Only x varies: the hub lies at -16, so the rim reaches 5 below the origin of the catapult, into
 * its shadow.
 */
const wheel = (x: number): Part =>
  all(
    form(wood, oval(x, -16, 21), { shade: 0, ink: 2.8 }),
    line('#4c302c', `M${x - 15}-16H${x + 15}M${x}-31V-1M${x - 11}-27L${x + 11}-5M${x + 11}-27L${x - 11}-5`, 3),
  );

/** Nobody has found out how else to get any sleep. */
const catapult: Part = at(
  560,
  282,
  {},
  patch('#1c2418', oval(0, 4, 124, 11), 0.5),
  form(wood, 'M-104-38H104V-22H-104z', { shade: 0, ink: 2.8 }),
  cord('#94603c', 'M64-36L40-128M14-36L40-128', 10),
  cord('#94603c', 'M82-84C20-118-50-112-102-72', 10),
  form(cloth, '-118,-82! -96,-52 -44,-46 -8,-64 4,-104! -24,-92 -80,-78!', { shade: 7, ink: 2.6 }),
  form(skin, oval(-92, -88, 14), { shade: 0 }),
  form(steel, 'M-110-88C-112-112-76-114-74-90z', { shade: 0 }),
  line('#2a1f26', 'M-99-84Q-95-80-91-84', 2.6),
  form(skin, '6,-104! 16,-118 24,-108 18,-94 8,-92!', { shade: 0, ink: 2.2 }),
  form(cloth, '-60,-54! -54,-22 -44,-22 -44,-50!', { shade: 0, ink: 2.2 }),
  wheel(-66),
  wheel(66),
);

/**
 * Stakes are 20 wide and 25 apart, which leaves gaps of 5. The shoulders take turns at 206, 212
 * and 218, with the tip 17 higher.
 */
const stakes = each(30, index => `M${index * 25 - 8} 262V${206 + (index % 3) * 6}l10-17 10 17V262z`);

/** Stars over the palisade. */
const stars = each(26, index => `M${(index * 137) % 720} ${100 + ((index * 53) % 96)}a2 2 0 1 0 .1 0z`);

/** A league's camp within its palisade, at night: the fire is what shines. */
export const warCamp: Part = all(
  fade('sky', [0x101a38, 0x24346c, 0x5c5c8c], 'M0 0H720V270H0z'),
  patch('#fff6d8', stars, 0.8),
  shine('moonlight', 0xd8e0ff, 168, 152, 150, 90, 0.7),
  patch('#fff6d8', oval(168, 152, 27)),
  ridge(0x2c3c64, '-20,200! 80,160 200,190 330,150 460,190 600,160 740,190!', 0.8, 280),
  form(wood, stakes, { shade: 0, ink: 2.2 }),
  line('#4c302c', 'M0 228H720', 7),
  fade('meadow', [0x4c6868, 0x2f4a50, 0x203640, 0x182a34, 0x14222c], 'M0 258H720V1386H0z'),
  patch('#14222c', `${puddle(110, 660, 90)}${puddle(620, 700, 100)}${puddle(200, 960, 150)}`, 0.25),
  line(
    '#88a890',
    each(22, index => {
      // The remainders spread the tufts without visible rows and keep x from 60 to 659 and y from
      // 300 to 1019. Index 3 lands on 93 and 693.
      const [x, y] = [60 + ((index * 211) % 600), 300 + ((index * 131) % 720)];
      return `M${x} ${y}l-5-12M${x + 5} ${y}v-15M${x + 10} ${y}l5-12`;
    }),
    3,
    0.35,
  ),
  catapult,
);
