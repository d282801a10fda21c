/*
 * Holds the hairstyles and headgear as functions that turn the colours for hair, trim and skin
 * into up to three layers of drawing: one behind the head, one over it, and one that falls behind
 * the shoulders. Small builders make the recurring pieces, such as the hair around the face, a
 * topknot, ribbons or a flower, and the table at the end combines them. Within a layer the pieces
 * are listed from back to front, usually hair first and then the band or hat that hides its edge.
 * Everything is drawn around the middle of the face, with negative y above it. The names in the
 * table also form the type by which a style is chosen.
 */
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { felt, jade, linen } from '../ink/stuffs';
import { fluffy, scalp } from '../ink/wear';
import { oval } from '../shapes';
import { gold, type Shades, shades } from '../theme';

// Hair and hats in the space of a face, whose middle is (0, 0).

export interface Hair {
  /**
   * Left out by styles that show nothing behind the head, so a reader has to expect undefined
   * here.
   */
  readonly behind?: Part;
  /**
   * Required, because even a bare head needs its scalp drawn over the face.
   */
  readonly over: Part;
  /** What hangs down behind the shoulders. */
  readonly long?: Part;
}

/**
 * The order of the colours is fixed, and TypeScript accepts functions with fewer parameters.
 * Entries that need no trim or skin can therefore stop early, as loose does, or skip one with an
 * underscore, as loops does.
 */
export type Style = (hair: Shades, trim: Shades, skin: Shades) => Hair;

/**
 * These tones belong to this module alone. The table below has entries called straw and fur too,
 * but those are property keys and do not hide the constants.
 */
const iron = shades(0xc6ced8, 0x77828f, 0x3a414e);
const straw = shades(0xf3d99c, 0xcda663, 0x86632f);
const fur = shades(0xd8b48c, 0x9a6c44, 0x5a3a22);

/**
 * Picks the outline colour by the base tone: a grey line for pale hair, a nearly black one for the
 * rest. The tone is compared as one packed number, so the red part weighs most: 0x9a6c44 is above
 * 0x909090 and gets the grey line, while 0x5a3a22 gets the dark one.
 */
const lineOf = ({ base }: Shades): string => (base > 0x909090 ? '#6b6670' : '#17131f');

/**
 * A form whose outline colour is matched to the hair. Folds come before shade, so a caller that
 * wants its own shade but no folds passes undefined, as the tip of the plait does. Shade is either
 * a number or a string of points that marks the dark area.
 */
const lock = (hair: Shades, outline: string, folds?: string, shade: number | string = 8): Part =>
  form(hair, outline, { line: lineOf(hair), shade, folds });

/** The hair that frames the face; its right side lies in the shadow. */
const crown = (outline: string, folds: string) => (hair: Shades) =>
  form(hair, outline, {
    line: lineOf(hair),
    shade: '22,-86 46,-48 46,-14 62,40 90,-84',
    shine: '-46,-32 -36,-56 -4,-68 -26,-54 -38,-34',
    folds,
  });

/**
 * The outline first follows the outer edge, from -45,16 over the top at y -79 to 56,26, and then
 * returns along the hairline. This order holds for the other cuts below as well. Each constant is
 * a function that still waits for the hair colour.
 */
const swept = crown(
  '-45,16! -57,-14 -49,-54 -10,-79 32,-75 58,-48 62,-12 56,26! 46,4 44,-18 28,-38 2,-46 -20,-39! -36,-28 -43,-8',
  '4,-50 -6,-62 -22,-68 / 26,-44 20,-60 6,-70 / 44,-22 42,-44 28,-60',
);
/**
 * The hairline rises to a point at -8,-53, a little left of the middle, and the hair falls away to
 * both sides.
 */
const parted = crown(
  '-46,30! -59,-8 -50,-52 -8,-77 34,-73 59,-42 62,2 54,40! 47,8 40,-16 18,-36 -8,-53! -26,-38 -40,-18 -43,6',
  '-8,-54 -6,-64 2,-74 / 20,-38 24,-54 20,-66 / -28,-40 -28,-54 -20,-64',
);
/**
 * The hairline stays low on the forehead, moving between about y -14 and -25, where the swept cut
 * opens up to -46.
 */
