/*
 * Builds a shaft that opens towards the viewer: pale walls near the middle first, then darker ones
 * further out, painted over them. Mist and floor follow and soften the feet of the walls, and the
 * crystals come last so that the haze does not pale them. The light and its beam are left out of
 * the back, since they fade and turn on joints of their own.
 */
import { all, at, form, glow, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';
import type { Ground } from './Ground';
import { fade, floor, lying, many, mist, scattered, shine } from './parts';

const ice = shades(0xf4fbff, 0xa9cfe6, 0x4f86b4);
/**
 * The first is for the crack in the floor, the second for the dark masses in front.
 */
const [deep, night] = [0x1d3f63, 0x0f2540];

/** Walls of ice stand on both sides; their edges are straight, and each has one pale face. */
const wall = (color: number, way: 1 | -1, reach: number, seed: number): Part =>
  many(7, index => {
    // Turns a distance from the middle into a place on the sheet, so one formula serves both
    // sides: 112 becomes 248 with way -1 and 472 with way 1.
    const x = (value: number) => Math.round(360 + way * value);
    // Slabs start 52 apart and are 58 to 91 wide, so each overlaps the next and no sky shows
    // between them. With seed 5 and reach 112, the second runs from 164 to 227 and the third
    // starts at 216.
    const [from, width] = [reach + index * 52, 58 + ((index * seed) % 34)];
    // Remainders make the feet uneven but the same on every drawing: with seed 5 they begin 650,
    // 685, 674.
    const foot = 650 + ((index * seed * 7) % 46);
    return all(
      patch(
        css(color),
        `M${x(from)} 0L${x(from + width)} 0L${x(from + width + 14)} ${foot}L${x(from + 10)} ${foot + 24}z`,
      ),
      patch(
        '#f4fbff',
        `M${x(from)} 0L${x(from + 12)} 0L${x(from + 22)} ${foot + 10}L${x(from + 10)} ${foot + 24}z`,
        0.32,
      ),
    );
  });

/**
 * A closed path standing on y, so several can be joined into one patch. Only the top moves with
 * lean: a shard 128 high at x 128 stands on 97 to 161, and a lean of -16 puts its tip at about
 * 104.
 */
const shard = (x: number, y: number, high: number, lean: number): string =>
  `M${x - high * 0.24} ${y}L${x + lean - high * 0.06} ${y - high}L${x + lean + high * 0.1} ${y - high * 0.86}L${x + high * 0.26} ${y}z`;

/** Far above, where the snow comes from, somebody has left a light on. */
const light: Part = all(
  glow(0xfff2c0, 360, 196, 150, 0.9),
  at(
    360,
    196,
    { scale: 0.5 },
    form(shades(0xffffff, 0xffe9a8, 0xe0a850), '-20,-30! 20,-30! 26,0 20,30! -20,30! -26,0', { shade: 5, ink: 3 }),
  ),
);

/**
 * On each side the small shard comes second and 10 lower, so it covers the foot of the tall one
 * and looks nearer. The floor between about x 195 and 532 stays free.
 */
const crystals: Part = all(
  form(ice, shard(128, 716, 128, -16), { shade: 10, ink: 1.8 }),
  form(ice, shard(176, 726, 74, 12), { shade: 8, ink: 1.8 }),
  form(ice, shard(596, 716, 138, 18), { shade: 10, ink: 1.8 }),
  form(ice, shard(548, 726, 66, -10), { shade: 8, ink: 1.8 }),
);

/** 白螭雪渊: a shaft of ice with a light far above; the snow falls upwards. */
export const abyss: Ground = {
  back: all(
    fade('sky', [0x2b5c92, 0x6fa6cf, 0xc9e4f2, 0xeaf6fa, 0xeaf6fa]),
    shine('shaft', 0xffffff, 360, 260, 170, 560),
    wall(0x7fb0d4, -1, 112, 5),
    wall(0x7fb0d4, 1, 112, 3),
    wall(0x4f86b4, -1, 196, 3),
    wall(0x4f86b4, 1, 196, 5),
    mist(0xf4fbff, 640, 90, 0.85),
    floor([0xe6f3f8, 0xb9d9e8, 0x86b4d0, 0x47749c], '0,688! 160,676 360,682 560,676 720,688!'),
    // A crack runs towards the light, and branches under the feet.
    patch(
      css(deep),
      'M352 684L366 684L358 760L376 850L356 940L382 1060L352 1190L392 1330L360 1470L330 1470L366 1330L334 1190L362 1060L340 940L360 850L346 760zM360 940L250 1000L170 990L252 1014zM374 1060L486 1110L580 1096L484 1124zM356 1190L226 1256L130 1250L228 1272z',
      0.28,
    ),
    scattered(
      0xffffff,
      0.4,
      lying(
        3,
        24,
        (x, y, half) =>
          `M${x - half} ${y}L${x + half * 0.2} ${y - half * 0.2}L${x + half} ${y + half * 0.06}L${x - half * 0.1} ${y + half * 0.16}z`,
      ),
    ),
    crystals,
  ),
  life: [
    { draw: light, joint: [360, 196], seconds: 6, fade: 0.3 },
    {
      draw: patch('#ffffff', 'M326 210L394 210L470 690L250 690z', 0.16),
      joint: [360, 210],
      seconds: 8,
      turn: 3,
      fade: 0.5,
    },
  ],
  front: [
    patch(css(night), 'M0 0H128L96 190L70 60L54 300L30 110L12 420L0 430zM16 430L40 520L0 640z'),
    patch(css(night), 'M720 0H588L622 230L650 70L668 340L690 120L708 400L720 410z'),
    all(
      patch(css(night), `${shard(30, 1330, 190, 16)}${shard(96, 1330, 120, 26)}${shard(6, 1330, 130, -10)}`),
      patch('#6fa6cf', 'M42 1150L54 1166L50 1300L36 1300z', 0.5),
    ),
    all(
      patch(css(night), `${shard(692, 1330, 200, -20)}${shard(624, 1330, 110, -22)}${shard(718, 1330, 120, 8)}`),
      patch('#6fa6cf', 'M672 1140L684 1160L690 1300L678 1300z', 0.5),
    ),
  ],
};
