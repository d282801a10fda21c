/*
 * Draws the objects that people hold, as a table from a name to a function that takes the height
 * of the ground and returns a picture. Coordinates count from the grip with y growing downward, so
 * negative numbers lie above the hand. Objects that reach the floor get their length from the
 * given height, while the others go through a wrapper that ignores it. Parts are stacked from
 * first to last, so later ones cover the seams of earlier ones.
 */
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { gourd, jade, paper, red, wood } from '../ink/stuffs';
import { grounded, shaft } from '../ink/wear';
import { oval } from '../shapes';
import { gold, shades } from '../theme';

// What people carry, upright in the hand at (0, 0).

type Thing = (ground: number) => Part;

const steel = shades(0xffffff, 0xcfd9e2, 0x8492a4);
const straw = shades(0xf3d99c, 0xcda663, 0x86632f);
const leaf = shades(0xc9e39a, 0x6fa85a, 0x2f6238);
const hair = shades(0xffffff, 0xeceae6, 0xb0aeb8);

/**
 * Top and bottom are heights, not lengths, and the width is centred on x = 0. For example,
 * stick(-150, 60, 12) runs from x -6 to 6 and is 210 long, with 150 of that above the hand.
 */
const stick = (top: number, bottom: number, width = 10): Part =>
  form(wood, `M${-width / 2} ${top}H${width / 2}V${bottom}H${-width / 2}z`, { ink: 2.2, shade: 3 });

/**
 * Spans y -214 to -160, which covers the place at -212 where the head of the spear meets its
 * shaft. Moving either of those means moving this too.
 */
const tuft = form(red, '-6,-214! -20,-190 -15,-164! -5,-176 3,-160! 13,-172 20,-190 6,-214!', { ink: 2, shade: 4 });
/**
 * Shared by sword and saber, and placed after the blade in both. The guard reaches from y -28 to
 * -10 and so hides the lower end of the blade, at about -20. The tassel starts at 36, where the
 * grip ends.
 */
const hilt = all(
  cord('#c23a2b', '0,36 10,56 4,78', 3),
  stick(-16, 36),
  form(gold, '-24,-28! 0,-20 24,-28! 16,-10! -16,-10!', { ink: 2.2, shade: 4 }),
);
/**
 * Fits a finished picture into the table. The picture is built once, while the module loads, and
 * the same one is returned on every call; entries that use the ground build a new one each time.
 */
const still =
  (part: Part): Thing =>
  () =>
    part;

/**
 * The order inside an entry matters. In the book, the pages reach to x 40 and y 52 and come first,
 * then the cover ends at x 36 and y 44, which leaves a strip of paper showing at the right and the
 * bottom. The pinwheel turns one sail four times, to 20, 110, 200 and 290 degrees, then puts a
 * paper disc over the point where they meet.
 */