const fringe = crown(
  '-46,28! -59,-10 -50,-54 -8,-79 36,-73 60,-40 62,2 55,34! 46,4 44,-14! 34,-22 22,-18! 10,-25 -4,-19! -18,-25 -32,-18! -42,-8',
  '-4,-22 -6,-46 -2,-66 / 22,-22 22,-44 14,-64 / -30,-22 -30,-42 -20,-60',
);
/**
 * The sides end early, on the left at y -6 instead of 16 in the swept cut. It is the cut beneath
 * the topknots and most of the closed hats, where little hair may show.
 */
const tight = crown(
  '-45,-6! -56,-28 -44,-62 -2,-79 40,-70 59,-38 57,4! 47,-18 30,-38 -2,-46 -30,-39! -41,-22',
  '-26,-42 -22,-58 -8,-70 / 2,-48 4,-62 8,-74 / 32,-40 30,-56 20,-68',
);
/**
 * Tufts reach out to y -106 and x 80. Shade and shine still come from crown and are not fitted to
 * the tufts, so a larger change of this outline should be checked against them.
 */
const wild = crown(
  '-46,22! -62,-2 -54,-18! -72,-38 -53,-48! -60,-76 -32,-72! -22,-100 4,-80! 26,-106 36,-76! 64,-82 57,-50! 80,-38 61,-18! 70,14 53,30! 46,4 42,-14! 30,-34 18,-18! 6,-38 -8,-20! -20,-36 -32,-18! -42,-6',
  '-8,-26 -10,-48 -2,-66 / 18,-24 22,-46 14,-64 / -32,-24 -34,-42 -26,-58',
);

/**
 * The whole knot moves with x, which is 4 by default. Its foot stays at about y -67, below the top
 * edge of the hair, so that a layer drawn over it hides the join.
 */
const knot = (hair: Shades, x = 4): Part =>
  lock(
    hair,
    `${x - 16},-68 ${x - 24},-90 ${x - 8},-108 ${x + 14},-107 ${x + 25},-90 ${x + 18},-66`,
    `${x - 8},-78 ${x - 8},-94 ${x + 4},-102`,
  );

/**
 * Two tails start near x,y, one blown sideways and one hanging lower. Called with 50,-36, as the
 * wild style does, their tips land at 124,16 and 84,50, so leave that much room to the right and
 * below.
 */
const ribbon = (trim: Shades, x: number, y: number): Part =>
  all(
    form(
      trim,
      `${x},${y}! ${x + 34},${y + 4} ${x + 62},${y + 24} ${x + 74},${y + 52}! ${x + 50},${y + 38} ${x + 24},${y + 24} ${x},${y + 14}!`,
      { ink: 2.2, shade: 4 },
    ),
    form(
      trim,
      `${x - 4},${y + 2}! ${x + 24},${y + 26} ${x + 36},${y + 56} ${x + 34},${y + 86}! ${x + 20},${y + 60} ${x + 8},${y + 36} ${x - 6},${y + 16}!`,
      { ink: 2.2, shade: 4 },
    ),
  );

/**
 * Starts at y -24, behind the face, and reaches down to about 204. It is meant for the long layer
 * and needs a cut in the over layer to cover its upper end.
 */
const fall = (hair: Shades): Part =>
  lock(
    hair,
    '-46,-24 -60,50 -70,120 -62,194! -36,176 -14,200! 14,178 40,204! 58,180 82,196! 84,120 70,50 54,-24',
    '-40,80 -46,130 -44,170 / 0,110 0,150 4,180 / 50,80 58,130 60,170',
    '20,-24 40,80 40,210 110,210 90,0',
  );

/**
 * The loop is drawn around its own origin, then turned and set at y -62. That way the turn pivots
 * at the foot of the loop and not at the middle of the face.
 */
const ring = (hair: Shades, x: number, turn: number): Part =>
  at(x, -62, { turn }, lock(hair, '-8,8,16 -22,-26,19 -14,-62,19 8,-64,19 18,-28,19 8,8,16'));

/**
 * One petal is drawn pointing up from the origin and repeated at steps of 72 degrees, so five of
 * them close the circle. The petals have fixed tones; color fills just the spot in the middle,
 * which is listed last to cover their meeting point.
 */
const flower = (x: number, y: number, color: string): Part =>
  all(
    ...[0, 72, 144, 216, 288].map(turn =>
      at(
        x,
        y,
        { turn },
        form(shades(0xfff4f0, 0xf0a9a4, 0xc96a70), '0,0! -8,-8 -5,-18 5,-18 8,-8', { ink: 1.6, shade: 0 }),
      ),
    ),
    patch(color, oval(x, y, 5)),
  );

