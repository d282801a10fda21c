/*
 * Builds a small kitchen at the top of a flight of steps, with hills behind and jars and logs
 * close by. The kitchen is drawn round its own foot at 360, 560 and painted after the steps, which
 * begin just below it at 566. The missing step is left out of the back and drawn as a moving piece
 * instead, so its place has to agree with the gap. The last light lies over both floor and steps.
 */
import { all, at, cord, form, glow, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { eaves, fade, floor, lane, lying, many, mist, ridge, scattered, shine, slab } from './parts';

const roof = shades(0x8fb0ac, 0x4c7672, 0x274845);
/**
 * The cord over the stove opening repeats the middle tone as text, so the two change together.
 */
const wood = shades(0xd9a06a, 0x9a6238, 0x5c3520);
const wall = shades(0xfff4d8, 0xeed9ac, 0xc7a672);
/**
 * Shared by the fixed steps and the loose one, which has to look like part of the same flight.
 */
const stone = shades(0xf3e9cf, 0xd0c2a0, 0x97896c);
const dark = 0x3a2620;

/** The kitchen of the poorest temple: its stove is the first lamp. One tile is missing, and one has been mended. */
const kitchen: Part = at(
  360,
  560,
  {},
  glow(0xffc766, 0, -70, 210, 0.65),
  form(wall, 'M-118-128H118V0H-118z', { shade: 16, ink: 2 }),
  form(wood, 'M-126-134H-104V2H-126zM104-134H126V2H104z', { shade: 6, ink: 2 }),
  patch('#4a2418', 'M-62-104H62V0H-62z'),
  shine('stove', 0xffd27a, 0, -34, 74, 66, 0.95),
  form(shades(0xd98a5c, 0x9a4f32, 0x5a2a20), 'M-42 0V-40C-42-66 42-66 42-40V0z', { shade: 10, ink: 2 }),
  patch('#fff3c0', 'M-16-8C-20-30-6-34-2-50C8-40 20-28 16-8z'),
  line(css(dark), 'M-26-40q6-6 12 0M14-40q6-6 12 0', 2.6),
  cord('#9a6238', 'M-62-104H62', 6),
  // The eaves turn up; a hole shows the sky.
  form(
    roof,
    '-176,-116! -130,-134 -92,-176 -66,-214! 66,-214! 92,-176 130,-134 176,-116! 150,-100 60,-112 0,-114 -60,-112 -150,-100',
    {
      shade: 14,
      folds:
        'M-120-124C-92-146-74-176-64-206M-84-116C-62-146-48-176-40-210M-44-114C-32-146-22-180-18-212M44-114C32-146 22-180 18-212M84-116C62-146 48-176 40-210M120-124C92-146 74-176 64-206',
    },
  ),
  form(roof, 'M-74-220H74L82-204H-82z', { shade: 4, ink: 2 }),
  patch('#f3dfb4', 'M34-172L54-176L62-158L42-152z'),
  patch('#b8432f', 'M-70-162L-46-166L-40-146L-64-142z', 0.85),
);

/** Nine steps lead up to it; where the fifth was, there is air. */
const steps: Part = many(9, index => {
  // Counted from 0, so 4 is the fifth. An empty Part keeps the place, and the steps after it stay
  // where they are.
  if (index === 4) return all();
  // Each step is 11 high in a spacing of 13, which leaves a line of 2 between them.
  const y = 566 + index * 13;
  const half = 62 + index * 7;
  // The lower edge sticks out by 6 on both sides, hence the 12 on the way back: the first step
  // runs from 298 to 422 above and from 292 to 428 below.
  return form(stone, `M${360 - half} ${y}h${half * 2}l6 11h${-half * 2 - 12}z`, { shade: 0, ink: 1.4 });
});

/**
 * Lies in the gap at 566 + 4 * 13 = 618 and ends at 630, just above the next step at 631. Its
 * joint, 360, 624, is its middle.
 */
const loose: Part = form(stone, 'M262 618H458L464 630H256z', { shade: 0, ink: 1.6 });

/**
 * Starts at 470, 338, which is also its joint, so the top sways while the foot stays.
 */
const smoke: Part = patch('#fffaf0', '470,338,10! 486,300,26 468,252,40 492,196,54 474,130,40 496,70,0', 0.5);

/**
 * The point x, y is inside the belly and the foot is 60 * size below it. A smaller jar therefore
 * needs a larger y to stand on the same ground: 1200 + 60 = 1260, and 1232 + 37 = 1269.
 */
const jar = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size },
    patch('#4a2f2a', '-34,-64! 34,-64! 56,-24 50,34 28,60! -28,60! -50,34 -56,-24'),
    patch('#6b463a', 'M-38-74H38V-60H-38z'),
    patch('#b98a5c', '-40,-28 -30,-44 -26,10 -34,26', 0.6),
  );

/**
 * The point x, y is the middle of the cut end, and the log runs 96 to the right. The arc of that
 * end stops 0.1 short of its start, because an arc between two equal points draws nothing. Rows
 * are piled 24 apart although a log is 26 thick, so they overlap.
 */
const log = (x: number, y: number): Part =>
  all(
    patch('#4a2f2a', `M${x} ${y - 13}H${x + 96}V${y + 13}H${x}z`),
    patch('#8f6444', `M${x} ${y - 13}a9 13 0 1 0 .1 0z`),
    line('#4a2f2a', `M${x - 4} ${y}a4 6 0 1 0 8 0`, 1.6),
  );

/** 青云山脚: the kitchen whose stove is a lamp, and the steps with a gap. */
export const kitchenYard: Ground = {
  back: all(
    fade('sky', [0x86b4bd, 0xcfdccb, 0xfbe6b8, 0xf9d9a4, 0xf9d9a4]),
    shine('sun', 0xfff6d8, 360, 430, 330, 330),
    ridge(0xbcd0c4, '-20,470! 70,360 140,420 230,290 300,380 380,330 470,400 560,270 640,390 740,330!', 0.9),
    mist(0xfdf0d0, 470, 90, 0.75),
    ridge(0x93b3a2, '-20,560! 60,500 150,540 230,470 330,530 430,520 520,460 620,540 740,480!'),
    mist(0xfbe9c4, 600, 80, 0.7),
    ridge(0x7d9c7c, '-20,650! 90,600 200,560 300,556 420,556 520,562 630,604 740,640!'),
    floor([0xf2ddb0, 0xe3c896, 0xc7a67c, 0x8a6a56]),
    scattered(0xa98a66, 0.3, lying(11, 34, slab)),
    lane(0xfff2cc),
    steps,
    kitchen,
    shine('glow', 0xffdf9a, 360, 760, 190, 190, 0.4),
  ),
  life: [
    { draw: smoke, joint: [470, 338], seconds: 8, turn: 5, fade: 0.35 },
    { draw: loose, joint: [360, 624], seconds: 6, y: 5, turn: 1 },
  ],
  front: [
    ...eaves(0x3a2a2c, 0x4f3a34),
    all(jar(66, 1200, 1), jar(134, 1232, 0.62)),
    all(log(590, 1246), log(626, 1246), log(606, 1222), log(640, 1222), log(622, 1198)),
  ],
};
