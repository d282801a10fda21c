/*
 * Paints terraced hills at sunset in a dust storm, in one of two moods, and separately a cart
 * whose bronze figure points the way. The landscape is built from far to near, with a veil of mist
 * after each of the first four slopes. Distance is shown by mixing the earth colours with dust,
 * much at the back and none in the front slope. Steps of a slope are one edge drawn again lower
 * down, with growing distances of 27, 37 and 47 and fading lines.
 */
import { fade, many, mist, puddle, ridge, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { css, mix } from '../svg';
import { shades } from '../theme';

/**
 * The mouth, the raised arm and the folds at the belt use the darkest or a fixed tone as text
 * values, so check them when this changes.
 */
const bronze = shades(0xc8e8c0, 0x689a78, 0x28503f);
const wood = shades(0xd99a62, 0x8f5636, 0x4a2a22);

interface Storm {
  /**
   * Needs at least two colours, because the second one is mixed with dust for the distant ridge.
   */
  readonly sky: readonly number[];
  /**
   * The order counts: slope and stepped unpack it by position, light for edges and deep for
   * shadows.
   */
  readonly earth: readonly [light: number, base: number, deep: number];
  readonly dust: number;
}

/**
 * With satisfies each entry is checked against Storm while the names stay known, so yellowTerraces
 * accepts exactly these names and a new entry is allowed at once.
 */
const storms = {
  usual: { sky: [0xa8583c, 0xe8944a, 0xffcc74, 0xffe8b0], earth: [0xffdc90, 0xdca44e, 0x9a6232], dust: 0xffe6ac },
  hard: { sky: [0x3a1224, 0x84283a, 0xd8583c, 0xffa858], earth: [0xf0a070, 0xb0583c, 0x642a30], dust: 0xffa070 },
} satisfies Record<string, Storm>;

/**
 * The hub is at x, 300 and the radius is 36, so the wheels at 310 and 410 leave 28 between them.
 */
const wheel = (x: number): Part =>
  all(
    form(wood, `M${x - 36} 300a36 36 0 1 0 72 0a36 36 0 1 0-72 0z`, { shade: 6, ink: 2.6 }),
    patch('#e8b070', `M${x - 25} 300a25 25 0 1 0 50 0a25 25 0 1 0-50 0z`),
    line('#4a2a22', `M${x} 270V330M${x - 30} 300H${x + 30}M${x - 21} 279L${x + 21} 321M${x + 21} 279L${x - 21} 321`, 4),
  );

/** Its figure always shows the way. For nine dynasties it has meant itself. */
export const compassCart: Part = all(
  patch('#5a2c28', puddle(360, 338, 120), 0.5),
  line('#4a2a22', 'M430 288L520 306', 8),
  form(wood, 'M286 258H434V284H286z', { shade: 5, hem: 'M288 264H432', hemWidth: 5 }),
  wheel(310),
  wheel(410),
  form(bronze, 'M336 242H384V260H336z', { shade: 3 }),
  form(bronze, '328,244! 332,196 342,168 360,162 378,168 388,196 392,244!', {
    shade: 10,
    folds: 'M360 176V240M338 214H384',
  }),
  form(bronze, 'M336 142a24 25 0 1 0 48 0a24 25 0 1 0-48 0z', { shade: 7, ink: 2.6 }),
  form(bronze, '338,126! 344,108 376,108 382,126! 360,118', { shade: 3 }),
  eye(351, 142, 6),
  eye(370, 142, 6, { look: [0.2, 0.2] }),
  line('#28503f', 'M352 156Q360 152 368 156', 3),
  form(bronze, '384,176,14 416,196,13 402,218,12 374,210,9!', { shade: 2 }),
  line('#28503f', 'M374 208L362 202', 5),
  form(bronze, '334,176,13 312,200,12 318,222,11', { shade: 2 }),
);

/** A hillside that has been cut into steps since the first dynasty: its edge, and how many steps lie below that. */
const slope = (id: string, edge: string, steps: number, [light, base, deep]: Storm['earth']): Part =>
  all(
    fade(id, [light, base, base, base], `${edge} 740,1400! -20,1400!`),
    many(steps, index =>
      at(
        0,
        index * (22 + 5 * index),
        {},
        at(0, 7, {}, line(css(deep), edge, 7, 0.3 - 0.05 * index)),
        line(css(light), edge, 4, 0.95 - 0.16 * index),
      ),
    ),
  );

/**
 * Both flanks are built with this number, which is why a tread on the left can look up its partner
 * on the right by level.
 */
const LEVELS = 7;

/** A hill that is nothing but steps, and stands in the dust up to its knees. */
const stepped = (id: string, x: number, top: number, half: number, [light, base, deep]: Storm['earth']): Part => {
  const side = (way: 1 | -1) =>
    Array.from({ length: LEVELS }, (_, level) => {
      // Treads grow wider and deeper downwards, since level appears squared in both sums. For a
      // half of 26 and a top of 300, level 1 lies 37.6 out at 329.
      const [out, y] = [half + level * (9 + level * 2.6), top + level * (26 + level * 3)];
      // Two corners for each level: the edge of the tread and the foot of the riser, 5 further
      // out. With x at 120, the level 1 just named gives 158 329 and 163 352 on the right.
      return [`${Math.round(x + way * out)} ${y}`, `${Math.round(x + way * (out + 5))} ${y + 20 + level * 3}`];
    });
  // Both run from top to bottom. The left one is reversed when they are joined, so the outline
  // climbs one flank and comes down the other without crossing itself.
  const [left, right] = [side(-1), side(1)];
  return all(
    fade(
      `${id}a`,
      [light, base, [base, 0.7], [base, 0]],
      `M${[...left.flat().toReversed(), ...right.flat()].join('L')}z`,
    ),
    fade(
      `${id}b`,
      [
        [deep, 0.6],
        [deep, 0.5],
        [deep, 0.24],
        [deep, 0],
      ],
      `M${x + half * 0.3} ${top}L${right.flat().join('L')}L${x + half * 1.4} ${top + 290}z`,
    ),
    line(css(light), left.map(([edge], level) => `M${edge}L${right[level][0]}`).join(''), 3, 0.8),
  );
};

/** Terraces of yellow earth at sunset, in a dust storm. The path lies in front of all of it, so it is far and calm. */
export const yellowTerraces = (name: keyof typeof storms): Part => {
  const { sky, earth, dust } = storms[name];
  const [light, base, deep] = earth;
  // A larger share brings all three colours closer to the dust, and their order is kept, so the
  // result can be passed on like plain earth.
  const haze = (share: number): Storm['earth'] => [
    mix(light, dust, share),
    mix(base, dust, share),
    mix(deep, dust, share),
  ];
  // Order is depth here. A slope or hill that is moved in this list needs a share of haze that
  // suits its new neighbours.
  return all(
    fade('sky', sky, 'M0 0H720V460H0z'),
    shine('sun', 0xfffae0, 360, 270, 330, 240, 1),
    shine('disc', 0xffffff, 360, 270, 120, 110, 1),
    ridge(
      mix(sky[1], dust, 0.5),
      '-20,330! 60,322! 84,270! 176,268! 214,326! 300,340 420,338! 500,330! 532,250! 640,246! 676,316! 740,322!',
      0.75,
      480,
    ),
    stepped('h', 120, 300, 26, haze(0.5)),
    stepped('i', 590, 268, 34, haze(0.5)),
    slope('a', '-20,390 90,356 200,352 300,392 420,420 540,384 640,350 740,362!', 4, haze(0.62)),
    mist(dust, 500, 70, 0.8),
    stepped('j', 660, 452, 30, haze(0.34)),
    stepped('k', 300, 470, 24, haze(0.4)),
    slope('b', '-20,560 110,590 240,566 380,506 500,502 620,556 740,586!', 4, haze(0.42)),
    mist(dust, 700, 80, 0.7),
    stepped('l', 70, 640, 34, haze(0.2)),
    stepped('m', 470, 660, 26, haze(0.26)),
    slope('c', '-20,700 90,690 220,738 340,800 470,796 600,730 740,700!', 4, haze(0.24)),
    mist(dust, 910, 80, 0.55),
    stepped('n', 640, 850, 36, haze(0.08)),
    stepped('o', 230, 880, 28, haze(0.12)),
    slope('d', '-20,960 120,986 280,948 420,900 560,906 740,970!', 5, haze(0.1)),
    mist(dust, 1140, 80, 0.4),
    slope('e', '-20,1130 140,1130 300,1180 460,1216 600,1180 740,1140!', 5, earth),
    line(css(dust), 'M20 180H160M520 150H690M60 470H210M500 640H660M120 880H300M420 1060H640', 4, 0.45),
  );
};