/** The crossed bands of a straw hat, broad enough for two. */
const strawHat = (trim: Shades): Part =>
  all(
    line('#7a4438', '46,-14 46,26 6,62', 3),
    form(straw, '-108,-22! -54,-58 -2,-108! 54,-60 112,-16! 62,-12 0,-20 -60,-17', {
      shade: '0,-110 40,-60 50,0 120,0 70,-80',
      hem: '-108,-22! -60,-17 0,-20 62,-12 112,-16!',
      hemColor: '#a97a3c',
      hemWidth: 6,
      folds: '-2,-104 -30,-60 -50,-22 / -2,-104 4,-60 8,-24 / 0,-104 40,-56 62,-20',
    }),
    form(trim, '-24,-82 -2,-74 22,-84 32,-72 0,-62 -36,-70', { ink: 2, shade: 3 }),
  );

/**
 * The braid ends at y 134, where the loose tip begins, and the trim band from 126 to 138 is listed
 * last to cover that join.
 */
const plaited = (hair: Shades, trim: Shades): Part =>
  all(
    lock(
      hair,
      '42,0,18 58,24,25 52,48,20 63,70,25 55,92,20 62,114,23 56,134,14!',
      '46,14 58,22 68,16 / 44,54 56,46 64,38 / 50,60 62,68 74,62 / 46,98 56,90 66,84',
      5,
    ),
    lock(hair, '50,134! 44,158 57,170! 67,156 63,132!', undefined, 3),
    form(trim, '46,126! 68,126! 68,138! 46,138!', { ink: 2, shade: 3 }),
  );

/**
 * With satisfies, each entry is checked as a Style while the object keeps its exact keys. A plain
 * Record annotation would widen the keys to string, and StyleName would lose its list of names.
 */
