import { each, oval } from '../shapes';
import { css, mix } from '../svg';
import { type Shades, shades } from '../theme';
import { all, at, cord, form, line, type Part, patch } from './marks';

// What many wear and carry. Colours are the wearer's own.

/** Rows of armour scales within a box; they sag in its middle. It lies `on` a plate, which cuts it off. */
export const scales =
  (left: number, top: number, right: number, bottom: number): Part =>
  pen => {
    const size = pen.isBold ? 26 : 18;
    const rows = Math.ceil((bottom - top) / size);
    const across = Math.ceil((right - left) / size) + 1;
    const row = (index: number) => {
      const start = left - (index % 2) * (size / 2);
      const arcs = Array.from({ length: across }, (_, at) => {
        const fall = Math.round(3 - (6 * at) / across);
        return `c0 ${size * 1.35} ${size} ${size * 1.35 + fall} ${size} ${fall}`;
      });
      return `M${start} ${top + index * size}${arcs.join('')}`;
    };
    return line('#1d2a36', each(rows, row), 1.6, 0.7)(pen);
  };

/** A string of beads along a part of an oval, from one angle to another; 90 is its lowest place. */
export function beads(
  color: string,
  x: number,
  y: number,
  wide: number,
  high: number,
  size = 6.6,
  from = 0,
  to = 180,
): Part {
  const count = Math.max(Math.round(((wide + high) * Math.PI * (to - from)) / 360 / (size * 2.3)), 2);
  return all(
    ...Array.from({ length: count + 1 }, (_, index): Part => {
      const angle = ((from + ((to - from) * index) / count) * Math.PI) / 180;
      const [left, top] = [x + Math.cos(angle) * wide, y + Math.sin(angle) * high];
      const bead = oval(left, top, size);
      return all(
        patch(color, bead),
        line('#2a1f26', bead, 1.8),
        patch('#fff3d6', oval(left - 2, top - 2, size / 4), 0.8),
      );
    }),
  );
}

/** A thing that reaches down to the ground. It is shorter in a fight, where its bearer is drawn smaller. */
export const grounded =
  (ground: number, draw: (bottom: number) => Part): Part =>
  pen =>
    draw(pen.isBold ? ground * 0.66 : ground)(pen);

/** A pole that stands on the ground, held at (0, 0), drawn upright. */
export const shaft = (wood: Shades, top: number, bottom: number, width = 12): Part =>
  grounded(bottom, end => {
    const [side, foot] = [width / 2, width / 2 + 3];
    return all(
      form(wood, `M${-side} ${top}H${side}V${end}H${-side}z`, { shade: 4, ink: 2.2 }),
      form(iron, `M${-foot} ${end - 20}H${foot}V${end}H${-foot}z`, { shade: 4, ink: 2 }),
    );
  });

const iron: Shades = { light: 0xfff0b8, base: 0xdfa944, deep: 0x94601f };

/** The crossed collar of nearly every robe: (0, 0) is the hollow of the throat, `fall` the way down to the belt. */
export const collar = (cloth: Shades, trim: string, fall = 130): Part =>
  all(
    form(cloth, `M-28-8C-22 18-10 42 6 60L16 38C4 26-8 12-16-14z`, { ink: 1.8, shade: 0 }),
    form(cloth, `M32-8C30 40 10 ${fall * 0.7} -24 ${fall}L-38 ${fall - 6}C-6 ${fall * 0.64} 16 34 20-14z`, {
      ink: 1.8,
      shade: 5,
    }),
    line(trim, `M27-4C24 40 4 ${fall * 0.68}-30 ${fall - 5}`, 2.6),
  );

/** A tall boot that points to the left; (0, 0) is the sole below the ankle. */
export const boot = (leather: Shades, trim = '#e2b458'): Part =>
  all(
    form(
      leather,
      'M-28-128C-26-88-18-66-22-50C-30-34-52-32-68-22C-78-16-76-4-72 0H20C24-14 24-28 20-40C20-66 26-88 28-128z',
      {
        shade: 'M2-138C6-78-4-38-34-22C-54-14-64-8-74 4H36V-138z',
        shine: 'M-16-74C-12-62-11-54-16-44C-6-52-5-64-9-72z',
      },
    ),
    line('#f4ecd8', 'M-72-2H20', 4.4),
    line(trim, 'M-24-88C-8-80 10-80 24-88M-22-79C-6-71 10-71 23-79', 2.4),
  );

/** A low cloth shoe that points to the left, with a stocking as high as `long`; (0, 0) is the sole below the ankle. */
export const shoe = (cloth: Shades, stocking: Shades, long = 70): Part =>
  all(
    form(stocking, `M-16${-long}C-16-60-20-38-30-26L18-20C20-40 18-60 18${-long}z`, { ink: 2.2, shade: 10 }),
    form(cloth, 'M-34-28C-46-22-62-20-68-12C-72-6-70 0-66 0H20C26-10 25-24 20-34C6-16-22-16-34-28z', {
      shade: 'M8-40C4-20-10-10-40 2H30V-40z',
      shine: 'M-60-12C-50-18-42-20-34-22C-42-14-50-12-60-12z',
    }),
    line('#f4ecd8', 'M-66-2H21', 4),
  );

