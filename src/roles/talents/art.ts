import { chances } from '#art/chance';
import { pictures } from '#art/lazy';
import { full } from '#art/scenes/distance';
import { range } from '#art/scenes/mountains';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const [WIDTH, HEIGHT] = [720, 1280];
const NIGHT = [0x12142e, 0x2a2758, 0x51458a, 0x8b78ae];
const PALE = 0xb9aee8;

/** Where the four slots lie, from the middle of their arch. */
export const SLOT_PLACES = [
  { x: -228, y: -56 },
  { x: -84, y: 56 },
  { x: 84, y: 56 },
  { x: 228, y: -56 },
];

const ARCH = { width: 480, height: 140 };
const THREAD = `M${SLOT_PLACES.map(({ x, y }) => `${ARCH.width / 2 + x} ${ARCH.height / 2 - y}`).join('L')}`;

function stars(count: number, size: number, opacity: number): string {
  const next = chances(count);
  const dots = Array.from({ length: count }, () => `M${Math.round(next() * WIDTH)} ${Math.round(next() * 760)}h0`);
  return path(
    dots.join(''),
    `stroke="#fff6dc" stroke-opacity="${opacity}" stroke-width="${size}" stroke-linecap="round"`,
  );
}

const thread = (tint: number, attributes: string): string =>
  path(THREAD, `fill="none" stroke="${css(tint)}" stroke-linecap="round" stroke-linejoin="round" ${attributes}`);

export const art = pictures('ui/talents', {
  /** The night sky, in which talents are a constellation. */
  sky: () =>
    document(
      WIDTH,
      HEIGHT,
      `<defs>${linear('sky', NIGHT)}</defs>${full(WIDTH, HEIGHT, 'sky')}${stars(110, 2, 0.45)}${stars(26, 3.6, 0.8)}` +
        range({
          seed: 31,
          width: WIDTH,
          foot: 760,
          height: 250,
          color: 0x3a3470,
          mist: 0x6d5f9e,
          ink: 0.8,
          steep: true,
        }),
    ),

  /** Behind and below the role. */
  aura: () =>
    document(
      360,
      360,
      `<defs>${radial('a', [
        [PALE, 0.55],
        [PALE, 0.2],
        [PALE, 0],
      ])}</defs><circle cx="180" cy="180" r="180" fill="url(#a)"/>` +
        `<g fill="none" stroke="${css(PALE)}" stroke-opacity=".45"><circle cx="180" cy="180" r="128"/>` +
        '<circle cx="180" cy="180" r="140" stroke-width="5" stroke-dasharray="1.5 11"/></g>',
    ),

  darkThread: () => document(ARCH.width, ARCH.height, thread(PALE, 'stroke-width="3" stroke-dasharray="1 10"')),
  litThread: () =>
    document(
      ARCH.width,
      ARCH.height,
      thread(color.gold, 'stroke-width="12" stroke-opacity=".35"') + thread(color.goldLight, 'stroke-width="4"'),
    ),

  socket: (isSelected: boolean) => {
    const rim = isSelected ? [0xfff3c8, 0xe0a944, 0x8f5f1e] : [0xe3dcff, 0x8f82cf, 0x453a86];
    return document(
      108,
      108,
      `<defs>${radial('s', [0x37326a, 0x14142e])}${linear('r', rim, 'x2="1" y2="1"')}</defs>` +
        '<circle cx="54" cy="54" r="47" fill="url(#s)" stroke="url(#r)" stroke-width="6"/>' +
        [0, 90, 180, 270]
          .map(turn => path('M54 0l7 8-7 8-7-8z', `fill="url(#r)" transform="rotate(${turn} 54 54)"`))
          .join(''),
    );
  },

  plus: (isSelected: boolean) =>
    document(
      44,
      44,
      path(
        'M22 4v36M4 22h36',
        `stroke="${css(isSelected ? color.goldLight : PALE)}" stroke-width="7" stroke-linecap="round"`,
      ),
    ),

  /** Below a talent's number. */
  disc: (isSelected: boolean) =>
    document(
      32,
      32,
      `<circle cx="16" cy="16" r="14" fill="${isSelected ? '#fff3c8' : '#e9e4ff'}" stroke="${css(isSelected ? color.gold : PALE)}" stroke-width="2.5"/>`,
    ),
});
