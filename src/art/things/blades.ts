/*
 * Draws the weapons of the trades, each as a function that made calls with a Finish. The finish
 * supplies the colours (metal, cloth, trim), the sign to put on the weapon and the number fine,
 * which picks shapes out of tables and widens some parts. Those tables have four entries, so fine
 * has to be a whole number from 0 to 3. Most weapons are drawn upright round (0, 0), with the hilt
 * there and the tip at negative y, and are then moved and turned as a whole by at. Pieces are
 * listed back to front.
 */
import { all, at, cord, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { css } from '../svg';
import { type Finish, made, since, tint } from './origins';
import { disc, ivory, jade, solid, steam, type Things, tassel } from './parts';

// What each trade fights with.

/** The half of a blade that the light doesn't reach. */
const turned = { shade: 'M0 40V-120H40V40z', shadeOpacity: 0.42 } as const;

/**
 * A grip ten units wide, with two slanting light strokes that start 7 and 13 below its upper end.
 * The second ends 16 below it, so a grip shorter than that would have a stroke hanging out. From 4
 * to 24 the strokes run from 11 to 14 and from 17 to 20.
 */
const wrapped = ({ cloth }: Finish, from: number, to: number): Part =>
  all(
    solid(cloth, `M-5 ${from}H5V${to}H-5z`, { shade: 3 }),
    line(css(cloth.light), `M-3 ${from + 7}L4 ${from + 10}M-3 ${from + 13}L4 ${from + 16}`, 1.8),
  );

/**
 * Outlines of the long sword, indexed by fine. They are symmetrical about x = 0, and must stay so:
 * the shade in turned begins exactly there and darkens the right half. The foot is at y 0, where
 * the guard covers it, and the tip is at -94, -94, -96 and -98.
 */
const edges = [
  'M-8.500 0L-8-72L0-94L8-72L8.500 0z',
  'M-8.500 0V-8L-13-14L-8.500-22L-8-72L0-94L8-72L8.500-22L13-14L8.500-8V0z',
  'M-9 0V-8L-15-12L-10-24L-7-30L-9-70L0-96L9-70L7-30L10-24L15-12L9-8V0z',
  'M-9 0C-14-12-6-22-8-34C-14-46-5-54-8-66C-11-80-3-88 0-98C3-88 11-80 8-66C5-54 14-46 8-34C6-22 14-12 9 0z',
];

/**
 * Indexed by fine like the blades, and drawn round the same (0, 0), so that guard and blade meet
 * without any offset. The outer points rise with each step, from y -5 to -12, -18 and -22. The
 * long sword draws them at 0.88 of this size.
 */
const guards = [
  'M-19-5C-22 0-21 4-18 5H18C21 4 22 0 19-5z',
  'M-24-12C-18-6-9-4 0-4C9-4 18-6 24-12C23-2 15 6 8 6H-8C-15 6-23-2-24-12z',
  'M-28-18C-21-7-10-4 0-4C10-4 21-7 28-18C28-4 17 7 8 7H-8C-17 7-28-4-28-18z',
  'M-29-22C-22-8-10-4 0-4C10-4 22-8 29-22C31-10 26-3 21 0L26 5C17 11 8 8 0 8C-8 8-17 11-26 5L-21 0C-26-3-31-10-29-22z',
];

/** Rings round the rod; on finer ones they have corners. */
const rings = (fine: number): string => {
  // Half the width and half the height of a ring. The rod is 8.5 to either side, so rings stand
  // out by 2.5 at fine 0 (wide 11) and by 7 at fine 3 (wide 15.5).
  const [wide, high] = [11 + fine * 1.5, fine < 2 ? 2.6 : 4];
  // Four six-cornered rings, 16 apart, in one path. Joining without a separator works because each
  // piece starts with an absolute M and closes with z. At fine 0 the first is M-11 -13L-8
  // -15.6H8L11 -13L8 -10.4H-8z. The topmost reaches y -65 at most and so stays below the cap,
  // which begins at -76.
  return [-13, -29, -45, -61]
    .map(y => `M${-wide} ${y}L${3 - wide} ${y - high}H${wide - 3}L${wide} ${y}L${wide - 3} ${y + high}H${3 - wide}z`)
    .join('');
};

/**
 * Points upwards from (0, 0) and turns about that point, so that all feathers of a fan spring from
 * one place. The width is not half itself: it is where the control points lie, and the curve gets
 * three quarters as far, 12.75 for a half of 17. The coloured tip and the dot are fractions of
 * long, so they move along when a feather is shorter.
 */
const feather = (finish: Finish, turn: number, long: number, half: number): Part =>
  at(
    0,
    0,
    { turn },
    solid(
      ivory,
      `M0-4C${-half} ${-long * 0.3} ${-half} ${-long * 0.8} 0 ${-long}C${half} ${-long * 0.8} ${half} ${-long * 0.3} 0-4z`,
      {
        shade: 3,
        on: patch(tint(finish.cloth), `M-30 ${-long - 4}H30V${-long * 0.74}Q0 ${-long * 0.56}-30 ${-long * 0.74}z`),
      },
    ),
    since(2, finish, patch(tint(finish.trim), oval(0, -long * 0.8, 3.4))),
  );

/** It sits where the ruler has been, and nothing there may move. */
const snail = (shell: Finish['trim']): Part =>
  all(
    line('#2a1f26', 'M-15-11L-20-20M-12-12L-12-22', 2.6),
    solid(ivory, 'M-21-4C-23-14-13-17-11-10C-9-5-2-6 2-6H16C23-4 22 2 17 2H-16C-20 2-21 0-21-4z', { shade: 0 }),
    disc(shell, 5, -12, 12, 12, { shade: 4 }),
    line('#2a1f26', 'M5-11Q10-14 9-8Q3-3-1-9Q0-18 9-18', 2),
  );

/**
 * Where a weapon is drawn at a slant, its sign is turned back by the same angle (45 against -45,
 * 17 against -17) and so stands upright. Change both angles together.
 */
export const blades = {
  /** The sword is straight; its sheath need not be. */
  straightSword: made(
    finish =>
      all(
        solid(finish.cloth, '15,74,16! 16,53,16 29,34,16 49,21,16 70,16,16!', { shade: 5 }),
        solid(finish.trim, '15,80,20! 15,69,20!', { shade: 2 }),
        solid(finish.trim, '63,18,20! 74,15,20!', { shade: 2 }),
        at(
          46,
          73,
          { turn: 45 },
          solid(finish.metal, 'M-9 0V-28L-4-32L-9-36V-60L0-74L9-60V0z', turned),
          wrapped(finish, 4, 24),
          solid(finish.trim, 'M-18-5H18V5H-18z', { shade: 4 }),
          disc(finish.trim, 0, 28, 6.5),
        ),
        at(32, 35, { scale: 1.1 }, finish.sign),
      ),
    5,
  ),

  longSword: made(finish =>
    all(
      since(1, finish, cord(tint(finish.cloth), 'M17 95Q5 84 14 72T10 50', 4)),
      since(2, finish, cord(tint(finish.cloth), 'M17 95Q12 82 22 74T22 56', 4)),
      at(
        38,
        74,
        { turn: 45 },
        solid(finish.metal, edges[finish.fine], turned),
        line(css(finish.trim.light), 'M0-12V-68', 2.2),
        wrapped(finish, 4, 28),
        at(0, 0, { scale: 0.88 }, solid(finish.trim, guards[finish.fine])),
        disc(finish.trim, 0, 31, 6),
        at(0, 0, { turn: -45, scale: 0.8 }, finish.sign),
      ),
    ),
  ),

  /** It has no edge: it is for arguments. */
  ironRod: made(finish =>
    at(
      72,
      72,
      { turn: -45 },
      solid(finish.metal, 'M-8.500 0V-78H8.500V0z', turned),
      solid(finish.trim, rings(finish.fine), { ink: 2.2, shade: 3 }),
      solid(finish.trim, 'M-9-76H9L13-82L9-91H-9L-13-82z', { shade: 3 }),
      wrapped(finish, 4, 28),
      disc(finish.trim, 0, 1, 18 + finish.fine * 2, 8),
      disc(finish.trim, 0, 31, 7),
      at(0, 0, { turn: 45, scale: 0.9 }, finish.sign),
    ),
  ),

  /** For herbs, and for those who don't do as the doctor says. */
  pestle: made(finish =>
    all(
      disc(finish.trim, 56, 54, 38, 10, { shade: 0 }),
      patch('#33222b', oval(56, 55, 31, 6)),
      at(66, 58, { turn: 38 }, solid(jade, 'M0 0C-9-8-9-22 0-32C9-22 9-8 0 0z', { shade: 4 })),
      at(74, 60, { turn: 66 }, solid(jade, 'M0 0C-8-7-8-18 0-26C8-18 8-7 0 0z', { shade: 4 })),
      at(
        60,
        58,
        { turn: -30 },
        solid(finish.metal, 'M-6 6V-30C-12-36-11-50-5-54H5C11-50 12-36 6-30V6z', { shade: 4 }),
        at(0, -42, { turn: 24 }, solid(ivory, 'M-12-3.500H12V3.500H-12z', { ink: 1.8, shade: 0 })),
      ),
      since(3, finish, steam(66, 34)),
      since(2, finish, ...[15, 97].map(x => cord(tint(finish.trim), oval(x, 68, 6), 3))),
      solid(finish.trim, finish.fine > 0 ? 'M34 84L28 101H40L46 90H66L72 101H84L78 84z' : 'M38 88H74V98H38z'),
      solid(finish.cloth, 'M18 54Q56 74 94 54C95 78 82 90 70 93H42C30 90 17 78 18 54z', { shade: 9 }),
      cord(tint(finish.trim), 'M18 54Q56 74 94 54', 4 + finish.fine),
      at(56, 79, { scale: 0.95 }, finish.sign),
    ),
  ),

  /** It measures sky and earth. */
  lawRuler: made(finish =>
    at(
      66,
      59,
      { turn: -17, scale: 0.92 },
      at(-17, -6, { turn: -90, isMirrored: true, scale: 1.1 }, snail(finish.trim)),
      since(1, finish, tassel(0, 41, 15, finish.cloth, 17)),
      solid(finish.metal, 'M-14-46H14V42H-14z', { shade: 5 }),
      line('#2a1f26', 'M13-30H0M13-21H5M13-12H0M13-3H5M13 6H0', 2.6),
      patch(tint(finish.cloth), [-30, -12].map(y => oval(-7, y, 3)).join('')),
      solid(finish.trim, 'M-17 34H17V44H-17z', { shade: 3 }),
      solid(
        finish.trim,
        finish.fine > 1 ? 'M-18-38C-28-44-22-56-12-52C-8-62 8-62 12-52C22-56 28-44 18-38z' : 'M-17-48H17V-38H-17z',
        { shade: 3 },
      ),
      since(3, finish, solid(finish.trim, 'M14-26L25-18L14-10zM14 0L25 8L14 16z', { shade: 2 })),
      at(0, 20, { turn: 17, scale: 1.1 }, finish.sign),
    ),
  ),

  /** One wave wakes friends, two give foes a cold. */
  featherFan: made(finish => {
    // Odd counts give a middle feather that stands straight. The count must be more than one,
    // since the spacing divides by count - 1.
    const count = [5, 7, 7, 9][finish.fine];
    // Narrower as the count goes up, because more feathers share the same spread.
    const half = [17, 13, 13, 10.5][finish.fine];
    // Spreads the feathers evenly from -64 to 64 degrees. Five of them stand at -64, -32, 0, 32
    // and 64.
    const turns = Array.from({ length: count }, (_, index) => (index / (count - 1) - 0.5) * 128);
    // The outermost feathers are drawn first and the middle one last, so that it lies on top and
    // both sides overlap alike. Feathers get shorter towards the sides: 67 in the middle, about 60
    // at 32 degrees, about 53 at 64. The handle comes after them and hides where they meet.
    return at(
      56,
      80,
      { turn: -7 },
      ...turns
        .toSorted((one, other) => Math.abs(other) - Math.abs(one))
        .map(turn => feather(finish, turn, 67 - Math.abs(turn) * 0.22, half)),
      since(1, finish, tassel(0, 18, 14, finish.cloth, 7)),
      solid(finish.trim, 'M-4 0H4L5 24H-5z', { shade: 3 }),
      since(3, finish, solid(finish.trim, 'M-22-8C-14-4-12 8 0 12C12 8 14-4 22-8C20-18 8-16 0-12C-8-16-20-18-22-8z')),
      at(0, -1, { turn: 7 }, finish.sign),
    );
  }),
} satisfies Things;
