/*
 * Draws the parts of a face as strings of SVG that are joined one after another. Their coordinates
 * are absolute in one shared square, so the parts fit together without any offset; an open eye is
 * the exception, drawn about zero and then moved into place. `brows` holds bare path data that the
 * caller must still wrap and colour, while mouths, beards and marks are finished elements. The
 * fills `url(#skin)` and `url(#hair)` need gradients with those ids in the same document.
 */
import { path } from '../svg';

/**
 * The chin sits at x 95 or 96 while the top of the skull is at x 100, which turns the head
 * slightly to one side. Nose, mouths and beards are centred near 96 to match, so moving a chin
 * means moving them too.
 */
const outline = {
  slim: 'M68 86C66 100 67 112 71 124C77 137 87 147 96 151C106 147 121 137 128 123C132 112 134 100 132 86C130 64 114 54 100 54C85 54 70 64 68 86z',
  firm: 'M67 86C65 100 66 114 69 127C74 140 86 150 95 154C106 151 122 141 129 127C133 114 135 100 133 86C131 64 114 54 100 54C85 54 69 64 67 86z',
  broad:
    'M66 84C63 100 63 116 67 130C72 144 84 152 96 154C110 152 124 144 130 130C135 116 136 100 134 84C131 60 116 50 100 50C84 50 69 60 66 84z',
};

export type FaceShape = keyof typeof outline;

export const faceShape = (shape: FaceShape): string =>
  path(outline[shape], 'fill="url(#skin)" stroke="#8a5a48" stroke-width="1"');

/**
 * The height drives nearly every other measure of an eye, so changing it rescales iris, pupil,
 * lashes and fold together. The width is not part of the kind; `eyes` passes it in.
 */
export interface EyeKind {
  readonly height: number;
  /** How far the outer corner rises. */
  readonly slant: number;
  readonly shadow: string;
}

/**
 * `satisfies` checks the values but keeps the four names as literal keys. Closed eyes have no
 * entry here, so a caller must handle that case before it looks a kind up.
 */
export const eyeKinds = {
  gentle: { height: 13.5, slant: 0, shadow: '#c9584b' },
  clever: { height: 11.5, slant: 2, shadow: '#c9584b' },
  calm: { height: 9.8, slant: 0.5, shadow: '#8a5a48' },
  fierce: { height: 9, slant: 2.2, shadow: '#6b3a30' },
} satisfies Record<string, EyeKind>;

