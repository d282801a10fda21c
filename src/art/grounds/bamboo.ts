/*
 * Paints a bamboo forest with a lit path, as a fixed back, a swinging lamp and dark leaves in the
 * corners. The back is stacked from far to near: three rows of stems grow thicker and fewer, with
 * mist in between, followed by the floor and the two bowed stems. Stems and leaves come from small
 * helpers that return path text or parts, and one shared source of chance scatters them.
 */
import { chances } from '../chance';
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { css, mix } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, many, mist, scattered, shine } from './parts';

const [night, leaf, moss, pale] = [0x0f3a34, 0x3f9468, 0xa9cf96, 0xf6f3c4];
/**
 * Everything scattered here draws from this one sequence. Stones take 30 draws and tufts 26 while
 * the module loads, so adding a draw to either, or swapping them, changes what is scattered
 * afterwards.
 */
const chance = chances(7);

/** A stem with its knots. */
function stem(x: number, top: number, bottom: number, width: number, color: number): Part {
  // Knots lie six widths apart, counted from two widths above the bottom. A stem 34 wide from 0 to
  // 1560 has a spacing of 204 and so seven knots, from y 1492 up to 268. A stem shorter than six
  // widths gets none.
  const knots = Array.from(
    { length: Math.floor((bottom - top) / (width * 6)) },
    (_, index) => bottom - index * width * 6 - width * 2,
  );
  const dark = css(mix(color, night, 0.3));
  // The light strip covers the stem from 0.2 to 0.42 of its width. Knots stick out by 1 on both
  // sides, and the lower limit of 1.2 keeps them visible on thin stems, where a ninth of the width
  // is less.
  return all(
    patch(css(color), `M${x} ${top}h${width}V${bottom}h${-width}z`),
    patch(css(mix(color, pale, 0.35)), `M${x + width * 0.2} ${top}h${width * 0.22}V${bottom}h${-width * 0.22}z`, 0.6),
    line(dark, knots.map(y => `M${x - 1} ${y}h${width + 2}`).join(''), Math.max(width / 9, 1.2), 0.7),
  );
}

/**
 * The turn is in degrees, with 0 to the right and 90 downward, as y grows downward. Two curves
 * join root and tip, pulled to opposite sides at 0.4 of the length. From (0, 0) with length 100
 * and turn 0, the tip is (100, 0) and the control points are (40, 13) and (40, -13).
 */
const blade = (x: number, y: number, length: number, turn: number): string => {
  const angle = (turn * Math.PI) / 180;
  const [dx, dy] = [Math.cos(angle) * length, Math.sin(angle) * length];
  const [nx, ny] = [-dy * 0.13, dx * 0.13];
  const middle = (way: number) => `${Math.round(x + dx * 0.4 + nx * way)} ${Math.round(y + dy * 0.4 + ny * way)}`;
  return `M${x} ${y}Q${middle(1)} ${Math.round(x + dx)} ${Math.round(y + dy)}Q${middle(-1)} ${x} ${y}z`;
};

/** Leaves that hang from one place. */
const spray = (color: number, x: number, y: number, length: number, turns: readonly number[]): Part =>
  patch(css(color), turns.map((turn, index) => blade(x, y, length * (1 - (index % 3) * 0.16), turn)).join(''));

const forest = (count: number, width: number, color: number, bottom: number): Part =>
  many(count, index => {
    // Each stem keeps to the inner part of its own slot, from 0.2 to 0.8, so neighbours do not
    // bunch up. With 20 stems a slot is 36 wide. The gap below narrows for thicker stems: 56 to
    // either side at width 9, but 22 at width 26.
    const x = Math.round(((index + 0.2 + 0.6 * chance()) * 720) / count);
    // The light stands free in the middle.
    return Math.abs(x - 352) < 74 - width * 2 ? all() : stem(x, 0, bottom, width * (0.75 + chance() * 0.5), color);
  });

/** Two stems bow to each other, and hold the lamp between them. */
const bow = (way: 1 | -1): Part => {
  // Mirrors about x = 360: x(-240) is 120 for one stem and 600 for the other, and the tips end at
  // 344 and 376, beside the lamp's cord.
  const x = (value: number) => 360 + value * way;
  const green = shades(0xc6e08a, 0x6aa84a, 0x2f6b3c);
  // The mirror moves the roots of the leaves but not their angles, so the second stem has lists of
  // its own in which each turn is 180 minus the first: 20 becomes 160, and 196 becomes -16. Change
  // both lists together.
  return all(
    form(
      green,
      `${x(-240)},712,28! ${x(-236)},640,26 ${x(-222)},540,23 ${x(-184)},432,19 ${x(-112)},348,14 ${x(-16)},316,8`,
      { ink: 2, shade: 7 },
    ),
    line('#2c5c34', [690, 620, 540].map(y => `M${x(-262)} ${y}Q${x(-246)} ${y + 5} ${x(-226)} ${y}`).join(''), 3),
    spray(0x4f9a4a, x(-196), 452, 92, way === 1 ? [20, 48, 78, 160, 196] : [160, 132, 102, 20, -16]),
    spray(0x5fae56, x(-112), 342, 78, way === 1 ? [40, 70, 100, 200, 236] : [140, 110, 80, -20, -56]),
  );
};

