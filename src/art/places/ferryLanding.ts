/*
 * Draws one river landing in two versions from a single function, chosen by a flag. The open one
 * has a large boat and the carrying baskets; the shady one leaves room for controls, with a
 * smaller boat, no baskets and a lower roof of leaves. An empty part takes the place of whatever
 * is left out, so the painting order is the same in both. Water comes first, then the boat, then
 * the bank, which covers part of the river, and the willow last, over everything.
 */
import { fade, mist, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * The handles repeat the dark tone as a string, to match the wickerwork.
 */
const cane = shades(0xffe8a8, 0xd8a050, 0x8c5c30);
const skin = shades(0xffe8cc, 0xf8c8a0, 0xc88868);
const quilt = shades(0xf8b0a0, 0xd0545c, 0x7c2440);
/**
 * Made for the hull; its middle tone returns as a string in the carrying pole and in the cord
 * beside the boat.
 */
const plank = shades(0xf4d8a8, 0xb08858, 0x604838);

/**
 * Everything is measured from the middle, x, but the heights are fixed, so two baskets hang level.
 * It has to be called after the wares: they reach down to 214, and the front, which begins at 212,
 * hides their lower edge.
 */
const basket = (x: number): Part =>
  all(
    line('#8c5c30', `M${x - 56} 214L${x} 122L${x + 56} 214`, 4),
    form(cane, `${x - 62},212! ${x + 62},212! ${x + 50},262 ${x + 36},276! ${x - 36},276! ${x - 50},262`, {
      shade: 10,
      ink: 2.8,
      folds: `M${x - 59} 230H${x + 59}M${x - 54} 248H${x + 54}M${x - 30} 214L${x - 24} 274M${x} 214V274M${x + 30} 214L${x + 24} 274`,
    }),
  );

/** One basket is for sale. */
const baskets: Part = all(
  patch('#1c3c38', `${puddle(124, 278, 76)}${puddle(312, 278, 76)}`, 0.4),
  cord('#b08858', 'M92 118C170 106 260 106 344 118', 8),
  form(quilt, '70,214! 76,190 124,180 172,190 178,214!', {
    shade: 6,
    folds: '96,190 92,212 / 124,186 124,212 / 152,190 156,212',
  }),
  form(skin, oval(106, 182, 24, 21), { shade: 4, ink: 2.6 }),
  patch('#2a1f26', 'M82 178C82 150 130 150 130 178C118 168 96 168 82 178z'),
  line('#2a1f26', 'M92 186Q97 190 102 186M110 186Q115 190 120 186M103 195Q107 197 111 194', 2.6),
  line('#ffffff', 'M136 160h10l-10 10h10M152 142h12l-12 12h12', 3),
  basket(124),
  form(shades(0xc8f09c, 0x74a850, 0x3c6c3c), '270,214! 262,186 280,168 284,152 294,152 300,168 314,186 308,214!', {
    shade: 5,
  }),
  form(shades(0xf8a878, 0xd85438, 0x8c2430), oval(334, 196, 22), { shade: 5 }),
  line('#2a1f26', 'M352 214V150', 3),
  form(
    shades(0xa8e0f0, 0x3c98c0, 0x1c5878),
    '352,150! 336,132 352,128! 370,134 368,148! 370,166 354,168! 334,164 338,152!',
    { shade: 0, ink: 2 },
  ),
  basket(312),
);

/** The long thin branches of a willow, from above. */
const branches = (from: number, count: number, step: number, long: number): string =>
  each(count, index => {
    // The sine varies the length between 0.2 and 1 times long without chance, so the willow looks
    // the same each time. With from 30, step 48 and long 130, index 1 gives x 78 and a depth of
    // 117.
    const [x, deep] = [from + index * step, Math.round(long * (0.6 + 0.4 * Math.sin(index * 2.3)))];
    // The branch bows 10 to the right at 60 percent of its depth and ends 6 to the left: index 1
    // above becomes M78 0Q88 70 72 117.
    return `M${x} 0Q${x + 10} ${Math.round(deep * 0.6)} ${x - 6} ${deep}`;
  });

/**
 * Drawn round its own waterline and placed at 560,268. The shady landing shrinks this placed part
 * to 0.56 and shifts it by 246,112, which brings it to about 560,262: nearly the same spot, at
 * little more than half the size.
 */
const boat: Part = at(
  560,
  268,
  {},
  patch('#4c8c80', oval(0, 6, 96, 8), 0.5),
  form(plank, '-92,-24! -70,4 64,6 96,-30! 60,-12 -50,-10', { shade: 0, ink: 2.6 }),
  form(shades(0xf0d8a0, 0xa89060, 0x5c5040), 'M-44-12C-44-52 38-52 38-12z', {
    shade: 7,
    ink: 2.6,
    folds: 'M-22-14C-22-42-16-44-10-44M16-14C16-42 10-44 4-44',
  }),
);

/** The near bank, dark against the planks. */
const reeds = (way: 1 | -1): Part =>
  at(
    way > 0 ? 40 : 680,
    1400,
    { isMirrored: way < 0 },
    line(
      '#16302f',
      each(
        9,
        index =>
          `M${index * 15} 0Q${index * 15 + 4}-${150 + ((index * 37) % 90)} ${index * 17 + 18}-${250 + ((index * 53) % 120)}`,
      ),
      8,
    ),
    patch(
      '#16302f',
      each(4, index => oval(20 + index * 33, -300 + index * 22, 8, 26)),
    ),
    line('#8cb878', 'M12-326V-276M45-304V-256', 3, 0.7),
  );

/** A ferry landing under willows, on a mild afternoon. In the shade, tabs hang among the leaves. */
const landing = (isShady: boolean): Part =>
  all(
    fade('air', [0x5c9c70, 0xb4d894, 0xfcf4b8], 'M0 0H720V240H0z'),
    shine('mild', 0xfffce0, 420, 190, 300, 110, 0.9),
    ridge(0xb4d8a0, '-20,186! 120,160 260,182 400,156 560,182 740,162!', 0.9, 240),
    mist(0xfffbd8, 196, 26, 0.7),
    fade('river', [0xf0f4c0, 0x9cd0b4, 0x6cb0a4], 'M0 206H720V340H0z'),
    line('#ffffff', 'M420 232H500M610 236H670M390 252H450M500 296H600', 3, 0.7),
    isShady ? all() : cord('#b08858', 'M630 260L648 180', 4),
    // Cards stand in front of the river: they hide it whole, or not at all.
    isShady ? at(246, 112, { scale: 0.56 }, boat) : boat,
    fade(
      'landing',
      [0xd8c48c, 0x6c7c54, 0x38584c, 0x284440, 0x203838],
      'M0 200H300C350 204 380 292 470 312H720V1386H0z',
    ),
    line(
      '#3c4c3c',
      each(5, index => `M0 ${228 + index * index * 14}H${320 + index * 90}`),
      3,
      0.3,
    ),
    // Buttons would cover half of the baskets.
    isShady ? all() : at(40, 34, { scale: 0.62 }, baskets),
    reeds(1),
    reeds(-1),
    at(
      0,
      isShady ? 68 : 0,
      {},
      patch('#1f5048', 'M0-200H720V96C600 130 540 84 430 112C330 90 250 126 160 104C90 128 40 104 0 120z'),
      line('#1f5048', branches(30, 15, 48, isShady ? 190 : 130), 7),
      line('#4c8c5c', branches(54, 14, 50, 110), 5, isShady ? 0.25 : 0.9),
      patch(
        '#ffffff',
        each(20, index => oval(60 + ((index * 173) % 600), 130 + ((index * 61) % 200), 3 + (index % 3))),
        0.85,
      ),
    ),
  );

export const ferryLanding: Part = landing(false);
/**
 * The leaves move down by 68 and the dark branches grow from 130 to 190, while the light ones fade
 * to 0.25. The crown begins at -200, so it still reaches the upper edge after the shift.
 */
export const shadyLanding: Part = landing(true);
