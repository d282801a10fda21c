/*
 * Draws a courtyard with a round gate in its wall, a kennel, a basin of water plants and a
 * blossoming branch, as SVG paths handed to the ink helpers. The scenery is put together once,
 * when the module loads, and the exported function reuses it for whatever index it gets; what
 * changes is the coloured sheet laid over it. Parts are painted in the order they are listed, so a
 * later one covers an earlier one. Scenery coordinates run from x -40 to 680 and are moved 40
 * right and 125 down at the end, while the tint is given in final sheet coordinates.
 */
import { pick } from '../chance';
import { fade, shine } from '../grounds/parts';
import { all, at, flat, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

/**
 * Shared by the board under the eaves and the row of tiles on it. The tiles are filled with `ink:
 * 0`, so their outlines come from the separate line drawn after them.
 */
const eaves = shades(0xc9dadd, 0xb9cdd2, 0xa9c0c6);
/**
 * Colours the coping along the top of the wall, y 264 to 280, not the round gate.
 */
const ring = shades(0xdfeaea, 0xcbdadd, 0xb7cbd0);
/**
 * Fills the outer disc of the round gate; the smaller disc in `meadow` is painted over it.
 */
const gate = shades(0xdbe5e4, 0xccd9da, 0xbccdd0);
/**
 * The lightest shade stands last here, the reverse of the three palettes above.
 */
const meadow = shades(0xd9ecee, 0xeef6ee, 0xfdf8e8);

/** What light lies over the yard: none of its own, evening, dawn, dusk. */
const hours = [
  ['#ffffff', 0],
  ['#ffdf9c', 0.28],
  ['#eeb0b0', 0.28],
  ['#7088c8', 0.3],
] as const;

/**
 * One scallop hanging 11 below y 322. The step of 25 is twice the radius of 12.5, so neighbours
 * meet without a gap: index 0 runs from x -58 to -33, index 1 from -33 to -8. The path stays open
 * and ends at its right corner, which is why `wall` can append `V280` and get the joint between
 * two tiles.
 */
const tile = (index: number): string => `M${25 * index - 58} 322a12.5 11 0 0 0 25 0`;

/**
 * Centre x, centre y and size. The places are matched to the branch in `plum` by hand: [188, 386]
 * sits on the twig end 186 388 and [112, 502] on 112 500, so a redrawn branch needs new numbers
 * here.
 */
const FLOWERS = [
  [112, 420, 1],
  [150, 398, 0.9],
  [188, 386, 1.1],
  [170, 438, 0.9],
  [112, 502, 1],
  [84, 456, 0.9],
  [40, 406, 1],
  [60, 436, 0.8],
  [136, 414, 0.7],
] as const;

const petals = ([x, y, size]: (typeof FLOWERS)[number]): string =>
  each(5, index => {
    const angle = (Math.PI * 2 * index) / 5;
    // For [112, 420, 1] the first petal is centred at x 118.8. Neighbouring centres are about 8
    // apart, less than two radii, so petals overlap, but a small hole stays in the middle. The dot
    // of 2.7 in `plum` covers it; change the three factors together.
    return oval(x + 6.8 * size * Math.cos(angle), y + 6.8 * size * Math.sin(angle), 5.6 * size);
  });

const plum: Part = all(
  line(
    '#b9c6c8',
    'M-50 420C40 400 70 440 110 424C140 412 150 384 186 388M60 424C70 460 100 470 112 500M110 424C126 440 150 440 168 436',
    6,
  ),
  patch('#f3d3d6', FLOWERS.map(petals).join('')),
  patch('#fffaf0', FLOWERS.map(([x, y, size]) => oval(x, y, 2.7 * size)).join('')),
);

/** The mountain that leans, a day away. */
const leaningMountain: Part = all(
  patch(
    '#c3d8de',
    'M360 330L392 250L388 232L420 196L426 170L470 140L520 138L526 146L514 160L516 172L496 188L494 214L470 236L474 262L456 330z',
  ),
  patch('#eef6f4', 'M420 196L426 170L470 140L520 138L526 146L512 152L502 146L492 156L480 148L466 162L452 158L436 176z'),
  line('#c3d8de', 'M502 184L540 320', 8),
  patch('#c3d8de', 'M490 180C488 174 494 171 504 169C516 167 520 174 516 180C506 186 494 188 490 180z'),
);

/**
 * The skirting starts at y 786, the line the round gate stands on, and ends at 850, where the
 * floor begins. The coping comes last because the tile joints run up to y 280, its lower edge.
 */
const wall: Part = all(
  fade('wall', [0xfffef8, 0xf6f6ee, 0xe8eeea], 'M-40 300H680V850H-40z', 'x2="1" y2="0.7"'),
  fade('foot', [0xd2dedd, 0xbfcfd1], 'M-40 786H680V850H-40z', 'x2="1" y2="0"'),
  line('#9db4b8', 'M-40 786H680', 2),
  line(
    '#aebfc2',
    'M60 787V820M180 787V820M300 787V820M420 787V820M540 787V820M-40 820H680M120 820V850M240 820V850M360 820V850M480 820V850M600 820V850',
    1.6,
  ),
  patch('#ffffff', 'M-40 330L150 330L520 850H170z', 0.55),
  patch('#ffffff', 'M210 330H250L620 850H575z', 0.4),
  patch('#8fa8b0', 'M-40 336H680V352H-40z', 0.28),
  form(eaves, 'M-50 278H690V322H-50z', { shade: 0, ink: 2, line: '#9db4b8' }),
  form(eaves, each(31, tile), { shade: 0, ink: 0 }),
  line(
    '#9db4b8',
    each(31, index => `${tile(index)}V280`),
    1.8,
  ),
  form(ring, 'M-50 264H690V280H-50z', { shade: 0, ink: 2, line: '#9db4b8' }),
);

/** The dog has left a note: today he is away. A cat stands in for him. */
const kennel: Part = at(
  24,
  0,
  {},
  patch('#7d989f', oval(98, 1064, 100, 14), 0.35),
  form(shades(0xdfe8e6, 0xb3c6c9, 0x8fa9ae), 'M24 960H172V1062H24z', {
    shade: 0,
    on: patch('#6f8c94', 'M120 950H180V1070H136z', 0.3),
    ink: 2.2,
    line: '#7f979c',
  }),
  line('#7f979c', 'M24 986H50M146 986H172M24 1014H46M150 1014H172M24 1040H46M150 1040H172', 1.4, 0.6),
  form(shades(0x7f9aa0, 0x8ca5aa, 0x98b0b4), 'M50 1062V1010C50 976 146 976 146 1010V1062z', {
    shade: 0,
    ink: 2.2,
    line: '#7f979c',
  }),
  form(
    shades(0xffffff, 0xe4eaea, 0xb9c8cc),
    'M56 1062C50 1040 66 1026 84 1030C92 1024 108 1024 118 1030L124 1020L134 1030L144 1022L148 1044C148 1056 142 1062 134 1062z',
    { shade: 0, ink: 2.2, line: '#7f979c' },
  ),
  line(
    '#7f979c',
    'M120 1046C123 1049 127 1049 130 1046M136 1046C138 1049 142 1049 144 1046M70 1062C64 1052 74 1044 92 1050',
    1.4,
    0.6,
  ),
  form(shades(0xd3e2e4, 0xa3bcc2, 0x839ea6), 'M4 966C36 956 76 930 92 904H104C120 930 160 956 192 966L186 980H10z', {
    shade: 0,
    ink: 2.2,
    line: '#7f979c',
  }),
  line('#7f979c', 'M92 908L56 976M98 906V978M104 908L140 976', 1.4, 0.6),
  form(flat(0xfffdf4), 'M84 936L112 934L114 970L86 972z', { shade: 0, ink: 1.8, line: '#7f979c' }),
  patch(
    '#dc9a94',
    'M94 958C94 952 104 951 105 957C106 964 94 965 94 958zM91 950a2.6 3.2 0 1 0 5.2 0a2.6 3.2 0 1 0-5.2 0zM97 946a2.6 3.2 0 1 0 5.2 0a2.6 3.2 0 1 0-5.2 0zM103 949a2.6 3.2 0 1 0 5.2 0a2.6 3.2 0 1 0-5.2 0z',
  ),
  form(shades(0xf4f6f0, 0xd4dedc, 0xb3c6c9), 'M196 1046H246L238 1066H204z', { shade: 0, ink: 2.2, line: '#7f979c' }),
);

/**
 * The rim is painted after the bowl to cover its upper edge, and the stems start inside the rim at
 * y 988. Leaves and flower come last, since they hide the stem ends: 514 934 and 612 956 lie under
 * leaves, 580 908 under the flower. Move a stem end and its head together.
 */
const lotus: Part = at(
  -22,
  0,
  {},
  patch('#7d989f', oval(560, 1076, 86, 13), 0.35),
  form(shades(0xdbe8e8, 0xa5bec4, 0x7f9ba3), 'M488 996C470 1030 488 1062 512 1074H604C630 1062 644 1030 628 996z', {
    shade: 0,
    on: patch('#5f7f8a', 'M580 990C600 1030 588 1060 570 1080H650V990z', 0.28),
    ink: 2.2,
    line: '#7f979c',
  }),
  line('#7f979c', 'M484 1018C520 1030 600 1030 634 1018', 1.4, 0.6),
  form(shades(0xeff4f0, 0xd4e0e0, 0xb8cccf), 'M480 990C480 980 636 980 636 990C636 1002 480 1002 480 990z', {
    shade: 0,
    ink: 2.2,
    line: '#7f979c',
  }),
  line(
    '#9db8a8',
    'M536 988C532 960 520 950 514 934M566 988C568 950 572 930 580 908M592 988C600 970 606 962 612 956',
    4,
  ),
  form(
    shades(0xd3e6cf, 0xbcd4be, 0xa4c2ae),
    'M478 934C486 918 540 916 550 932C540 946 490 948 478 934zM590 956C596 944 632 944 642 954C632 966 600 966 590 956z',
    { shade: 0, ink: 2, line: '#86a698' },
  ),
  form(
    shades(0xfdf0ee, 0xf6e0e0, 0xf0cfd2),
    'M580 912C560 908 554 892 558 880C566 882 570 886 572 890C572 880 576 872 581 868C586 872 590 880 590 890C592 886 596 882 604 880C608 892 602 908 580 912z',
    { shade: 0, ink: 2, line: '#c9a0a8' },
  ),
);

/**
 * Both gate circles have their centre at (320, 610), 176 above the base line at y 786. Half the
 * base is the root of r² - 176²: 118.2 for radius 212 gives x 201.8 and 438.2, and 76.7 for 192
 * gives 243.3 and 396.7. A new radius needs new end points, or the rim is no longer an even 20
 * wide. The closing shadow lies over kennel and basin, so it has to stay last.
 */
const morning: Part = at(
  40,
  125,
  {},
  fade('sky', [0xcfe4ea, 0xe4f0ee, 0xfbf7e6], 'M-40-125H680V420H-40z'),
  shine('sun', 0xfffdf0, 110, 150, 210, 190, 0.95),
  leaningMountain,
  patch('#d3e4e4', 'M-40 330V262C40 236 90 240 130 262C180 236 240 250 270 280C310 262 350 280 370 330z'),
  wall,
  form(gate, 'M201.8 786A212 212 0 1 1 438.2 786z', { shade: 0, ink: 2, line: '#9db4b8' }),
  form(meadow, 'M243.3 786A192 192 0 1 1 396.7 786z', {
    shade: 0,
    on: all(
      patch('#d2e5dd', 'M120 660C170 600 220 610 250 640C300 580 380 590 410 640C450 610 500 630 540 680V800H100z'),
      patch('#e0ecd8', 'M120 716C200 690 260 700 320 712C400 694 470 700 540 716V800H100z'),
      patch(
        '#fbf6e4',
        'M300 712C316 726 270 738 284 752C296 764 250 774 240 790H400C392 774 352 764 348 750C344 736 350 724 330 712z',
      ),
      patch('#a9c3ca', 'M100 400H300C180 460 130 560 140 700L170 800H100z', 0.28),
    ),
    ink: 2,
    line: '#9db4b8',
  }),
  fade('floor', [0xe9eeea, 0xd7e1df, 0xb4c8cb], 'M-40 850H680V1261H-40z'),
  line('#9db4b8', 'M-40 850H680', 2),
  line(
    '#b2c4c6',
    'M-40 898H680M-40 962H680M-40 1048H680M320 850V898M200 850L184 898M440 850L456 898M80 850L48 898M560 850L592 898M248 898L232 962M392 898L408 962M104 898L64 962M536 898L576 962M320 962V1048M150 962L112 1048M490 962L528 1048M216 1048L190 1261M424 1048L450 1261M20 1048L-70 1261M620 1048L710 1261',
    1.8,
  ),
  patch('#fffdf0', 'M170 850H520L610 962H236zM575 850H620L758 962H708z', 0.5),
  plum,
  kennel,
  lotus,
  fade(
    'shadow',
    [
      [0x8aa6ae, 0],
      [0x8aa6ae, 0.45],
    ],
    'M-40 1040H680V1261H-40z',
  ),
);

/** Pale enough to draw on, and empty where dogs and bees are. */
export const moonGateCourt = (index: number): Part => {
  // The caller's index 1 asks for entry 0, whose strength of 0 means no sheet at all: `all()`
  // without arguments stands in as an empty part.
  const [light, strength] = pick(hours, index - 1);
  return all(morning, strength > 0 ? patch(light, 'M0 0H720V1386H0z', strength) : all());
};