export const styles = {
  // The knot is moved to x 22 and so spans -2 to 47 at its widest. The pin runs from -8 to 50 and
  // shows on both sides of it; move the knot and the pin has to follow.
  bun: (hair, trim) => ({
    behind: all(ribbon(trim, 40, -74), knot(hair, 22)),
    over: all(swept(hair), cord('#dfa944', '-8,-90 50,-84', 4)),
  }),
  // The two loops turn in opposite directions, by -14 and 16, so that they spread apart. The spot
  // on the forehead takes the deep skin tone, which is why this entry needs the third colour.
  loops: (hair, _, skin) => ({
    behind: all(ring(hair, -14, -14), ring(hair, 22, 16)),
    over: all(
      parted(hair),
      form(gold, '-24,-70 2,-78 30,-70 28,-58 2,-64 -22,-58', { ink: 2, shade: 3 }),
      patch(`#${skin.deep.toString(16)}`, oval(3, -68, 4)),
    ),
  }),
  // For each side, flatMap yields a bun and then its ribbon, and the flat list is spread into all.
  // The centres -46 and 50 are uneven because the outline of the hair lies slightly to the right
  // of the middle.
  rings: (hair, trim) => ({
    behind: all(
      ...[-46, 50].flatMap(x => [
        lock(hair, oval(x, -60, 25, 24), `${x - 12},-62 ${x},-72 ${x + 12},-60`),
        form(trim, `${x - 8},-44! ${x + 8},-44! ${x + 12},4 ${x + 2},-6 ${x - 8},6`, { ink: 2, shade: 3 }),
      ]),
    ),
    over: fringe(hair),
  }),
  // The tail springs from 18,-74, behind the head, and the tie in the over layer sits on that spot
  // to hide where it begins.
  tail: (hair, trim) => ({
    behind: lock(
      hair,
      '18,-74,22 54,-108,34 98,-84,42 116,-24,42 110,34,34 124,86,0',
      '60,-104 94,-76 106,-20 / 50,-94 84,-64 96,0',
      12,
    ),
    over: all(fringe(hair), form(trim, '8,-88! 34,-82! 28,-62! 4,-68!', { ink: 2.2, shade: 4 })),
  }),
  // The flower at 48,-34 sits on the side where the plait hangs down.
  plait: (hair, trim) => ({ behind: plaited(hair, trim), over: all(swept(hair), flower(48, -34, '#dfa944')) }),
  // Has a long layer but nothing directly behind the head; the parted cut covers the upper end of
  // the falling hair.
  loose: hair => ({
    long: fall(hair),
    over: all(
      parted(hair),
      cord('#dfa944', '-52,-36 -26,-42 -8,-34 20,-42 56,-30', 3.5),
      patch('#b8432f', oval(-8, -30, 5)),
    ),
  }),
  // The two beads belong to the ends of the thin gold lines: a line stops at 58,-30 and its bead
  // of size 5 is centred at 58,-24, so they touch. The other pair, 68,-36 and 69,-30, is fitted in
  // the same way.
  chignon: (hair, trim) => ({
    behind: all(
      lock(
        hair,
        '-26,-60 -46,-96 -24,-128 14,-134 46,-110 44,-70',
        '-20,-74 -24,-100 -4,-118 / 8,-72 18,-96 10,-122',
        12,
      ),
      line('#94601f', '50,-104 82,-112 / 52,-94 84,-92', 5),
    ),
    over: all(
      swept(hair),
      form(gold, '-30,-74! -34,-92 -16,-88 0,-106 16,-88 34,-92 32,-72! 0,-82', { ink: 2, shade: 3 }),
      flower(46, -62, '#b8432f'),
      line('#dfa944', '56,-54 58,-30 / 64,-56 68,-36', 2.4),
      ...[
        [58, -24],
        [69, -30],
      ].map(([x, y]) => form(trim, oval(x, y, 5), { ink: 1.8, shade: 0 })),
    ),
  }),
  // The veil is made of two pieces. The long one starts at y -50, under the front piece, so that
  // they look like one cloth. The hem follows the inner edge of the front piece, where the linen
  // frames the face, and repeats those points.
  veil: (hair, trim) => ({
    long: form(linen, '-50,-50 -70,40 -84,120 -92,170! -40,184 40,184 98,170! 88,110 74,40 54,-50', {
      shade: 18,
      folds: '-60,60 -70,110 -74,150 / 64,60 76,110 82,150',
    }),
    over: all(
      swept(hair),
      form(linen, '-66,84! -66,10 -58,-54 -4,-92 56,-58 70,10 70,90! 52,70 50,20 44,-30 4,-58 -36,-36 -50,14 -50,64!', {
        hem: '52,70 50,20 44,-30 4,-58 -36,-36 -50,14 -50,64',
        hemColor: `#${trim.base.toString(16)}`,
        hemWidth: 7,
        shade: '20,-92 56,-30 60,90 100,90 90,-60',
        folds: '-54,-20 -58,10 -58,40 / 54,-30 60,6 60,44',
      }),
    ),
  }),
  // The five dots are SVG path strings joined into one, so a single patch paints them all. They
  // follow the band across the head, so a new outline for the cloth means placing them again.
  kerchief: (hair, trim) => ({
    behind: form(trim, '50,-26! 84,-40 100,-18! 84,-10 92,12! 66,6 50,-8!', {
      shade: 5,
      folds: '56,-20 78,-22 / 58,-12 76,-2',
    }),
    over: all(
      swept(hair),
      form(trim, '-55,-24! -56,-56 -18,-86 32,-82 62,-50 62,-8! 36,-40 -4,-52 -34,-42', {
        shade: 10,
        folds: '56,-18 30,-50 4,-62 / 58,-28 42,-56 24,-70',
      }),
      patch(
        '#fffaf0',
        `${oval(-30, -56, 4)}${oval(-4, -70, 4)}${oval(24, -66, 4)}${oval(44, -48, 4)}${oval(8, -58, 3)}`,
        0.85,
      ),
    ),
  }),
  // The hair comes before the hat, so the brim covers the top of the cut and leaves the sides in
  // view.
  straw: (hair, trim) => ({ over: all(swept(hair), strawHat(trim)) }),

  // The knot stands behind and the gold piece in front, hiding its foot. The pin runs from x -38
  // to 46 while the gold spans -24 to 31, so about 15 units stick out at each side.
  crown: (hair, trim) => ({
    behind: all(ribbon(trim, 26, -70), knot(hair)),
    over: all(
      tight(hair),
      form(gold, '-24,-66! -24,-86 -10,-80 3,-100 16,-80 31,-86 31,-64! 3,-58', { ink: 2.2, shade: 4 }),
      cord('#dfa944', '-38,-80 46,-74', 3.5),
    ),
  }),
  // The call to knot inside the entry reaches the function above, not this property, so nothing
  // calls itself. The trim band covers the place where the knot meets the hair.
  knot: (hair, trim) => ({
    behind: all(ribbon(trim, 20, -78), knot(hair)),
    over: all(
      tight(hair),
      form(trim, '-18,-80! 26,-78! 22,-62! -14,-64!', { ink: 2.2, shade: 4, folds: '-10,-72 16,-70' }),
    ),
  }),
  // The one entry that fills all three layers, with a topknot above and loose hair behind the
  // shoulders.
  half: (hair, trim) => ({
    long: fall(hair),
    behind: knot(hair),
    over: all(parted(hair), form(trim, '-14,-80! 22,-78! 20,-64! -12,-66!', { ink: 2.2, shade: 4 })),
  }),
  // The ribbon begins at 50,-36, beneath the right end of the headband, so that its tails seem to
  // come out of the band. As with knot, the inner call means the constant of the same name.
  wild: (hair, trim) => ({
    behind: ribbon(trim, 50, -36),
    over: all(
      wild(hair),
      form(trim, '-55,-40 -20,-54 24,-54 62,-36 61,-22 24,-40 -20,-40 -54,-26', { ink: 2.2, shade: 5 }),
    ),
  }),
  // No cut is drawn under the iron; a single lock at the nape is all the hair that shows. The
  // cheek pieces are listed before the dome, whose rim covers their upper ends.
  helmet: (hair, trim) => ({
    behind: all(
      lock(hair, '40,-30 60,-10 64,40 50,60 42,20'),
      form(trim, '0,-96! -14,-124 6,-146 40,-142 66,-112 74,-78! 52,-100 30,-108 6,-92!', {
        shade: 8,
        folds: '8,-110 30,-124 52,-108',
      }),
    ),
    over: all(
      form(iron, '-53,-24! -60,22 -40,52! -38,16 -42,-20!', { hem: true, hemWidth: 5, shade: 4 }),
      form(iron, '58,-22! 68,24 46,60! 42,20 46,-18!', { hem: true, hemWidth: 5, shade: 4 }),
      form(iron, '-58,-16! -58,-56 -30,-88 3,-96 38,-88 64,-54 64,-10! 32,-36 2,-42 -30,-36', {
        hem: '-58,-16! -30,-36 2,-42 32,-36 64,-10!',
        shade: '10,-96 44,-50 50,0 80,0 70,-80',
        shine: '-46,-40 -34,-66 -10,-80 -28,-60 -38,-40',
        folds: '3,-92 -2,-70 -4,-48',
      }),
      form(gold, '3,-112! -7,-94 3,-84 13,-94', { ink: 2, shade: 3 }),
    ),
  }),
  // Hair and trim are unused, but they have to be named to reach skin, and two parameters cannot
  // share one name, hence one underscore and two.
  shaven: (_, __, skin) => ({ over: scalp(skin, 47, 80) }),
  // The linen band follows the lower edge of the hat and covers it, and the jade at -6,-50 sits on
  // that band.
  square: (hair, trim) => ({
    over: all(
      tight(hair),
      form(trim, '-54,-30! -56,-70 -44,-106! 42,-110! 60,-70 62,-24! 32,-46 -18,-50', {
        shade: '16,-110 40,-70 40,0 90,0 80,-110',
        folds: '-44,-104 -30,-80 -26,-54 / 42,-108 34,-84 36,-50',
      }),
      form(linen, '-55,-34 -18,-54 30,-50 62,-28 62,-16 30,-38 -18,-42 -54,-22', { ink: 2, shade: 4 }),
      form(jade, oval(-6, -50, 8, 9), { ink: 2, shade: 3 }),
    ),
  }),
  // The hat is made of felt whatever the trim, so this entry takes the hair colour alone. Its two
  // side wings start at x 40 and -36, inside the hat's outline, which hides their inner ends.
  official: hair => ({
    behind: all(
      form(felt, '40,-52! 100,-66 140,-58 138,-44 100,-44 44,-38!', { shade: 5 }),
      form(felt, '-36,-52! -92,-66 -124,-56 -122,-44 -92,-44 -40,-40!', { shade: 5 }),
    ),
    over: all(
      tight(hair),
      form(felt, '-20,-76 -14,-108 8,-118 38,-110 48,-70', { shade: 8 }),
      form(felt, '-55,-26! -54,-58 -24,-80 14,-84 50,-70 62,-20! 32,-42 -16,-46', {
        shade: 8,
        shine: '-42,-46 -32,-62 -10,-72 -26,-58',
      }),
      form(gold, '-14,-64! 6,-64! 6,-46! -14,-46!', { ink: 2, shade: 3 }),
    ),
  }),
  // Hair is left at the back and at the left temple, with a small tuft on top. The temple lock
  // comes after the scalp, or the skin would cover it.
  bald: (hair, _, skin) => ({
    behind: all(
      lock(hair, '40,-34 62,-28 70,2 58,34 44,24', '52,-20 60,0 54,20', 5),
      lock(hair, '-8,-70 -12,-88 4,-98 18,-88 14,-70', undefined, 4),
    ),
    over: all(scalp(skin, 47, 78, 0.05), lock(hair, '-46,-40! -58,-16 -52,16! -44,-4 -43,-22!', undefined, 3)),
  }),
  // Both tails begin near x 45 behind the head, where the lower band of the cap hides their start.
  // That band is listed after the raised top and overlaps its foot.
  cap: (hair, trim) => ({
    behind: all(
      form(trim, '46,-44! 84,-30 98,10 92,46! 76,14 50,-22!', { shade: 5 }),
      form(trim, '44,-36! 66,-4 70,34 58,62! 50,24 40,-18!', { shade: 5 }),
    ),
    over: all(
      tight(hair),
      form(trim, '-14,-72 -10,-102 14,-112 40,-100 46,-66', { shade: 8, folds: '0,-80 6,-96 20,-100' }),
      form(trim, '-55,-22! -56,-54 -28,-80 18,-84 54,-62 63,-14! 32,-40 -16,-46', {
        shade: 10,
        folds: '-50,-34 -20,-56 20,-56 / 56,-30 40,-52 22,-62',
      }),
    ),
  }),
  // The fluffy helper turns a point list into an outline that form can draw. The fur band follows
  // the cloth top in the list, so its edge covers the lower border of the cloth.
  fur: (hair, trim) => ({
    behind: form(fur, fluffy('40,-30 66,-24 74,30 58,66 44,30', 15), { shade: 5 }),
    over: all(
      tight(hair),
      form(trim, '-44,-52! -36,-86 0,-104 36,-90 52,-50!', {
        shade: 10,
        folds: '-2,-100 -8,-80 -10,-64 / 2,-100 20,-80 26,-62',
      }),
      form(fur, fluffy('-60,-16 -62,-52 -20,-66 26,-66 66,-48 66,-10 24,-36 -20,-36', 15), { shade: 6 }),
    ),
  }),

  // There is no full cut here: the scalp is drawn first and a single lock placed on the forehead.
  // The two side tufts stand behind the head, and each trim band lies over the foot of one of
  // them.
  tufts: (hair, trim, skin) => ({
    behind: all(
      lock(hair, '-40,-58 -62,-76 -62,-100! -48,-98 -40,-112! -28,-92 -24,-66', undefined, 5),
      lock(hair, '28,-66 32,-94 46,-112! 54,-96 68,-98! 66,-74 46,-56', undefined, 5),
    ),
    over: all(
      scalp(skin, 47, 78, 0.22),
      lock(hair, '-26,-46 -24,-66 2,-76 28,-66 30,-44! 14,-34 0,-24! -14,-32', '-8,-40 -4,-56 4,-66', 5),
      form(trim, '-42,-66! -28,-74! -22,-64! -36,-54!', { ink: 2, shade: 0 }),
      form(trim, '32,-74! 46,-66! 42,-54! 26,-64!', { ink: 2, shade: 0 }),
    ),
  }),
  // Three tips rise from one foot near y -74, and the tie from -84 to -70 in the over layer
  // gathers them.
  sprout: (hair, trim) => ({
    behind: lock(
      hair,
      '-6,-74 -22,-104 -40,-112! -20,-120 -4,-116 4,-132! 14,-116 34,-122! 28,-100 14,-74',
      '0,-84 -4,-100 / 8,-84 14,-102',
      5,
    ),
    over: all(fringe(hair), form(trim, '-12,-84! 18,-84! 16,-70! -10,-70!', { ink: 2, shade: 3 })),
  }),
} satisfies Record<string, Style>;

/**
 * Taken from the keys of the table, so a new entry extends the type by itself, and removing one
 * makes uses of its name fail to compile.
 */
export type StyleName = keyof typeof styles;