/** The outline of fur, wool or foam round a ring of places, clockwise: '10,20 60,20 60,80'. */
export function fluffy(ring: string, size = 16): string {
  const places = ring.split(/\s+/).map(place => place.split(',').map(Number));
  const arcs = places.flatMap(([x, y], index) => {
    const [nextX, nextY] = places[(index + 1) % places.length];
    const count = Math.max(Math.round(Math.hypot(nextX - x, nextY - y) / size), 1);
    const [across, down] = [(nextX - x) / count, (nextY - y) / count].map(value => Math.round(value * 10) / 10);
    const reach = Math.round(Math.hypot(across, down) * 5.6) / 10;
    return Array.from({ length: count }, () => `a${reach} ${reach} 0 0 1 ${across} ${down}`);
  });
  return `M${places[0].join(' ')}${arcs.join('')}z`;
}

/**
 * Something round, such as a gourd, with its middle at (x, y). It keeps its shape though bodies are drawn shorter in a
 * fight.
 */
export const round =
  (x: number, y: number, ...parts: readonly Part[]): Part =>
  pen =>
    pen.within({ a: 1, b: 0, c: 0, d: pen.isBold ? 0.92 / 0.7 : 1, tx: x, ty: y }, () => all(...parts)(pen));

/** A feather that grows upwards from (0, 0); `wide` is half of its width, and its tip bends to the right by `bend`. */
export function feather(color: Shades, long: number, wide: number, bend = 0): Part {
  const barbs = Math.max(Math.round(long / 110), 3);
  const spot = (part: number, across: number) =>
    `${Math.round(bend * part ** 2 + across * wide)},${Math.round(-long * part)}`;
  const width = (part: number) => Math.sin(Math.PI * part ** 0.75) ** 0.6;
  const steps = Array.from({ length: barbs }, (_, index) => 0.1 + (0.78 * (index + 0.5)) / barbs);
  const side = (way: number) =>
    steps.flatMap(part => [
      spot(part, way * width(part)),
      `${spot(part + 0.38 / barbs, way * width(part) * 1.02)}!`,
      `${spot(part + 0.36 / barbs, way * width(part) * 0.74)}!`,
    ]);
  const quill = [0, 0.3, 0.6, 0.9].map(part => spot(part, 0)).join(' ');
  const lines = steps
    .slice(1)
    .flatMap(part => [-1, 1].map(way => `${spot(part - 0.12, 0)} ${spot(part, way * 0.7 * width(part))}`));
  return all(
    form(color, `0,0! ${side(-1).join(' ')} ${spot(1, 0)}! ${side(1).reverse().join(' ')}`, {
      shade: `${quill} ${2 * wide + bend},${-long}! ${2 * wide},0!`,
      shadeOpacity: 0.2,
      folds: lines.join(' / '),
    }),
    cord('#fffdf2', `${spot(-0.1, 0)} ${quill}`, Math.max(wide / 10, 2)),
  );
}

/** A sealed letter, 84 wide; (0, 0) is its middle. */
export const letter = (paper: Shades): Part =>
  all(
    form(paper, '-42,-25! 0,-30 42,-24! 40,0 43,25! 0,28 -42,26! -39,0', {
      ink: 2.2,
      shade: 6,
      folds: '-42,-25! 0,6! 42,-24!',
    }),
    patch('#c23f2f', oval(0, 4, 8)),
    line('#2a1f26', oval(0, 4, 8), 1.8),
  );

/** Parts that are held one way in the illustration, and turned by this many degrees in a fight. */
export const readied =
  (turn: number, ...parts: readonly Part[]): Part =>
  pen =>
    at(0, 0, { turn: pen.isBold ? turn : 0 }, ...parts)(pen);

/** A bare foot that points to the left; (0, 0) is the sole below the ankle. With straw it wears a sandal. */
export const foot = (skin: Shades, straw?: Shades, long = 70): Part =>
  all(
    form(
      skin,
      `M-15${-long}C-14-52-18-38-30-30C-42-24-60-22-66-14C-71-7-70 0-64 0H14C24-6 24-24 18-36C15-50 16-60 17${-long}z`,
      { ink: 2.2, shade: 8, folds: 'M-64-8q8 0 9 7M-52-11q8 0 9 9M-41-13q8 0 9 10' },
    ),
    straw
      ? all(
          cord(css(straw.base), '-52,-22 -42,-12 -26,-4 / -20,-34 -30,-18 -44,-6 / -22,-40 0,-32 19,-36', 4),
          form(straw, 'M-74-9H23V1H-70z', { ink: 2, shade: 0 }),
        )
      : all(),
  );

