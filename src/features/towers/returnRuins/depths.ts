import { fade, puddle, ridge, shine } from '#art/grounds/parts';
import { all, at, cord, form, glow, line, type Part, patch } from '#art/ink/marks';
import { glimpse } from '#art/places/Place';
import { hillOfShoes } from '#art/places/ruinsDeep';
import { framed } from '#art/scenes/banner';
import { oval } from '#art/shapes';
import { css, mix } from '#art/svg';
import { shades } from '#art/theme';
import type { Drawing, Size } from '#engine';

// What one sees of each place from its card, 584 x 172. Texts stand on the left, and its guard in front on the right.

const wood = shades(0xe0b48c, 0x8c6048, 0x402c34);
const stone = shades(0xd4e4dc, 0x80a0a0, 0x3c5c68);
const bone = shades(0xfffdf0, 0xe4e0cc, 0x98a4a0);
const red = shades(0xf8a08c, 0xd04c48, 0x701c30);
const cloth = shades(0xfffaf0, 0xd8e0dc, 0x8ca4ac);
const still = { shade: 0, ink: 2.2 } as const;

const shallows: Part = all(
  at(
    474,
    150,
    { turn: 12 },
    cord('#8c6048', 'M0 0V-92', 5),
    form(red, 'M-66-76C-52-128 52-128 66-76C52-86 34-86 22-74C10-86-10-86-22-74C-34-86-52-86-66-76z', {
      ink: 2.4,
      shade: 7,
      folds: 'M0-116L-22-76M0-116L22-76',
    }),
  ),
  line('#f0c85c', 'M400 142h26M418 142v9M410 142v7M388 142a7 7 0 1 0 .1 0z', 4.5),
);

/** It says it was tired. */
const wreck: Part = at(
  474,
  152,
  { turn: -13 },
  cord('#8c6048', 'M-10-40V-132M-52-104H34', 6),
  form(cloth, 'M-50-100H32L22-52L2-64L-12-48L-30-62L-44-50z', { ink: 2.4, shade: 6 }),
  form(wood, 'M-104-52L-86-4H74L104-58L66-44H-70z', { ink: 2.8, shade: 9, folds: 'M-92-26H84M-84-12H78' }),
  line('#2a1f26', 'M-62-30q7 6 14 0M-36-30q7 6 14 0', 3),
  patch('#2a1f26', oval(-42, -14, 7, 5)),
);

const bridge: Part = all(
  form(stone, 'M366 156V92C404 74 420 74 446 88L452 108L440 116L446 128H424C420 112 396 112 392 156z', {
    ink: 2.6,
    shade: 8,
  }),
  form(stone, 'M584 156V88C560 74 536 74 512 88L504 106L516 114L508 128H530C534 112 552 112 558 156z', {
    ink: 2.6,
    shade: 8,
  }),
  cord('#8c6048', 'M372 92V68M400 80V56M430 82V58M372 70Q402 52 430 60', 4),
  cord('#8c6048', 'M580 88V64M552 78V54M522 84V60M580 66Q552 50 522 62', 4),
);

/** Three families live between the ribs. */
const ribs: Part = all(
  ...[0, 1, 2, 3].map(index =>
    at(
      404 + index * 44,
      156,
      { scale: 1 - Math.abs(index - 1.4) * 0.1 },
      form(bone, 'M-8 0C-34-50-10-114 34-122C6-104-10-54 8 0z', { ink: 2.4, shade: 3 }),
    ),
  ),
  ...[420, 464, 508].map(x =>
    all(
      glow(0xffd070, x, 128, 26, 0.7),
      form(wood, `M${x - 11} 154V118L${x} 106L${x + 11} 118V154z`, still),
      patch('#ffe08c', `M${x - 5} 136V122H${x + 5}V136z`),
    ),
  ),
);

/** Somebody's childhood is in it. It was too small. */
const lostThings: Part = all(
  at(412, -138, { scale: 0.42 }, hillOfShoes),
  at(
    548,
    152,
    { scale: 1.1 },
    form(red, 'M-16-4C-22-24-12-34 4-32L14-44L20-30L12-18L16-4z', { ink: 2.4, shade: 4 }),
    form(wood, 'M-30 0Q0 14 30 0M-24-4H24L18 4H-18z', still),
  ),
);

