import { inked, line } from '../figures/rig';
import { linear, mix, path } from '../svg';
import type { Shades } from '../theme';

/** The colours of a creature: its body, and its mane, horns or trim. */
export const hideDefs = (coat: Shades, mane: Shades): string =>
  `<defs>${linear('coat', [mix(coat.base, coat.light, 0.55), coat.base, mix(coat.base, coat.deep, 0.8)], 'x2=".35" y2="1"')}` +
  // One for trunk and legs, so that they meet without a seam.
  linear(
    'flank',
    [mix(coat.base, coat.light, 0.4), coat.base, coat.deep],
    'gradientUnits="userSpaceOnUse" x2="0" y1="-120" y2="14"',
  ) +
  linear('belly', [mix(coat.light, 0xffffff, 0.5), coat.light]) +
  linear('mane', [mix(mane.base, mane.light, 0.6), mane.base, mane.deep]) +
  `${linear('metal', [0xfbe7b4, 0xe0aa4c, 0xa86f24])}</defs>`;

export const coat = (d: string): string => inked('url(#coat)', d, 2);
export const mane = (d: string): string => inked('url(#mane)', d, 1.8);
export const gold = (d: string): string => inked('url(#metal)', d, 1.5);
export const ivory = (d: string): string => inked('#fffaf0', d, 1.2);
export const belly = (d: string): string => path(d, 'fill="url(#belly)"');
export const crease = (d: string): string => line('#1f1c1b', d, 1.5, 0.45);
export const shade = (d: string): string => path(d, 'fill="#140c10" opacity=".18"');
export const disc = (x: number, y: number, r: number): string => `M${x} ${y - r}a${r} ${r} 0 1 0 .1 0z`;

/** The right eye of each mood, round (0, 0). */
const moods = {
  fierce:
    inked('#ffd84a', 'M-10 2L11-7C13 6 2 12-10 2z', 1.8) +
    path('M-1-2q3 5 0 9q-3-4 0-9z', 'fill="#1b1214" stroke="#1b1214" stroke-width="2"') +
    line('#1b1214', 'M-12 0L14-11', 3.6),
  round: ivory(disc(0, 0, 9)) + path(disc(-2, 0, 6), 'fill="#22161a"') + path(disc(-4, -3, 2.2), 'fill="#fff"'),
  sly:
    ivory('M-10 2Q0-7 12-4Q6 8-10 2z') +
    path(disc(-1, 0, 3.8), 'fill="#7a2a12"') +
    line('#1b1214', 'M-11 2Q0-8 15-6', 2.8),
  sleepy: line('#1b1214', 'M-9 0Q0 8 10 0l3-2', 3),
  glowing: path(disc(0, 0, 11), 'fill="#8ff5ff" opacity=".35"') + path('M-8 2L9-5C9 6 0 8-8 2z', 'fill="#dffcff"'),
};

export type Mood = keyof typeof moods;

/** Both eyes of a face that is turned a little to the left. */
export const eyes = (mood: Mood, x: number, y: number, gap = 16): string =>
  `<g transform="translate(${x + gap} ${y})">${moods[mood]}</g><g transform="translate(${x - gap} ${y}) scale(-.82 .94)">${moods[mood]}</g>`;

export const fangs = (x: number, y: number): string =>
  inked('#5a1418', `M${x - 15} ${y}q15 5 30-2q-2 16-16 16t-14-14z`) +
  ivory(`M${x - 12} ${y + 1}l3 8 4-7zM${x + 5} ${y + 1}l4 8 3-9z`);

export const pout = (x: number, y: number): string => line('#1b1214', `M${x - 8} ${y + 2}q8-6 16 0`, 2.4);
export const smile = (x: number, y: number): string => line('#1b1214', `M${x - 8} ${y}q8 8 16-1`, 2.4);