/** The shaven top of a head, drawn over its face: `wide` is half of the face's width, `stubble` how blue it gleams. */
export function scalp(skin: Shades, wide = 46, high = 84, stubble = 0.3): Part {
  const tone = (color: number) => mix(color, 0x7d8a9c, stubble);
  const tones = shades(tone(skin.light), tone(skin.base), tone(skin.deep));
  const above = (part: number) => -20 - (high - 20) * part;
  const side = [
    [-wide, -22],
    [-wide * 0.92, above(0.5)],
    [-wide * 0.57, above(0.88)],
    [wide * 0.04, -high],
    [wide * 0.65, above(0.88)],
    [wide * 0.98, above(0.5)],
    [wide + 0.5, -15],
  ].join(' ');
  const hairline = `${wide * 0.93},-22 ${wide * 0.76},-32 ${wide * 0.3},-38 ${-wide * 0.25},-38 ${-wide * 0.74},-33`;
  return all(
    pen => patch(pen.ink(tones), `${side}! ${hairline}`)(pen),
    patch(
      '#fffdf2',
      `${-wide * 0.78},-48 ${-wide * 0.5},${18 - high} ${wide * 0.1},${9 - high} ${-wide * 0.36},${26 - high}`,
      0.5,
    ),
    pen => line('#2a1f26', side, pen.isBold ? 3.2 : 2.3)(pen),
  );
}

/** An ear with the long lobe of those who listen. Draw it first, then the face. */
export const longEar = (skin: Shades): Part =>
  form(skin, '42,-8 54,-14 63,-2 60,18 63,36 58,50 49,46 45,30 40,20', {
    ink: 2,
    shade: 0,
    folds: '50,0 56,4 51,16 / 51,24 55,36',
  });

/** A fire that burns upwards from (0, 0), 114 high. */
export const fire = (color: Shades): Part =>
  form(color, '0,2 -28,-6 -38,-34 -26,-60 -28,-84! -10,-72 -2,-88 2,-114! 14,-90 20,-66 30,-80! 38,-50 34,-18 20,-2', {
    line: '#8f2c1c',
    ink: 2.2,
    shade: 0,
    on: patch('#fff0b0', '0,-2 -16,-10 -20,-30 -8,-46 -4,-68! 8,-48 18,-30 14,-10'),
  });

/** A band round the wrist of a `fist`, drawn over it: it hides where a bare forearm begins. */
export const cuff = (cloth: Shades): Part =>
  form(cloth, '42,-12! 60,-11! 62,32! 44,30!', { ink: 2.2, shade: 5, folds: '50,-8 52,26' });

/** The throat between chin and collar; (0, 0) is the hollow that a `collar` begins at. */
export const throat = (skin: Shades, x: number, y: number, scale = 1): Part =>
  at(
    x,
    y,
    { scale },
    form(skin, '-17,-54 -15,-22 -34,-6 0,46! 34,-6 18,-22 20,-54', {
      ink: 2,
      shade: 'M-30-60H30V-26C12-8-10-8-30-30z',
      shadeOpacity: 0.2,
    }),
  );

/** The flat crown of emperors, with strings of pearls in front and behind; (0, 0) is the middle of the face. */
export function boardCrown(cloth: Shades, pearl: Shades): Part {
  const strings = (places: readonly (readonly [x: number, top: number, bottom: number])[]) =>
    all(
      line('#2a1f26', places.map(([x, top, bottom]) => `M${x} ${top}V${bottom}`).join(''), 2.4),
      form(
        pearl,
        places
          .flatMap(([x, top, bottom]) => [1, 0.62, 0.24].map(part => oval(x, top + (bottom - top) * part, 5.4)))
          .join(''),
        { ink: 1.6, shade: 0 },
      ),
    );
  return all(
    strings([
      [100, -112, -34],
      [116, -118, -44],
    ]),
    form(cloth, '-48,-40! -42,-94! 42,-94! 52,-36! 0,-52', { shade: 12, hem: '-48,-42! 0,-54 52,-38!', hemWidth: 14 }),
    form(iron, '-60,-70! 66,-78! 66,-70! -60,-62!', { ink: 2, shade: 0 }),
    form(cloth, '-118,-94! -74,-124! 128,-124! 90,-94!', { ink: 2.2, shade: 0 }),
    form(iron, '-118,-94! 90,-94! 128,-124! 128,-114! 90,-82! -118,-82!', { ink: 2.2, shade: 0 }),
    strings([
      [-110, -82, -8],
      [-88, -82, -14],
      [-66, -82, -26],
      [-42, -82, -44],
      [-18, -82, -48],
      [6, -82, -48],
      [30, -82, -44],
      [54, -82, -34],
      [78, -82, -18],
    ]),
  );
}