/**
 * Drawn around its hanging point, which is placed at (360, 318). The mover below has the same
 * point as its joint; if they differed, the lamp would not swing from the top of its cord.
 */
const lamp: Part = at(
  360,
  318,
  {},
  line('#3a2a1c', 'M0 0V84', 3),
  glow(0xffe9a0, 0, 152, 150, 0.75),
  form(shades(0xfff6cc, 0xffcf5c, 0xd9862c), '-30,96! 30,96! 36,152 30,206! -30,206! -36,152', { ink: 2.4, shade: 10 }),
  form(flat(0x2f6b3c), 'M-38 84H38V98H-38zM-38 204H38V218H-38z', { ink: 2.2, shade: 0 }),
  patch('#fffdf0', '0,126 12,156 0,176 -12,156', 0.95),
  line('#b23a2a', 'M0 218v12', 3),
  form(flat(0xb23a2a), 'M-7 230H7L10 262H-10z', { ink: 1.6, shade: 0 }),
);

const stones = Array.from({ length: 30 }, (_, index) => {
  const depth = index / 30;
  // Squaring the depth packs stones near the horizon and spreads them toward the viewer. Stone 15
  // has depth 0.5, so it lies at y 905 and is 35 wide to either side, while stone 0 lies at 700
  // with 12.
  const y = 700 + depth * depth * 820;
  const wide = 12 + depth * 46;
  const x = 352 + (chance() - 0.5) * (70 + depth * 250);
  return `M${Math.round(x - wide)} ${Math.round(y)}a${Math.round(wide)} ${Math.round(wide * 0.34)} 0 1 0 ${Math.round(wide * 2)} 0a${Math.round(wide)} ${Math.round(wide * 0.34)} 0 1 0 ${-Math.round(wide * 2)} 0z`;
});

/**
 * Tufts alternate between x 60 to 230 and 490 to 660, which keeps the path clear. They go down the
 * sheet in order, with blades growing from 14 to 36.5, so nearer tufts cover farther ones.
 */
const tufts = Array.from({ length: 26 }, (_, index) => {
  const left = index % 2 === 0;
  const y = 690 + (index / 26) * 800;
  const x = left ? 60 + chance() * 170 : 490 + chance() * 170;
  return [-118, -98, -80, -62].map(turn => blade(Math.round(x), Math.round(y), 14 + index * 0.9, turn)).join('');
});

const floor: Part = all(
  fade(
    'floor',
    [0xc9dca0, 0x9cc48c, 0x5f9a78, 0x2f6a5c],
    '0,668! 150,640 290,652 360,646 430,652 570,640 720,668! 720,1560! 0,1560!',
  ),
  // The path draws the eye between the two sides.
  fade(
    'path',
    [
      [0xf8f2c8, 0.95],
      [0xe9e8b4, 0.8],
      [0xcfdca6, 0.55],
      [0xa9c795, 0.35],
    ],
    '338,648! 382,648! 420,760 404,900 452,1080 520,1300 560,1560! 150,1560! 210,1300 278,1080 318,900 320,760',
  ),
  scattered(0x7fae86, 0.35, stones),
  scattered(0x2f7a5c, 0.5, tufts),
);

/** 万竹海: two stems bow, and the lamp hangs between them. */
export const bamboo: Ground = {
  back: all(
    fade('sky', [0x2c7c72, 0x6db48e, 0xd7e8ae, pale, pale]),
    shine('light', 0xfffbe0, 360, 470, 300, 420),
    forest(20, 9, 0xb9dcae, 700),
    mist(pale, 620, 130, 0.6),
    forest(13, 17, 0x86c096, 700),
    forest(8, 26, leaf, 720),
    mist(moss, 660, 70, 0.5),
    floor,
    // In front of the fighters they would hide whoever stands at the side.
    stem(28, 0, 1560, 34, 0x1d5548),
    stem(660, 0, 1560, 32, 0x1d5548),
    bow(1),
    bow(-1),
    shine('beam', 0xfffde0, 360, 960, 210, 420, 0.35),
  ),
  life: [{ draw: lamp, joint: [360, 318], seconds: 6, turn: 4 }],
  front: [
    all(spray(night, 46, 90, 210, [14, 34, 58, 84, 112]), spray(0x164a40, 60, 330, 130, [8, 36, 66])),
    all(spray(night, 676, 60, 220, [166, 146, 122, 96, 70]), spray(0x164a40, 664, 420, 120, [172, 140, 112])),
    all(spray(night, 70, 1262, 90, [-100, -70, -44, -20]), spray(night, 116, 1290, 60, [-110, -80, -50])),
    all(spray(night, 640, 1262, 90, [-80, -110, -136, -160]), spray(night, 596, 1290, 60, [-70, -100, -130])),
  ],
};