/** One eye, drawn round its middle; `side` is 1 for the nearer one, -1 for the other. */
function eye(x: number, y: number, width: number, kind: EyeKind, iris: string, side: number): string {
  // The farther eye is a little lower in height: 13.5 becomes 12.96.
  const h = kind.height * (side < 0 ? 0.96 : 1);
  // Signed by `side`, so that the inner corner faces the nose in both eyes: with width 19 and side
  // 1 it is -9.5, with width 16 and side -1 it is 8.
  const inner = (-width / 2) * side;
  const outer = (width / 2) * side;
  const r = (value: number): number => Math.round(value * 100) / 100;
  // Height of the outer corner. Y grows downwards, so subtracting the slant lifts it: for the
  // nearer clever eye -1.38 - 2 gives -3.38.
  const top = r(-h * 0.12 - kind.slant);
  // The upper lid from inner to outer corner, left open on purpose. It is finished in two ways
  // below: with a lower lid for the clip, and with a line back above it for the lashes.
  const lid = `M${r(inner)} ${r(h * 0.3)}C${r(inner * 0.7)} ${r(-h * 0.45)} ${r(outer * 0.1)} ${r(-h * 0.85)} ${r(outer)} ${top}`;
  // Both eyes end up in the same drawing, where ids must be unique, so each side has its own clip.
  const clip = side > 0 ? 'near' : 'far';
  const middle = 0.6 * side;
  // Later pieces cover earlier ones. The eyeball is a plain square of 40 that the clip cuts to the
  // shape of the lids; the lashes come after the clipped group because they reach outside it. The
  // glint is shifted by plus `h * 0.17` in both eyes, not mirrored, so the light seems to come
  // from one side.
  return (
    `<g transform="translate(${x} ${y})">` +
    path(
      `M${r(outer * 0.2)} ${r(-h * 0.8)}Q${r(outer * 1.1)} ${r(-h * 0.9)} ${r(outer * 1.35)} ${r(top - 1)}Q${r(outer)} ${r(h * 0.2)} ${r(outer * 0.7)} ${r(h * 0.3)}z`,
      `fill="${kind.shadow}" opacity=".28"`,
    ) +
    `<clipPath id="${clip}">${path(`${lid}C${r(outer * 0.75)} ${r(h * 0.5)} ${r(inner * 0.1)} ${r(h * 0.75)} ${r(inner)} ${r(h * 0.3)}z`, '')}</clipPath>` +
    `<g clip-path="url(#${clip})">${path('M-20-20h40v40h-40z', 'fill="#fffaf5"')}` +
    `<ellipse cx="${middle}" rx="${r(h * 0.45)}" ry="${r(h * 0.6)}" fill="${iris}"/><ellipse cx="${middle}" cy="-1" rx="${r(h * 0.22)}" ry="${r(h * 0.32)}" fill="#120d0f"/>` +
    `<ellipse cx="${middle}" cy="${r(h * 0.32)}" rx="${r(h * 0.26)}" ry="${r(h * 0.16)}" fill="#fff" opacity=".35"/>` +
    path(`M-20 ${r(-h)}h40v${r(h * 0.72)}h-40z`, 'fill="#3a2420" opacity=".25"') +
    `<circle cx="${r(middle + h * 0.17)}" cy="${r(-h * 0.22)}" r="${r(h * 0.13)}" fill="#fff"/></g>` +
    path(
      `${lid}L${r(outer * 1.24)} ${r(top - h * 0.38)}C${r(outer * 0.5)} ${r(-h * 1.18)} ${r(inner * 0.75)} ${r(-h * 0.95)} ${r(inner)} ${r(h * 0.3)}z`,
      'fill="#1b1517"',
    ) +
    path(
      `M0 ${r(h * 0.62)}Q${r(outer * 0.6)} ${r(h * 0.55)} ${r(outer * 0.95)} ${r(top + 2)}`,
      'fill="none" stroke="#5b332c" stroke-width=".8" opacity=".7"',
    ) +
    path(
      `M${r(inner * 0.7)} ${r(-h * 0.72)}Q${r(outer * 0.1)} ${r(-h * 1.5)} ${r(outer)} ${r(top - h * 0.73)}`,
      'fill="none" stroke="#b5806a" stroke-width=".7" opacity=".8"',
    ) +
    '</g>'
  );
}

/**
 * The farther eye is narrower, 16 against 19, which agrees with the turn of the head.
 */
export const eyes = (kind: EyeKind, iris: string): string =>
  eye(82, 113, 16, kind, iris, -1) + eye(113, 113, 19, kind, iris, 1);

/**
 * Spans 74 to 90 and 104 to 122, almost exactly where the open eyes lie (82 ± 8 and 113 ± 9.5), so
 * brows fit either.
 */
export const closedEyes = path(
  'M74 112C78 117 85 117 90 113M104 113C109 118 117 118 122 112M73 112l-3-2M123 112l3-2',
  'fill="none" stroke="#2a1f1f" stroke-width="2" stroke-linecap="round"',
);

export const brows = {
  willow:
    'M72 101C77 96 84 95 90 98.5C84 97.8 77 98.5 72 101zM104 98.5C111 95 119 95.5 126 101C119 98.5 111 97.8 104 98.5z',
  sword:
    'M70 103C75 97 83 97 91 102C90 103.5 88 103.5 87 103C82 100 76 100 70 103zM103 102.5C111 96 121 95 130 100C121 99.5 112 100.5 106 104C104 104.5 103 104 103 102.5z',
  thick:
    'M69 98C74 93 84 97 92 104C91 107 88 107 86 106C80 102 74 101 69 102zM102 104C110 96 121 92 131 97L131 101C121 100 112 102 106 107C104 107 102 106 102 104z',
  long: 'M66 112C64 104 72 97 90 101C90 104 88 104 86 104C76 103 70 105 66 112zM104 101C122 97 132 104 131 116C128 107 120 103 108 104C106 104 104 104 104 101z',
};

export type Brow = keyof typeof brows;

export const nose = path(
  'M92 121C90.5 126 88.5 128 90 129.5C92 130.5 94 130 95.5 129.5',
  'fill="none" stroke="#b5765e" stroke-width="1.1" stroke-linecap="round"',
);

const line = (d: string, width = 1.5): string =>
  path(d, `fill="none" stroke="#8a4034" stroke-width="${width}" stroke-linecap="round"`);

