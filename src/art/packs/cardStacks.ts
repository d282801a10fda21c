import { shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';
import { coin, crimson, jade, paper, wood } from '../things/parts';
import { keeperHead, robe, skin } from './keeper';
import type { Pack } from './Pack';

const fur = shades(0xfff6e4, 0xf6c98a, 0xc47a3c);
const lamp = shades(0xfff6c8, 0xffcf5e, 0xf07a32);

/** A stack of cards on (x, 160), this high, with the back of the uppermost one. */
const stack = (x: number, high: number, back: Shades): Part =>
  at(
    x,
    160,
    {},
    patch('#0c1c22', oval(4, 2, 50, 7), 0.5),
    form(paper, `M-42${-high}V0H42V${-high}z`, { shade: `M16${-high}V0H42V${-high}z`, shadeOpacity: 0.3 }),
    line(
      '#a9804c',
      each(Math.floor(high / 5), row => `M-41${-5 * row - 4}H41`),
      1.4,
      0.8,
    ),
    form(back, `M-9${-high}V0H9V${-high}z`, { shade: 0, ink: 2 }),
    form(back, `M-42${-high}L-31${-high - 20}H31L42${-high}z`, { shade: 0 }),
    line('#ffe9b0', `M-34${-high - 3.5}L-27${-high - 16.5}H27L34${-high - 3.5}z`, 1.6),
  );

/** She has bought neither of the two. */
const cat: Part = at(
  486,
  104,
  {},
  line('#2a1f26', 'M44-2C62 4 66 26 54 44', 13),
  line('#f0b878', 'M44-2C62 4 66 26 54 44', 8.4),
  line('#b8642c', 'M61 18L55 16M60 32L54 28', 3),
  form(fur, 'M-40 6C-46-18-24-34 4-36C34-38 54-22 50 4C48 12-34 14-40 6z', {
    shade: 'M18-40C36-20 30 0 10 14H60V-40z',
    folds: 'M22 8C18-2 24-12 34-14',
  }),
  line('#b8642c', 'M10-34C12-28 12-24 10-20M24-33C27-27 27-23 25-18M38-26C40-21 39-17 36-13', 4),
  form(fur, 'M-62-22L-62-46L-47-35C-40-37-34-37-28-35L-12-45L-14-20C-14-4-26 4-38 4C-52 4-63-6-62-22z', {
    shade: 'M-26-40C-18-20-22-4-34 6H-8V-40z',
    shadeOpacity: 0.22,
  }),
  patch('#e8907a', 'M-58-29V-40L-51-34zM-17-29L-17-39L-24-34z'),
  line('#b8642c', 'M-42-35V-28M-36-36V-28M-30-35L-31-28', 2.6),
  line('#2a1f26', 'M-55-18Q-50-13-45-18M-31-18Q-26-13-21-18M-38-10Q-42-5-46-8M-38-10Q-34-5-30-8', 2.4),
  patch('#d8604a', 'M-41-13H-35L-38-9z'),
  line('#2a1f26', 'M-56-8L-68-10M-56-4L-67-1M-20-8L-8-10M-20-4L-9-1', 1.4, 0.7),
  form(fur, 'M-30 2C-34 10-33 22-26 24C-18 24-16 12-16 2z', { shade: 0, folds: 'M-28 18V23M-23 18V23' }),
);

/** His chin rests on his hand: this may take a while. */
const keeper: Part = at(
  -14,
  0,
  {},
  form(robe, 'M326 160C326 140 342 122 372 116H412C440 122 452 140 454 160z', {
    shade: 'M420 112C428 134 420 156 426 164H470V112z',
    shadeOpacity: 0.35,
    folds: 'M356 134C360 146 358 156 352 166M430 138C426 148 427 156 431 166',
  }),
  form(flat(0xfbf1dc), 'M376 116L384 111L396 134L408 111L416 117L398 152z', { shade: 0, ink: 2 }),
  at(394, 74, { scale: 0.54 }, keeperHead(1)),
  form(skin, 'M414 126C410 116 416 106 424 102C430 98 436 102 433 108C438 112 438 122 432 132z', {
    shade: 0,
    folds: 'M419 111L428 108M420 118L431 115',
    ink: 2,
  }),
  form(robe, 'M410 128C420 122 432 124 440 132C448 144 452 152 452 160H408C412 150 412 138 410 128z', {
    shade: 'M436 126C434 142 438 154 434 168H460V126z',
    shadeOpacity: 0.35,
    folds: 'M420 134C424 142 424 150 420 158',
  }),
);

/** A card that was turned over already. */
const openCard: Part = at(
  243,
  166,
  { turn: -9 },
  form(paper, 'M-20-13H26L32 13H-24z', { shade: 0, ink: 2 }),
  at(4, 0, { scale: 0.5 }, coin(0, 0, 18)),
);

const hangingLamp: Part = all(
  shine('lamp', 0xffd98a, 336, 44, 150, 130, 0.8),
  line('#2a1f26', 'M330-40V14', 2.4),
  form(wood, 'M304 34C306 20 318 12 330 12C342 12 354 20 356 34z', { shade: 5 }),
  form(lamp, 'M310 34H350C350 44 342 50 330 50C318 50 310 44 310 34z', { shade: 0, ink: 2 }),
  form(gold, 'M325 6H335V14H325z', { shade: 0, ink: 1.8 }),
);

/** The shopkeeper's table, with two stacks of cards. A cat lies on the second one. */
export const cardStacks: Pack = {
  sky: [0x16323c, 0x1f4a54, 0x3c6a64, 0x27484e],
  dusk: 0x0c1f28,
  place: all(
    line(
      '#0f2a32',
      each(8, index => `M${60 + index * 70}-60V170`),
      3,
      0.5,
    ),
    patch('#102a32', 'M470 10H700V84H470z', 0.6),
    line('#0a1c22', 'M470 46H700M512 10V84M554 10V84', 3, 0.8),
    patch('#4f8a7c', `${oval(491, 28, 7)}${oval(533, 64, 8)}M524 28h18v14h-18z`, 0.5),
    form(wood, 'M-100 160H700V176H-100z', { shade: 0, on: patch('#ffd9a0', 'M220 160H700V163H220z', 0.6) }),
    patch('#2c1a20', 'M-100 176H700V400H-100z'),
  ),
  thing: all(hangingLamp, keeper, stack(300, 34, jade), stack(488, 44, crimson), cat, openCard),
};
