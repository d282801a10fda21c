/*
 * Builds the inside of the round tower as one Ground record. Courses, joints and rings are worked
 * out once, on loading, as path strings, and back draws each set with a single line call. The
 * window comes last in back, because its frame and its own sky have to cover the stone courses and
 * the edge of the floor behind them. The lanterns are movers with their joint at y 0, so they
 * swing from the upper edge of the sheet; with 6 and 8 seconds they go out of step, yet both fit
 * the 24-second round.
 */
import { all, at, flat, form, glow, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lane, many, shine } from './parts';

const stone = shades(0xd0cfc4, 0x8f9490, 0x4c5458);
/**
 * The chains in front are laid on patches of this colour, so it has to stay darker than their
 * links or they would vanish.
 */
const night = 0x1a2028;

/** Courses of stone, bent round the inside. */
const courses: string = each(
  13,
  index => `M0 ${20 + index * 54}Q360 ${70 + index * 54 - index * 9} 720 ${20 + index * 54}`,
);
/**
 * Upright joints for 13 courses of four, hence 52. Worked for index 5: row 1, place 1, x 240, sag
 * 44.4, less 8 for the row, which gives M240 110v46.
 */
const joints: string = each(52, index => {
  const [row, place] = [Math.floor(index / 4), index % 4];
  // Odd rows begin 90 further left, half of the 180 between joints, so that joints do not stand
  // above each other from one row to the next.
  const x = (row % 2 ? 60 : 150) + place * 180;
  // A parabola: 50 at the middle of the sheet and 0 at x 0 and 720.
  const sag = 50 * (1 - ((x - 360) / 360) ** 2);
  // The lower the row, the less it sags, by 9 a row at the middle. Row 5 keeps 5 of the 50, and
  // from row 6 on the bend turns upwards, as the courses do.
  const y = 20 + row * 54 + sag - row * 9 * (1 - ((x - 360) / 360) ** 2);
  return `M${x} ${Math.round(y)}v46`;
});

/** The tower has no ground floor, or none that anybody has come back from: below the window are clouds. */
const window: Part = all(
  form(stone, '246,646! 246,390 282,300 360,262 438,300 474,390 474,646!', { shade: 12, ink: 2.2 }),
  fade('out', [0x86c4e8, 0xd4ecf4, 0xffffff], '272,626! 272,396 300,326 360,292 420,326 448,396 448,626!'),
  patch('#ffffff', '272,560! 290,536 320,546 344,520 384,530 404,508 448,530! 448,626! 272,626!', 0.95),
  patch('#b9dcec', '272,598! 310,580 350,592 390,574 448,590! 448,626! 272,626!', 0.7),
  line('#3a4248', 'M360 292V626M272 430H448', 7),
  form(stone, 'M226 634H494L506 662H214z', { shade: 5, ink: 2.2 }),
  // Somebody dries socks here.
  line('#f4ecd8', 'M278 452Q360 474 442 452', 2.4),
  patch('#c8523f', 'M304 459h18v24h14v10h-32z'),
  patch('#e2b458', 'M384 460h18v24h14v10h-32z'),
);

/**
 * One ring for each full 26 units, over a line that reaches down to the foot and fills what is
 * left. A foot of 430 gives 16 rings, the last one centred at y 396; a foot below 26 gives the
 * bare line.
 */
const chain = (x: number, foot: number): Part =>
  all(
    line('#2a3038', `M${x} 0V${foot}`, 3),
    many(Math.floor(foot / 26), index =>
      line(index % 2 ? '#5c666c' : '#8a949a', `M${x - 6} ${index * 26 + 6}a6 10 0 1 0 12 0a6 10 0 1 0-12 0z`, 4),
    ),
  );

/**
 * The foot is a height inside the lantern, not its lower edge: the body reaches from 30 above it
 * to 26 below, and the glow is centred on it. The glow is drawn first so that it shines from
 * behind the body.
 */
const lantern = (x: number, foot: number): Part =>
  all(
    chain(x, foot - 40),
    glow(0xffc060, x, foot, 90, 0.7),
    form(shades(0xffe9a8, 0xf0a84a, 0x9a5a30), `M${x - 20} ${foot - 30}H${x + 20}L${x + 26} ${foot + 26}H${x - 26}z`, {
      shade: 7,
      ink: 2,
      folds: `M${x} ${foot - 30}V${foot + 26}`,
    }),
  );

/**
 * Six ellipses round 360, 1000, flattened to 0.62 so that they seem to lie on the floor. Index 0
 * has the radii 150 and 93. Each is made of two half arcs, because an SVG arc that ends where it
 * starts draws nothing. The outer ones run past the sides of the sheet.
 */
const rings: string = each(6, index => {
  const half = 150 + index * 130;
  return `M${360 - half} 1000a${half} ${Math.round(half * 0.62)} 0 1 0 ${2 * half} 0a${half} ${Math.round(half * 0.62)} 0 1 0 ${-2 * half} 0`;
});

/** 无尽塔: inside the round tower; out of the window there are only clouds, and they lie below. */
export const roundTower: Ground = {
  back: all(
    fade('wall', [0x2f3c46, 0x5a6a70, 0x8c9894, 0x9aa49c, 0x9aa49c]),
    line('#2c363e', courses, 3, 0.45),
    line('#2c363e', joints, 2.4, 0.35),
    shine('day', 0xeafaff, 360, 460, 300, 330, 0.55),
    floor([0xb8bcae, 0x949c94, 0x687478, 0x2f3c48], '0,650! 140,690 360,704 580,690 720,650!'),
    line('#4a555a', rings, 5, 0.22),
    patch('#eefaff', '290,706! 430,706! 520,1010 560,1240! 160,1240! 200,1010', 0.2),
    lane(0xf4fff8, 0.35),
    window,
  ),
  life: [
    { draw: lantern(120, 470), joint: [120, 0], seconds: 6, turn: 1.6 },
    { draw: lantern(600, 430), joint: [600, 0], seconds: 8, turn: 1.6 },
  ],
  front: [
    all(patch(css(night), 'M0 0H110V26H84V200L0 250z'), chain(48, 210)),
    all(patch(css(night), 'M720 0H610V26H636V200L720 250z'), chain(672, 210)),
    form(flat(night), 'M0 1340V1210H60V1250H96V1290H130V1340z', { shade: 0, ink: 0 }),
    all(
      form(flat(night), 'M720 1340V1196H662V1240H624V1284H592V1340z', { shade: 0, ink: 0 }),
      at(
        690,
        1196,
        {},
        patch(css(night), 'M-34 0a16 16 0 1 0 32 0a16 16 0 1 0-32 0zM-6-4l14-10l-2 14z'),
        patch('#ffd98a', 'M-24-6a3 3 0 1 0 .1 0z'),
      ),
    ),
  ],
};
