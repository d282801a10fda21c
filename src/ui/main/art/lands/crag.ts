import { chances } from '#art/chance';
import type { Mood } from '#art/scenes/moods';
import { at } from '#art/shapes';
import { css, linear, mix, path } from '#art/svg';

/** The folds of a cliff from the outside in: where each begins, its half width, and how far below the top. */
const folds = [
  [-142, 30, 96],
  [146, 28, 124],
  [-104, 28, 10],
  [106, 26, 12],
  [-62, 32, 8],
  [64, 32, 8],
  [0, 42, 8],
  [-96, 24, 150],
  [52, 28, 190],
];

const DEPTH = 470;
const TURF =
  'M-132 0C-120-24 120-24 132 0C136 14 122 18 114 32C104 22 92 28 80 42C66 28 50 34 36 32C22 48 4 34-10 34C-26 50-44 34-58 30C-72 44-88 30-98 24C-116 30-138 16-132 0z';

/** A pillar of rock that rises out of the mist; its level top lies around (x, y). */
export function crag(x: number, y: number, scale: number, { ink, mist, pine }: Mood, top: number): string {
  const id = `c${x}_${y}`;
  const next = chances(x * 7 + y);
  const rock = mix(ink[1], ink[2], 0.25);
  const dark = mix(ink[2], 0x0a1416, 0.3);
  const down = `gradientUnits="userSpaceOnUse" x2="0" y2="${DEPTH}"`;
  const fold = ([middle, half, from]: readonly number[]) => {
    const bend = from + 70 + next() * 90;
    const lean = middle * 0.22;
    const edge = (side: number) =>
      `${middle + side * half} ${from + 16}L${middle + side * (half + 4) + lean * 0.2} ${bend}l${side * 8} 14L${middle + side * half * 1.4 + lean} ${DEPTH}`;
    const crown = `M${middle - half} ${from + 16}Q${middle} ${from - 22} ${middle + half} ${from + 16}`;
    const outline = `${crown}L${edge(1)}H${middle - half * 1.4 + lean}L${middle - half - 12 + lean * 0.2} ${bend + 44}l8-14z`;
    return (
      path(outline, `fill="url(#${id})" stroke="url(#${id}s)" stroke-width="1.6"`) +
      path(`M${edge(1)}H${middle + lean}L${middle + half * 0.3} ${bend - 20}z`, `fill="url(#${id}s)" opacity=".36"`) +
      path(`${crown}q${-half * 0.5} 12 ${-half} -2q${-half * 0.5} 16 ${-half} 2z`, `fill="${css(mix(pine, top, 0.3))}"`)
    );
  };
  return (
    `<defs>${linear(id, [mix(rock, 0xffffff, 0.14), mix(rock, mist, 0.25), [mix(rock, mist, 0.62), 0.9], [mist, 0]], down)}` +
    `${linear(`${id}s`, [dark, [dark, 0.6], [dark, 0.08], [dark, 0]], down)}</defs>` +
    at(
      x,
      y,
      scale,
      folds.map(fold).join('') +
        path(TURF, `fill="${css(mix(pine, top, 0.3))}" stroke="${css(dark)}" stroke-width="1.6"`) +
        `<ellipse rx="126" ry="23" fill="${css(top)}"/>`,
    )
  );
}