export const things = {
  sword: still(all(form(steel, 'M-8-20L-7-190L0-220L7-190L8-20z', { ink: 2.2, shade: 5 }), hilt)),
  saber: still(
    all(form(steel, '-7,-18! -14,-90 -4,-150 30,-206! 26,-140 14,-80 9,-18!', { ink: 2.2, shade: 5 }), hilt),
  ),
  // The top of the shaft is fixed at -212 and the foot follows the ground, so a change in the
  // height of the hand lengthens the lower part and leaves the head where it is.
  spear: ground =>
    all(
      shaft(wood, -212, ground),
      form(steel, '0,-286! -13,-244 -7,-212! 7,-212! 13,-244', { ink: 2.2, shade: 5 }),
      tuft,
    ),
  // The point starts at -206, six below the top of the shaft, so the two overlap without a gap.
  // The axe blade lies wholly on the side of negative x, reaching -62.
  halberd: ground =>
    all(
      shaft(wood, -212, ground),
      form(steel, '-4,-206! -40,-202 -46,-170! -62,-200 -56,-246 -38,-262! -40,-230 -4,-226!', { ink: 2.2, shade: 5 }),
      form(steel, '0,-280! -12,-244 -7,-206! 7,-206! 12,-244', { ink: 2.2, shade: 5 }),
    ),
  hammer: still(
    all(
      stick(-150, 60, 12),
      form(steel, '-44,-182! 44,-186! 48,-130! -40,-126!', {
        shade: 12,
        hem: '-44,-182! -40,-126! / 44,-186! 48,-130!',
      }),
    ),
  ),
  bow: still(
    all(
      line('#fff8e8', 'M30-166V166', 2),
      cord('#93602f', '30,-168 -14,-110 -2,0 -14,110 30,168', 9),
      cord('#c23a2b', '-2,-20 -1,0 -2,20', 12),
    ),
  ),
  // The two loose rings come before the large loop, which passes in front of them. The loop starts
  // and ends at (0, -186), just below the top of the shaft, and the gold tip reaches down to -256
  // to overlap the loop's upper end at -262.
  ringed: ground =>
    all(
      shaft(wood, -190, ground),
      ...[-20, 20].map(x => line('#94601f', oval(x, -196, 11), 6)),
      cord('#dfa944', '0,-186 -30,-206 -26,-244 0,-262 26,-244 30,-206 0,-186', 6),
      form(gold, '0,-290! -8,-266 0,-256 8,-266', { ink: 2, shade: 0 }),
    ),
  // The upper part is fixed, and the lower part follows `end`. With an end of 200 the bend lies at
  // 100 and the last crease runs from 120 to 150, so the creases stay near the foot however long
  // the stick is.
  stick: ground =>
    grounded(ground, end =>
      form(wood, `22,-118,11 6,-150,15 -20,-138,15 -16,-104,14 2,-70,14 -3,0,14 2,${end / 2},13 0,${end},11!`, {
        shade: 5,
        folds: `-4,-40 2,-20 / 2,40 -3,70 / -3,${end - 80} 2,${end - 50}`,
      }),
    ),
  // Carried with the straw upward: it spreads from -62 at the neck to about -200. The handle stops
  // at four fifths of `end`, at 160 for an end of 200, so it hangs clear of the floor. The two
  // cords come last, as they bind the straw from outside.
  broom: ground =>
    all(
      grounded(ground, end => stick(-70, end * 0.8, 10)),
      form(straw, '-9,-62! -42,-140 -46,-196! -18,-186 2,-200! 22,-186 48,-198! 42,-140 9,-62!', {
        shade: 12,
        folds: '-6,-76 -22,-130 -28,-176 / 0,-76 0,-130 2,-180 / 6,-76 20,-130 28,-176',
      }),
      cord('#c23a2b', '-12,-74 12,-74 / -16,-88 16,-88', 4),
    ),
  // The blade sweeps to the side of negative x, as far as -98. Its root spans -206 to -178 and so
  // overlaps the top of the shaft.
  scythe: ground =>
    all(
      shaft(wood, -206, ground),
      form(steel, '6,-206! -50,-206 -88,-188 -98,-150! -70,-168 -40,-178 6,-178!', { ink: 2.2, shade: 6 }),
    ),
  fan: still(
    all(
      stick(-40, 40, 7),
      form(paper, oval(0, -90, 54, 58), { hem: true, hemColor: '#b8432f', hemWidth: 8, shade: 8 }),
      cord('#6a4a34', '-40,-110 -14,-100 10,-86 22,-62', 2.6),
      patch('#d65a6a', `${oval(-18, -104, 8)}${oval(6, -92, 8)}${oval(22, -70, 7)}${oval(-2, -112, 6)}`),
      cord('#c23a2b', '0,40 6,60 0,80', 3),
    ),
  ),
  folding: still(
    all(
      form(paper, '0,6! -78,-62 -52,-100 0,-116 52,-100 78,-62!', {
        shade: 8,
        folds: '0,0 -52,-96 / 0,0 -26,-110 / 0,0 0,-114 / 0,0 28,-110 / 0,0 54,-96',
        on: line('#4a5a6a', '-56,-66 -34,-86 -14,-74 6,-94 30,-76 54,-70', 5),
      }),
      form(wood, '0,12! -30,-20 -22,-34 0,-40 22,-34 30,-20!', { ink: 2, shade: 0, folds: '0,4 -14,-32 / 0,4 14,-32' }),
    ),
  ),
  brush: still(
    all(
      stick(-110, 80, 9),
      form(gold, 'M-8-122H8V-106H-8z', { ink: 2, shade: 3 }),
      form(paper, '-8,-122! -18,-146 -10,-172 2,-200! 12,-172 18,-146 8,-122!', {
        shade: 5,
        on: patch('#2b2838', '-30,-160! -8,-150 8,-164 30,-152! 30,-210! -30,-210!'),
      }),
    ),
  ),
  scroll: still(
    all(
      stick(-104, 76, 8),
      form(paper, '-16,-92! 16,-92! 15,64! -15,64!', { shade: 8, folds: '-6,-84 -6,56' }),
      form(red, '-17,-22! 17,-22! 17,-8! -17,-8!', { ink: 2, shade: 3 }),
    ),
  ),
  book: still(
    at(
      -4,
      -26,
      { turn: -8 },
      form(paper, '-44,-56! 40,-56! 40,52! -44,52!', { ink: 2, shade: 0, folds: '-42,44 38,44' }),
      form(shades(0x8aa6d0, 0x3f5f94, 0x1d3054), '-46,-60! 36,-60! 36,44! -46,44!', { shade: 8 }),
      form(paper, '-34,-48! -14,-48! -14,4! -34,4!', { ink: 1.8, shade: 0 }),
      line('#fffdf2', 'M26-58V42', 2.4),
    ),
  ),
  flute: still(
    at(
      0,
      0,
      { turn: -28 },
      form(jade, 'M-6-130H6V90H-6z', { ink: 2.2, shade: 4 }),
      patch('#23463a', [-100, -76, -56, -36].map(y => oval(0, y, 2.6)).join('')),
      cord('#c23a2b', '0,90 14,110 10,134', 3.5),
    ),
  ),
  lantern: still(
    all(
      cord('#93602f', '2,40 -6,-50 -34,-112 -62,-116', 7),
      line('#2a1f26', '-62,-114 -62,-96', 2.4),
      form(
        shades(0xfff6cc, 0xffcf6a, 0xe0843a),
        '-84,-88! -100,-62 -100,-36 -84,-12! -40,-12! -24,-36 -24,-62 -40,-88!',
        { shade: 8, folds: '-74,-86 -84,-50 -74,-14 / -50,-86 -42,-50 -50,-14' },
      ),
      form(red, 'M-86-98H-38V-86H-86z', { ink: 2, shade: 0 }),
      form(red, 'M-84-14H-40V-3H-84z', { ink: 2, shade: 0 }),
      cord('#c23a2b', '-62,-3 -62,24', 3.5),
    ),
  ),
  umbrella: still(
    all(
      stick(-40, 84, 8),
      form(shades(0xf0b090, 0xc2563a, 0x74281e), '0,-236! -22,-190 -27,-80 -14,-44! 14,-44! 27,-80 22,-190', {
        shade: 9,
        folds: '0,-228 -9,-150 -7,-54 / 0,-228 9,-150 8,-54',
      }),
      cord('#dfa944', '-24,-96 24,-96', 4),
    ),
  ),
  gourd: still(
    all(
      cord('#c23a2b', '0,0 -6,34 0,50', 3.5),
      form(gourd, '-4,52! 8,52! 18,66 8,86 34,108 30,142 0,154 -30,142 -34,108 -8,86 -14,66', {
        shade: 9,
        shine: oval(-16, 114, 6, 10),
      }),
      cord('#c23a2b', '-10,86 12,86', 4),
    ),
  ),
  basket: still(
    all(
      cord('#86632f', '-44,76 -30,20 0,-2 30,20 44,76', 7),
      form(leaf, '-30,74! -52,44 -30,36 -20,20 -2,42 14,22 26,38 46,46 30,74!', {
        shade: 6,
        folds: '-20,70 -26,48 / 0,70 0,46 / 18,70 22,48',
      }),
      form(straw, '-54,70! 54,70! 42,132 -42,132', {
        shade: 12,
        hem: '-54,72! 54,72!',
        hemColor: '#a97a3c',
        folds: '-48,92 48,92 / -44,112 44,112 / -24,76 -20,130 / 0,76 0,130 / 24,76 20,130',
      }),
    ),
  ),
  fish: still(
    all(
      cord('#86632f', '0,0 -4,26 0,42', 3),
      form(
        shades(0xe6f2f6, 0x8fb4c6, 0x4a7288),
        '0,36! 26,66 24,110 8,140! 30,166 0,156 -30,168! -8,140! -26,110 -24,66',
        { shade: 8, folds: '-10,84 0,92 10,84 / -12,102 0,110 12,102 / -14,66 0,74 14,66' },
      ),
      patch('#2a1f26', oval(-8, 56, 3.4)),
    ),
  ),
  whisk: still(
    all(
      form(hair, '0,-92! -30,-104 -58,-80 -62,-30 -52,30! -40,0 -34,36! -26,-10 -16,18! -12,-40 0,-76!', {
        line: '#6b6670',
        shade: 8,
        folds: '-12,-88 -40,-70 -48,-20 / -8,-82 -28,-56 -32,-10',
      }),
      stick(-84, 64, 9),
      form(gold, 'M-8-96H8V-78H-8z', { ink: 2, shade: 3 }),
    ),
  ),
  candy: still(
    all(
      stick(-150, 50, 5),
      ...[-138, -108, -78, -48].map(y => form(red, oval(0, y, 16), { ink: 2.2, shade: 5, shine: oval(-6, y - 5, 4) })),
    ),
  ),
  pinwheel: still(
    all(
      stick(-130, 60, 6),
      ...[0, 90, 180, 270].map((turn, index) =>
        at(
          0,
          -130,
          { turn: turn + 20 },
          form(index % 2 ? gold : red, '0,0! -4,-34 14,-54! 34,-44 24,-20!', { ink: 2.2, shade: 4 }),
        ),
      ),
      form(paper, oval(0, -130, 6), { ink: 2, shade: 0 }),
    ),
  ),
} satisfies Record<string, Thing>;

/**
 * Follows from the keys of the table. `satisfies` checks the entries yet keeps their exact names;
 * a Record annotation on the table would turn this into plain string, and a misspelt thing in a
 * kind would compile.
 */
export type ThingName = keyof typeof things;
