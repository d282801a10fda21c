/*
 * Holds the hairstyles as drawing data, with the helpers that make their ornaments. `back`,
 * `front` and `strands` are bare path data, which the portrait code turns into elements and
 * colours from the person's hair; `pins` is finished markup with fills of its own. Shared shapes
 * such as `parted` or `bun` are joined with pieces of one style into a single string, which works
 * because every piece starts with an absolute `M`. Shapes and strands that belong together have to
 * be changed together.
 */
import { path } from '../svg';

/** Hair in the square of 200 that a head stands in. Outlines share one fill; `pins` is drawn over them. */
export interface HairStyle {
  /** Behind the shoulders. */
  readonly back?: string;
  /**
   * Painted over the face, marks and beard, so its outline has to leave the face open. When it is
   * missing, nothing is drawn.
   */
  readonly front?: string;
  /** Lines along which light runs. */
  readonly strands?: string;
  /**
   * Goes on last of all, in paint order as written: in a sum such as `metal(...) + jewel(...)` the
   * jewel lies on the gold.
   */
  readonly pins?: string;
  /**
   * Brings a broad face, long brows and a long beard with it, in place of those picked for the
   * person.
   */
  readonly isOld?: boolean;
  /**
   * Read when a passer-by is made up, where it beats the colour picked from the list. It changes
   * no path here.
   */
  readonly isWhite?: boolean;
  /**
   * Makes the head show its ears and the scars on the scalp. Such a style needs no paths at all,
   * since missing ones are drawn as nothing.
   */
  readonly isShaven?: boolean;
}

/**
 * Takes a gradient whose colours are fixed, so gold looks alike on everybody, whatever they wear.
 */
const metal = (d: string): string => path(d, 'fill="url(#metal)" stroke="#5d3f16" stroke-width=".9"');
/**
 * Takes the gradient made from the second colour of the person's clothes, so ribbons, headband and
 * hat match the dress.
 */
const cloth = (d: string): string => path(d, 'fill="url(#sash)" stroke="#241a18" stroke-width=".9"');
/**
 * Filled from the person's own gem colours. The same gradient paints petals and the middle layer
 * of a hairpin, so all of these change together.
 */