const cliff: Part = all(
  form(stone, '470,160! 476,110 462,84 488,60 482,28 530,10 600,6! 600,160!', {
    ink: 2.8,
    shade: 12,
    folds: 'M520 40L512 84M552 60L546 120',
  }),
  line('#f0fff4', 'M452 62q-14 20 0 42M430 50q-22 32 0 66M406 38q-30 44 0 90', 5, 0.8),
);

/** The stone is in your pocket before it falls. */
const well: Part = all(
  cord('#8c6048', 'M424 118V44M520 118V44', 7),
  form(red, 'M398 52L472 12L546 52z', { ink: 2.6, shade: 7 }),
  form(stone, 'M410 108H534L526 160H418z', {
    ink: 2.8,
    shade: 9,
    folds: 'M414 126H530M418 144H526M450 108V126M496 108V126M472 126V144',
  }),
  patch('#12303c', oval(472, 108, 56, 8)),
  form(stone, `${oval(458, 86, 8, 7)}${oval(484, 70, 7, 6)}${oval(466, 50, 6, 5)}`, still),
  line('#f0fff4', 'M458 98v6M484 80v8M466 58v7', 3, 0.8),
);

/** It rows on as well. */
const noShore: Part = all(
  line('#c8f1ea', 'M330 118q30-9 60 0t60 0t60 0t60 0M350 138q30-9 60 0t60 0t60 0t60 0', 3.4, 0.5),
  glow(0xffc860, 506, 84, 54, 0.9),
  form(wood, 'M470 104H544L530 122H484z', { ink: 2.6, shade: 5 }),
  cord('#8c6048', 'M506 104V66', 4),
  form(shades(0xfff4b8, 0xffc04c, 0xc06c2c), oval(506, 76, 11, 13), still),
);

/** It rises out of the same yesterday every morning. */
const yesterday: Part = all(
  shine('old', 0xffdca0, 474, 128, 150, 120, 1),
  form(shades(0xfff4c8, 0xf8c468, 0xc07c40), 'M404 148a70 70 0 0 1 140 0z', { ink: 2.6, shade: 6 }),
  line('#f8d890', 'M474 64V44M414 84L400 68M534 84L548 68M384 130L364 124M564 130L584 124', 5, 0.8),
  line('#2a1f26', 'M448 122q7 7 14 0M486 122q7 7 14 0M466 138q8 4 16 0', 3),
);

const whirl: Part = all(
  ...[0, 1, 2, 3, 4].map(ring =>
    line('#d8fff4', oval(474, 36 + ring * 24, 112 - ring * 23, 25 - ring * 5), 5, 0.9 - ring * 0.1),
  ),
  line('#d8fff4', 'M474 146v14', 5, 0.5),
);

const places: readonly Part[] = [shallows, wreck, bridge, ribs, lostThings, cliff, well, noShore, yesterday, whirl];

/** The further down, the less of the day is left. */
function depthOf(stageId: number): { readonly dusk: number; readonly water: Part; readonly place: Part } {
  const down = Math.min(stageId - 1, places.length - 1) / (places.length - 1);
  const tone = (light: number, dark: number) => mix(light, dark, down);
  return {
    dusk: tone(0x1c5a5e, 0x0c1c34),
    water: all(
      fade('sea', [tone(0x6cc4a8, 0x28486c), tone(0x3f9a80, 0x1c3054), tone(0x2f8478, 0x142444)], 'M0 0H584V172H0z'),
      shine('light', tone(0xf0ffd0, 0x7c9ccc), 470, 20, 200, 100, 0.75),
      ridge(tone(0x2f7f76, 0x182c4c), '-20,130! 90,104 200,120 330,98 470,118 600,100!', 0.7, 180),
      patch(css(tone(0xb8cc94, 0x3c5470)), '0,152! 150,142 330,150 470,142 584,150! 584,172! 0,172!'),
      patch(css(tone(0x5c8c74, 0x1c3050)), puddle(474, 156, 116), 0.6),
    ),
    place: places[(stageId - 1) % places.length],
  };
}

export function stageCard(stageId: number, { width, height }: Size): Drawing {
  const { dusk, water, place } = depthOf(stageId);
  const [scene, inFront] = [water, place].map(part => glimpse(part, { left: 0, top: 0, width, height }).svg);
  return framed(width, height, dusk, scene, inFront);
}