/**
 * Drawn so that `wry` lifts one corner: it runs from y 140.5 up to 136.5.
 */
export const mouths = {
  lips:
    path(
      'M88.5 138.5C91 136.5 94 137.5 95.5 138C97 137.5 100 136.5 103 138.5C100 142 92 142.5 88.5 138.5z',
      'fill="#c8493f"',
    ) + line('M88.5 138.5Q96 140 103 138.5', 0.8),
  smile:
    path('M88 137C91 136.5 94 137.5 95.5 138C97 137.5 101 136 104 136.5C101 142.5 91 143 88 137z', 'fill="#cf5b4f"') +
    line('M87 136.5Q96 141.5 105 136', 1),
  firm: line('M88 140C93 138.5 98 139 103 140') + path('M92 145q4 1.2 8 0', 'fill="none" stroke="#d39a80"'),
  wry: line('M88 140.5C94 141 99 139.5 105 136.5') + path('M92 145q4 1 8-.5', 'fill="none" stroke="#d39a80"'),
};

export type Mouth = keyof typeof mouths;

/**
 * Filled with the gradient of the hair, so a beard takes its colour from the head it is on.
 */
const whiskers = (d: string): string =>
  path(d, 'fill="url(#hair)" stroke="#101216" stroke-width=".6" stroke-opacity=".6"');

/**
 * `none` is an empty string, so the result can be joined in without a test.
 */
export const beards = {
  none: '',
  goatee: whiskers(
    'M91 146C94 144 99 144 101 146C101 154 99 162 96 168C92 162 90 154 91 146zM84 139C88 134 94 134 96 136C98 134 104 134 109 139C104 138 99 137.5 96 138.5C93 137.5 88 138 84 139z',
  ),
  long: whiskers(
    'M70 122C76 136 84 142 96 143C108 142 120 136 127 122C128 142 120 160 112 176C106 190 100 198 95 206C92 196 84 186 80 174C74 158 68 140 70 122zM80 141C86 133 94 133 96 136C98 133 107 133 114 141C107 138 100 138 96 140C92 138 86 138 80 141z',
  ),
  full: whiskers(
    'M68 116C72 130 80 136 88 134C92 132 100 132 104 134C114 136 124 130 130 114C134 138 118 164 98 168C78 166 64 140 68 116zM90 139C94 142 100 142 104 139C100 137.5 94 137.5 90 139z',
  ),
};

export type Beard = keyof typeof beards;

const red = 'fill="#c8392f"';

/** Painted or born between the brows. */
export const marks = {
  none: '',
  flower: path('M98 86c3 3 3 6 0 9c-3-3-3-6 0-9zM93 88q3 1 4 5q-4-1-4-5zM103 88q-3 1-4 5q4-1 4-5z', red),
  drop: path('M98 85c4 5 4 9 0 11c-4-2-4-6 0-11z', red),
  flame: path('M98 82c1 4 5 6 4 10c-1 4-7 4-8 0c-1-3 2-3 2-6c1 1 1 2 1 3c1-2 1-4 1-7z', red),
  scar: path(
    'M118 94L126 128M117 104l6-2M120 116l6-2',
    'fill="none" stroke="#a3503f" stroke-width="1.5" stroke-linecap="round"',
  ),
  eye:
    path('M98 84c4 4 4 9 0 13c-4-4-4-9 0-13z', 'fill="#fffaf5" stroke="#8a3a2a"') +
    '<ellipse cx="98" cy="90.5" rx="1.6" ry="3" fill="#b8432f"/>',
};

export type Mark = keyof typeof marks;

export const blush = path('M74 127q6-4 12-2q-4 5-10 5zM112 125q7-3 12 0q-5 6-11 4z', 'fill="#e2786a" opacity=".25"');

/**
 * Must be painted before the face, whose outline covers their inner edges.
 */
export const ears = path(
  'M68 104C60 98 57 106 60 116C62 126 68 132 71 128M132 104C140 98 144 106 141 116C139 126 132 132 129 128',
  'fill="#f3cdb1" stroke="#8a5a48"',
);

/** Scars of the burning incense that a monk takes his vows with. */
export const vows = [86, 98, 110]
  .flatMap(x => [62, 71].map(y => `<circle cx="${x}" cy="${y}" r="1.7" fill="#b98468"/>`))
  .join('');
