import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { breach, type Invasion } from '#art/places/breach';
import { gooseDesk } from '#art/places/gooseDesk';
import { glimpse, place } from '#art/places/Place';
import { surfRock } from '#art/places/surfRock';
import { framed } from '#art/scenes/banner';
import { oval, rounded, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

export const GROUP_CARD = { width: 584, height: 230 };

const invasion = (glyph: GlyphName, material: Material, stone: number, ...sky: readonly number[]): Invasion => ({
  sky,
  stone,
  relic: () => emboss(glyph, materials[material], 'relic'),
});

/** The look of an invasion, by `showBoss` of its group: what the invaders have lost, the wall, and the dusk over it. */
const invasions: Readonly<Record<string, Invasion>> = {
  1: invasion('broadsword', 'wood', 0x8a6a64, 0x2a1828, 0x7a2a34, 0xe0563c, 0xffb070),
  2: invasion('brush', 'violet', 0x756a94, 0x1e1838, 0x54367a, 0xb86aa8, 0xf4b8c8),
  12: invasion('lantern', 'cinnabar', 0x5a6284, 0x101a30, 0x2f3a66, 0x8a5a7a, 0xe89a80),
  22: invasion('wave', 'azure', 0x5f8490, 0x143446, 0x2f7490, 0x8ac0c0, 0xf0e0b0),
  3: invasion('plaque', 'ink', 0x8a929c, 0x2c3442, 0x6a7a8c, 0xb8c4cc, 0xf0ece0),
  13: invasion('feather', 'silver', 0x7a9078, 0x1f3c34, 0x4f8a6c, 0xb4cc90, 0xf8eab0),
  23: invasion('openBook', 'jade', 0xa08458, 0x3a2418, 0x8a5a2c, 0xdca04c, 0xffe09a),
  4: invasion('shortSword', 'silver', 0x6a4a48, 0x1c1014, 0x5a1418, 0xc83420, 0xff8a3c),
};

const invasionOf = (key: string): Invasion => invasions[key] ?? invasions[1];

function groupCard(key: string) {
  const { width, height } = GROUP_CARD;
  const seen = glimpse(breach(invasionOf(key)), { left: 40, top: 186, ...GROUP_CARD });
  return framed(width, height, invasionOf(key).sky[0], seen.svg);
}

export const art = pictures('ui/bosses', {
  lair: (key: string) => place(breach(invasionOf(key))),
  groupCard,
  surf: () => place(surfRock),
  desk: () => place(gooseDesk),
  /** Stands for whoever is still to be sent. */
  nobody: () =>
    document(
      112,
      112,
      path(oval(56, 56, 48), 'fill="#efe2c2" stroke="#c2a468" stroke-width="5" stroke-dasharray="16 10"') +
        wash(`${oval(56, 44, 15, 17)}M26 86q3-22 30-22t30 22z`, 0xb08f56, 0.8),
    ),
  /** Large enough for a number. */
  star: () => {
    const point = (index: number) => {
      const [radius, turn] = [index % 2 ? 31 : 52, (index * Math.PI) / 5];
      return `${Math.round(60 + radius * Math.sin(turn))} ${Math.round(62 - radius * Math.cos(turn))}`;
    };
    const outline = `M${Array.from({ length: 10 }, (_, index) => point(index)).join('L')}z`;
    const edge = (width: number) => `stroke-width="${width}" stroke-linejoin="round"`;
    return document(
      120,
      120,
      `<defs>${linear('gold', [0xfff0a8, 0xf4bc48, 0xd08a28])}</defs>` +
        path(outline, `fill="#6b3f1c" stroke="#6b3f1c" ${edge(16)}`) +
        path(outline, `fill="url(#gold)" stroke="url(#gold)" ${edge(9)}`),
    );
  },
  /** Its shackle stands open. */
  openLock: () =>
    document(
      34,
      40,
      path(
        'M8 20V12a8 8 0 0 1 15.500-3',
        `fill="none" stroke="${css(color.inkFaint)}" stroke-width="4" stroke-linecap="round"`,
      ) + wash(rounded(4, 19, 26, 19, 5), color.inkFaint),
    ),
  /** A slanting gleam that passes over the rows of rare errands. */
  sheen: () => {
    const gleam = [0, 0.5, 0].map(opacity => [color.goldLight, opacity] as const);
    const across = 'gradientUnits="userSpaceOnUse" x1="50" y1="0" x2="123" y2="23"';
    const light = linear('sheen', gleam, across);
    return document(130, 160, `<defs>${light}</defs>${path('M50 0h80L80 160H0z', 'fill="url(#sheen)"')}`);
  },
});
