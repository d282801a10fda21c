/*
 * Paints one picture pack: sky colours, a backdrop in place and a foreground in thing, the last
 * built from small parts in picture coordinates. The lists run from back to front, so pupils
 * follow the white of a face and the hats follow the wall and rails they hang on. The hero comes
 * after the post because the flat book on her head overlaps it: the book ends at x 396, the post
 * begins at 394. The book covers y 28 to 38 at that end, and the top notch lies at 34.
 */
import { shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';
import { hats } from '../things/hats';
import { azure, crimson, wood } from '../things/parts';
import type { Pack } from './Pack';

/**
 * Colours the face and both hands. The raised hand is the last part of the hero, so it stays in
 * front of the book it steadies.
 */
const skin = shades(0xffe6ca, 0xf6c39a, 0xd08c66);
/**
 * The fringe repeats the middle shade as the string #3b2c3a, so a new hair colour has to be
 * changed there too. The same shades colour the two short shapes between jacket and books, whose
 * tops at y 146 vanish under the jacket.
 */
const hair = shades(0x6a5264, 0x3b2c3a, 0x221822);
const jacket = shades(0x8cd0c8, 0x3a8a8c, 0x1c4c58);
/**
 * The notches run down the left edge at 34 + notch * 16, from y 34 to 162. Those divisible by
 * three are 18 wide and the others 11, which puts long ones at 34, 82 and 130.
 */
const lacquer = shades(0xf07858, 0xb8382c, 0x6c1a26);
/**
 * The slab under the post is 8 wider on both sides, 386 to 430 against 394 to 422. It starts at y
 * 178 and so covers the post's lower end at 186.
 */
const tiles = shades(0x7c6a80, 0x4c3c54, 0x2a2034);

/** On her toes, on two books. The third one is for measuring. */
const hero: Part = all(
  form(azure, 'M304 172H372V184H304z', { shade: 0, on: patch('#fffaf0', 'M300 175H368V181H300z', 0.85), ink: 2.2 }),
  form(crimson, 'M310 160H366V172H310z', { shade: 0, on: patch('#fffaf0', 'M314 163H370V169H314z', 0.85), ink: 2.2 }),
  form(hair, 'M326 146L324 160H335L337 146zM344 146L346 160H357L355 146z', { shade: 0, ink: 2.2 }),
  form(jacket, 'M322 112C314 126 314 140 316 150C330 155 350 155 364 150C366 138 364 124 356 112z', {
    shade: 'M346 108C352 126 348 142 350 158H370V108z',
    shadeOpacity: 0.35,
    hem: 'M316 150C330 155 350 155 364 150',
    hemWidth: 8,
  }),
  line('#c8382c', 'M318 134C332 138 348 138 363 133', 6),
  form(jacket, 'M324 114C312 118 302 124 296 132L304 142C314 138 322 134 328 128z', { shade: 3, ink: 2.2 }),
  form(skin, oval(298, 139, 6), { shade: 0, ink: 2 }),
  at(
    340,
    84,
    { scale: 0.56 },
    form(hair, 'M-14-50C-30-62-26-84-6-86C14-86 24-70 16-54z', { shade: 0, ink: 4 }),
    form(hair, 'M-52 4C-62-40-36-62 0-62C40-62 62-36 52 8C48 26 40 38 30 46L-32 34C-44 26-50 16-52 4z', {
      shade: 0,
      ink: 4,
    }),
    form(skin, 'M-46-6C-52 22-42 42-24 54C-12 62 6 62 18 54C38 42 48 24 46-2C38-26-38-30-46-6z', {
      shade: 'M26-30C34 6 24 38 2 66H60V-30z',
      shadeOpacity: 0.2,
      ink: 4,
    }),
    patch('#3b2c3a', 'M-49 2C-50-30-24-46 4-44C36-42 52-22 49 8C40 0 32-8 28-20C14-8-8-6-20-14C-30-10-42-6-49 2z'),
    patch('#2a1f26', `${oval(-22, 16, 6.6, 9.4)}${oval(18, 16, 7, 9.8)}`),
    patch('#ffffff', `${oval(-24, 12, 2.4, 3)}${oval(16, 12, 2.4, 3)}`),
    line('#2a1f26', 'M-32 0Q-23-6-14-1M9-1Q19-7 28-1', 5),
    line('#2a1f26', 'M-12 36Q-2 42 8 35', 4.4),
    patch('#ee7a5c', `${oval(-33, 31, 9, 6)}${oval(31, 31, 10, 6)}`, 0.6),
    line('#c8382c', 'M-20-54C-8-48 6-48 20-56', 8),
  ),
  form(crimson, 'M308 30L396 28V38L308 40z', {
    shade: 0,
    on: patch('#fffaf0', 'M304 32.5L392 30.5V35.5L304 37.5z', 0.85),
    ink: 2.2,
  }),
  form(jacket, 'M352 118C366 112 374 98 374 80L362 74C360 90 354 100 344 108z', { shade: 3, ink: 2.2 }),
  form(skin, 'M361 76C356 62 356 48 362 41C370 38 376 42 375 50C376 60 376 70 374 80z', { shade: 0, ink: 2.2 }),
);

/** Each notch has the month beside it, in gold. The highest one is a little exaggerated. */
const post: Part = all(
  form(lacquer, 'M394-80H422V186H394z', { shade: 'M410-80H422V186H410z', shadeOpacity: 0.35 }),
  line(
    '#ffe08a',
    each(9, notch => `M394 ${34 + notch * 16}h${notch % 3 === 0 ? 18 : 11}`),
    3.4,
  ),
  form(tiles, 'M386 178H430V190H386z', { shade: 3 }),
);

/**
 * Two nested placements keep the jobs apart: the inner one shrinks the hat and shifts it off the
 * peg, the outer one puts the result on the peg and turns it. Give y as 2 below the lower edge of
 * a rail: with y 36 the cord rises to 31, inside the rail that spans 24 to 34.
 */
const peg = (x: number, y: number, hat: Part, turn = 0): Part =>
  all(cord('#a8704a', `M${x} ${y}v-5`, 4), at(x, y, { turn }, at(-29, -8, { scale: 0.52 }, hat)));

/** Whoever hears of a hero comes to see her, and hangs up a hat. */
export const notchedPost: Pack = {
  sky: [0x3c1c24, 0x7e3430, 0xd87a4a, 0xffcf8c],
  dusk: 0x28121a,
  place: all(
    shine('morning', 0xfff0c0, 400, 80, 210, 160, 0.85),
    patch('#b85c44', 'M-100 156C40 110 120 104 220 128C280 108 340 104 400 116V240H-100z', 0.6),
    form(shades(0xd8a070, 0x9a5c48, 0x5a3038), 'M-100 182C120 176 400 180 700 176V400H-100z', { shade: 0, ink: 2 }),
  ),
  thing: all(
    patch('#f6dcb0', 'M420-80H700V182H420z'),
    patch('#c88860', 'M420 132H700V182H420z', 0.75),
    line('#8a4a38', 'M420 132H700', 3),
    form(wood, 'M420 24H700V34H420zM420 88H700V98H420z', { shade: 0, ink: 2 }),
    patch('#4a2030', 'M290 186a52 6 0 1 0 104 0a52 6 0 1 0-104 0z', 0.4),
    peg(452, 36, hats.strawHat.draw(1), -4),
    peg(510, 36, hats.helmet.draw(1), 4),
    peg(456, 100, hats.scholarCap.draw(1), 3),
    peg(514, 100, hats.strawHat.draw(3), -3),
    post,
    hero,
    line('#ffffff', 'M304 20l-8-7M320 14l-3-9M384 16l5-9', 2.6, 0.8),
  ),
};