const jewel = (x: number, y: number, r: number): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="url(#gem)" stroke="#3a1512" stroke-width=".8"/>`;
/**
 * Five copies of one petal, turned by 72 degrees each to fill the circle. A petal is 10 units long
 * before scaling, so size 0.8 gives a flower that reaches 8 units from (x, y). The scale also
 * thins the outline, from .5 to .4. The centre is added last and hides where the petals meet.
 */
const petals = (x: number, y: number, size: number): string =>
  `<g transform="translate(${x} ${y}) scale(${size})">${[0, 72, 144, 216, 288]
    .map(turn =>
      path(
        'M0 0C-4-3-4-9 0-10 4-9 4-3 0 0z',
        `transform="rotate(${turn})" fill="url(#gem)" stroke="#5c1f1c" stroke-width=".5"`,
      ),
    )
    .join('')}<circle r="2" fill="#f3dca2"/></g>`;

/**
 * Ends at y 224, below the square of 200, so that the hair hangs on behind the shoulders. The
 * straight `H130` at the bottom is meant to be covered by the body, which is painted later.
 */
const longBack =
  'M60 80C42 116 52 160 42 198C48 214 60 222 72 224H130C142 222 154 214 160 198C150 160 160 116 142 80C132 40 72 40 60 80z';
/**
 * Like the long one but slimmer at the hem, 46 to 156 instead of 42 to 160, and 2 units shorter.
 */
const manBack =
  'M60 86C46 120 54 160 46 198C52 214 60 220 72 222H130C142 220 150 214 156 198C148 160 156 120 142 86C132 44 72 44 60 86z';
/**
 * Stops at about y 163, for styles that gather the rest elsewhere. `tail` and `warrior` add the
 * gathered hair to this same path, behind the head, while `plait` adds it to the front so that it
 * falls over the shoulder.
 */
const shortBack = 'M60 80C46 104 50 132 70 152C90 166 112 166 132 152C152 132 156 104 142 80C132 42 72 42 60 80z';

/** Parted in the middle, with two locks that fall over the shoulders. */
const parted =
  'M101 67C90 69 79 76 74 89C70 100 71 108 66 122C62 136 66 150 56 174C48 160 52 142 52 128C50 106 50 84 60 66C70 50 86 44 101 44z' +
  'M101 67C113 69 125 77 129 90C133 102 133 112 137 126C141 140 138 154 147 176C155 162 150 142 150 126C152 104 150 82 141 65C132 50 116 44 101 44z';
/**
 * Open lines without a closing `z`, because they are stroked and not filled. They follow the
 * curves of `parted`; if that outline moves, these have to move with it or the light falls beside
 * the hair.
 */
const partedStrands =
  'M97 52C82 56 70 68 64 86M99 59C86 62 75 73 70 90M60 84C56 104 58 126 55 150M106 52C120 56 133 68 138 86M104 59C116 62 127 73 131 90M143 86C147 106 146 128 148 152';

/** Fringe over the forehead, sides behind the ears. */
const fringe =
  'M101 43C68 43 52 66 54 104C55 120 58 128 62 136C64 122 64 108 70 94C72 98 73 100 76 102C78 96 80 92 84 88C86 94 88 97 92 99C94 93 97 89 101 87C103 92 106 96 110 98C112 94 114 90 117 87C120 94 123 98 127 101C129 98 130 96 131 93C137 108 137 122 140 136C145 128 148 118 149 104C151 66 134 43 101 43z';
/**
 * Styles append their own lines after these. `rings` adds two, starting at x 52 and x 150, to
 * light the loops that it appends to the fringe; a new piece of hair needs its lines added in the
 * same way.
 */
const fringeStrands =
  'M98 48C80 54 70 68 68 90M100 50C90 58 84 70 84 86M104 50C104 62 102 74 101 84M108 48C120 58 124 72 126 94M64 70C58 86 58 104 60 120M140 70C146 86 146 104 144 118';

/** Swept to one side. */
const swept =
  'M106 66C94 66 80 72 74 84C70 94 71 102 66 112C62 120 62 130 58 142C52 126 50 106 54 84C58 60 76 43 102 43C128 43 146 60 149 84C151 104 149 126 146 150C140 132 140 114 134 100C130 86 122 74 106 66z' +
  'M106 66C100 76 86 80 78 94C74 102 74 112 76 122C66 110 66 94 74 80C82 68 94 62 106 66z';
/**
 * The last line, from (143, 100) down to y 138, is repeated by hand in `scholar`. That style can't
 * use the whole set, since its hat covers the crown and comes down to y 84 at the sides, so it
 * keeps this one and adds another on the left.
 */
const sweptStrands =
  'M100 50C82 54 68 66 62 86M106 50C124 54 138 68 142 90M98 58C84 62 74 74 70 92M114 64C126 70 134 82 138 98M143 100C145 114 144 126 144 138';

/** Rough locks of someone who fights more than he combs. */
const wild =
  'M102 42C88 34 66 40 60 56C50 58 46 74 50 84C44 96 50 112 56 120C56 128 58 136 62 142C64 128 62 114 68 102C70 108 72 112 76 114C76 102 80 92 88 86C88 92 90 96 94 98C94 92 98 86 104 83C108 90 116 92 122 100C123 96 123 92 122 89C130 94 133 104 134 116C136 126 138 134 142 142C147 132 148 122 148 114C156 104 156 90 150 80C152 66 144 54 134 52C126 38 112 36 102 42z';
/**
 * Kept inside the rough outline of `wild`. `warrior` extends it with two lines for the hair that
 * is thrown back from the headband, and `horned` uses it as it is.
 */
const wildStrands =
  'M96 46C80 50 68 62 64 82M100 50C90 60 84 70 82 88M108 48C124 56 132 70 136 92M104 52C106 64 108 74 114 84M56 80C54 92 56 104 60 112M146 82C148 94 146 106 143 116';

/**
 * Rises from y 47 to y 13. Its base lies lower than the top of `swept` at y 43, so the knot
 * overlaps the hair and no gap shows between them. It is appended to the front hair and so shares
 * its fill and outline.
 */
const bun = 'M88 47C84 25 94 13 103 13C112 13 121 25 117 47z';
/**
 * Sized to the knot: its base at y 47 runs from 83 to 122 and so takes in the knot's 88 to 117.
 * The middle point ends at y 21, which leaves the top 8 units of the knot in sight. The second
 * path adds engraved lines and has no fill.
 */
const crownOfOffice =
  metal('M83 47L87 31 102 21 118 31 122 47C110 42 94 42 83 47z') +
  path('M102 23V41M91 33l3 9M113 33l-3 9', 'fill="none" stroke="#8a5f22"');
/**
 * Three strokes on nearly the same line, from wide to narrow, because a stroke has no outline of
 * its own. The dark one of 4.2 forms the edge, the gem colour of 2.6 shows as a thin rim, and the
 * pale one of 2 lies on top, a unit shorter at both ends. The jewel sits halfway, at x 102. With y
 * 35 the pin runs from y 35 to y 37.
 */
const hairpin = (y: number): string =>
  path(`M70 ${y}L134 ${y + 2}`, 'stroke="#23302c" stroke-width="4.2" stroke-linecap="round"') +
  path(`M70 ${y}L134 ${y + 2}`, 'stroke="url(#gem)" stroke-width="2.6" stroke-linecap="round"') +
  path(`M71 ${y}L133 ${y + 2}`, 'stroke="#e8d3a0" stroke-width="2" stroke-linecap="round"') +
  jewel(102, y + 1, 4.4);

/**
 * `side` is 1 or -1 and mirrors the horizontal offsets, while the vertical ones stay. For (128,
 * 45, 1) the hook goes out to (150, 36), and the two threads end at (135, 64) and (142, 59), each
 * with a jewel centred one unit below its end. If a thread changes, its jewel must be moved by
 * hand.
 */
const tassel = (x: number, y: number, side: number): string =>
  path(
    `M${x} ${y}l${22 * side}-9M${x + 3 * side} ${y + 5}l${4 * side} 14M${x + 9 * side} ${y + 2}l${5 * side} 12`,
    'stroke="#e2b458" stroke-width="2"',
  ) +
  jewel(x + 7 * side, y + 20, 2.6) +
  jewel(x + 14 * side, y + 15, 2.6);

/**
 * `satisfies` checks every entry against `HairStyle` yet keeps the names for `HairName`. The price
 * is that an entry's type lists just the fields it has, so code that reads an optional one first
 * widens the entry to `HairStyle`. Back hair that reaches far down, as in `loose` to y 244, relies
 * on the body being painted over it.
 */
export const hairStyles = {
  /** Two rolls on the crown, a band of gold and a pin. */
  cloud: {
    back: longBack,
    front: `${parted}M82 47C66 31 74 11 92 17C97 19 100 23 101 27C102 23 106 19 111 17C129 11 137 31 121 47C110 41 94 41 82 47z`,
    strands: `${partedStrands}M84 41C74 29 82 19 92 23M118 41C128 29 120 19 110 23M92 39C88 31 92 27 97 29`,
    pins: metal('M76 47C88 38 114 38 127 47L125 52C112 45 92 45 78 52z') + jewel(101, 41, 4.5) + tassel(128, 45, 1),
  },
  /** Two rings tied with ribbons, and a fringe. */
  rings: {
    back: longBack,
    front: `${fringe}M76 50C52 52 42 30 56 18C70 8 88 22 86 44zM70 42C76 34 72 24 63 26C54 30 58 42 70 42zM126 50C150 52 160 30 146 18C132 8 114 22 116 44zM132 42C126 34 130 24 139 26C148 30 144 42 132 42z`,
    strands: `${fringeStrands}M52 40C46 30 54 20 64 19M150 40C156 30 148 20 138 19`,
    pins:
      cloth('M74 46l14-4 4 8-15 5zM72 52l-14 18 5 4 15-19zM128 46l-14-4-4 8 15 5zM130 52l14 18-5 4-15-19z') +
      petals(81, 47, 0.8) +
      petals(121, 47, 0.8),
  },
  /** A tall tail held by a ring. */
  tail: {
    back: `${shortBack}M112 40C140 20 172 40 168 84C166 120 176 146 164 180C154 160 150 130 146 104C142 76 132 56 112 48z`,
    front: `${fringe}M90 46C86 24 104 14 118 22C126 28 124 40 116 47z`,
    strands: `${fringeStrands}M124 34C148 34 160 56 158 90M126 42C142 50 152 76 154 106M162 110C166 130 168 146 165 162`,
    pins: metal('M88 47C86 38 90 30 98 28L118 30C122 36 122 42 119 48C110 43 98 43 88 47z') + jewel(104, 37, 4),
  },
  /** Three high loops, as in pictures of flying fairies. */
  loops: {
    back: longBack,
    front: `${parted}M90 48C70 40 66 8 82 2C94 0 100 16 101 40zM93 38C82 28 80 12 86 10C92 12 96 26 96 38zM112 48C132 40 136 8 120 2C108 0 102 16 101 40zM109 38C120 28 122 12 116 10C110 12 106 26 106 38z`,
    strands: `${partedStrands}M76 26C74 14 78 6 84 6M126 26C128 14 124 6 118 6`,
    pins:
      metal('M80 49C92 40 110 40 122 49L119 53C110 47 92 47 83 53z') +
      petals(101, 44, 1.1) +
      tassel(80, 48, -1) +
      tassel(122, 48, 1),
  },
  /** Loose, with a thin circlet. */
  loose: {
    isWhite: true,
    back: 'M58 78C30 120 46 170 12 244C28 238 40 228 48 214H154C162 228 174 238 190 244C156 170 172 120 144 78C134 38 70 38 58 78z',
    front: parted,
    strands: partedStrands,
    pins:
      path('M62 76C76 62 88 60 101 70C114 60 128 62 140 76', 'fill="none" stroke="url(#metal)" stroke-width="2.6"') +
      jewel(101, 74, 4) +
      jewel(101, 82, 2.2),
  },
  /** A plait over one shoulder, flowers behind the ear. */
  plait: {
    back: shortBack,
    front: `${swept}M138 118C150 124 152 136 144 144C154 150 152 164 143 168C150 176 146 190 136 200C130 190 128 178 134 168C126 162 126 150 134 144C126 136 128 124 138 118z`,
    strands: `${sweptStrands}M132 128C138 132 144 138 146 142M132 152C138 156 144 162 146 166M134 176C138 180 142 184 142 188`,
    pins: petals(138, 92, 1.2) + petals(146, 106, 0.8) + petals(130, 80, 0.7),
  },
  /** A white veil over the hair. */
  veil: {
    back: 'M101 34C60 34 44 70 46 110C46 150 38 180 26 206H176C164 180 156 150 156 110C158 70 142 34 101 34z',
    front: parted,
    pins:
      path(
        'M101 34C62 34 44 66 46 106C47 140 40 170 30 200C52 184 58 150 56 118C54 88 68 58 101 55C134 58 148 88 146 118C144 150 150 184 172 200C162 170 155 140 156 106C158 66 140 34 101 34z',
        'fill="#fbf8f0" stroke="#8d8a80" stroke-width=".9"',
      ) +
      path(
        'M60 80C52 104 54 140 46 172M142 80C150 104 148 140 156 172M80 48C68 56 62 68 60 80',
        'fill="none" stroke="#c9c5b8"',
      ) +
      metal('M84 54C92 44 110 44 118 54L115 60C108 54 94 54 87 60z') +
      jewel(101, 50, 4),
  },
  /** A phoenix crown with strings of pearls. */
  phoenix: {
    back: longBack,
    front: parted,
    strands: partedStrands,
    pins:
      metal(
        'M64 58C60 40 66 28 78 30C76 20 88 14 94 22C94 10 108 10 108 22C116 14 126 20 124 30C138 28 142 40 138 58C116 46 86 46 64 58zM101 8l4 8-4 8-4-8z',
      ) +
      path(
        'M76 48C74 38 80 34 86 40M126 48C128 38 122 34 116 40M101 44V26M92 44C90 34 94 28 98 30M110 44C112 34 108 28 104 30',
        'fill="none" stroke="#8a5f22"',
      ) +
      jewel(101, 38, 5) +
      jewel(82, 44, 3) +
      jewel(120, 44, 3) +
      path(
        'M62 58v26M56 60v20M140 58v26M146 60v20',
        'stroke="#fff6e6" stroke-width="3" stroke-dasharray="0 4.5" stroke-linecap="round"',
      ),
  },
  /** Loose hair with the ears of a fox. */
  fox: {
    back: longBack,
    front: `${fringe}M62 66C52 44 50 24 56 12C70 18 82 32 88 46zM140 66C150 44 152 24 146 12C132 18 120 32 114 46z`,
    strands: fringeStrands,
    pins:
      path(
        'M64 56C58 42 57 30 59 22C68 28 75 36 79 46zM138 56C144 42 145 30 143 22C134 28 127 36 123 46z',
        'fill="#f0b9a6"',
      ) + petals(132, 62, 1),
  },

  /** A knot under a small crown, the mark of a man of standing. */
  crown: {
    back: manBack,
    front: swept + bun,
    strands: sweptStrands,
    pins: crownOfOffice + hairpin(35),
  },
  /** Half tied, two thin locks before the ears. */
  ribbon: {
    back: manBack,
    front: `${parted}M88 48C80 30 94 18 103 20C114 18 126 32 117 48z`,
    strands: partedStrands,
    pins: cloth(
      'M86 44C94 38 110 38 119 44L118 50C110 45 94 45 87 50zM119 45L150 58 154 70 140 62 122 52zM118 49L138 74 136 86 126 72 114 52z',
    ),
  },
  /** Tied high with a headband. */
  warrior: {
    back: `${shortBack}M100 40C70 10 34 30 36 74C36 104 26 120 34 150C46 134 50 106 56 86C62 66 80 56 100 50z`,
    front: wild,
    strands: `${wildStrands}M86 34C62 30 46 50 46 80M84 42C66 46 54 64 52 88`,
    pins:
      cloth('M57 78C76 68 126 68 146 78L146 87C126 77 76 77 57 87zM146 80l26 10 4 10-14-5-18-8z') +
      metal('M92 70h18l4 7-4 8H92l-4-8z') +
      jewel(101, 77.5, 3.4),
  },
  shaven: { isShaven: true },
  /** A soft square hat. */
  scholar: {
    back: manBack,
    front: swept,
    strands: 'M143 100C145 114 144 126 144 138M62 100C60 112 60 124 60 132',
    pins:
      path(
        'M58 76C58 56 66 36 76 28L128 27C140 36 147 56 146 76C120 62 82 62 58 76z',
        'fill="url(#sash)" stroke="#1a1c20" stroke-width="1"',
      ) +
      path(
        'M57 75C82 62 120 62 147 75L147 84C120 71 82 71 57 84zM76 28C84 38 87 50 87 64M128 27C121 38 117 50 117 64',
        'fill="none" stroke="#f3dca2" stroke-width="1.2" stroke-opacity=".8"',
      ) +
      jewel(102, 62, 4.5),
  },
  /** A knot with a wooden pin. */
  elder: {
    isOld: true,
    isWhite: true,
    back: manBack,
    front: `M102 46C74 46 56 62 54 90C53 104 56 118 60 130C64 116 62 104 68 92C72 80 84 66 102 64C120 66 130 80 134 92C140 104 138 116 142 130C147 118 150 104 149 90C147 62 130 46 102 46z${bun}`,
    strands: `M96 50C80 54 66 68 62 90M108 50C124 54 138 68 142 90M94 57C82 62 72 74 68 90M110 57C122 62 132 74 136 90M94 40C92 28 98 20 103 18M110 40C112 28 108 20 104 18`,
    pins:
      path('M72 36L134 30', 'stroke="#3c2412" stroke-width="5" stroke-linecap="round"') +
      path('M73 35.5L133 29.7', 'stroke="#a9753f" stroke-width="2.5" stroke-linecap="round"'),
  },
  /** A general's helmet. */
  helmet: {
    back: manBack,
    front: 'M60 96C62 110 62 120 58 134C54 122 54 108 56 96zM142 96C140 110 142 122 146 134C150 122 150 108 147 96z',
    strands: '',
    pins:
      path(
        'M101 2C92 -6 78 4 84 16C90 10 96 12 101 20C106 12 114 10 120 16C126 4 110 -6 101 2z',
        'fill="url(#sash)" stroke="#3a1512" stroke-width=".8"',
      ) +
      metal('M54 92C48 54 72 24 101 18C130 24 154 54 148 92C140 78 124 72 101 72C78 72 62 78 54 92z') +
      path('M101 20V70M78 32C72 44 70 58 70 74M124 32C130 44 132 58 132 74', 'fill="none" stroke="#6f4a16"') +
      metal(
        'M54 92C48 106 50 124 58 138L68 130C62 116 64 100 68 86zM148 92C154 106 152 124 144 138L134 130C140 116 138 100 134 86z',
      ) +
      metal('M101 46l11 12-5 18H95l-5-18z') +
      jewel(101, 60, 4.5),
  },
  /** An emperor's flat crown with strings of beads. */
  emperor: {
    back: manBack,
    front: swept + bun,
    strands: sweptStrands,
    pins:
      metal('M80 50L84 26H120L124 50C112 43 92 43 80 50z') +
      path('M58 18L146 14 150 24 54 28z', 'fill="#2a2d36" stroke="#c89b4b" stroke-width="1.6"') +
      path(
        'M62 30v34M72 30v38M82 29v40M122 28v40M132 27v38M142 26v34',
        'stroke="#fff0d0" stroke-width="3.2" stroke-dasharray="0 5" stroke-linecap="round"',
      ) +
      hairpin(40),
  },
  /** Long and loose, with horns. */
  horned: {
    isWhite: true,
    back: 'M58 78C32 120 46 170 8 236C24 234 38 226 48 212H154C164 226 178 234 194 236C156 170 170 120 144 78C134 38 70 38 58 78z',
    front: wild,
    strands: wildStrands,
    pins:
      path(
        'M66 60C52 50 40 34 42 10C50 26 64 36 80 44zM136 60C150 50 162 34 160 10C152 26 138 36 122 44z',
        'fill="url(#metal)" stroke="#2a1712"',
      ) + path('M52 38l8-6M58 46l9-6M150 38l-8-6M144 46l-9-6', 'stroke="#5d3f16"'),
  },
} satisfies Record<string, HairStyle>;

/**
 * Follows the table, so renaming a style breaks the fashions at compile time. A new style is
 * accepted at once, but no passer-by wears it until some camp lists it.
 */
export type HairName = keyof typeof hairStyles;
