import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, onBothSides, oval, rounded, turned, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

const SCREEN_WIDTH = 720;
export const GROUP_CARD = { width: 584, height: 230 };
export const NOTICE_BOARD = { width: 584, height: 150 };

interface Lair {
  readonly mood: MoodName;
  /** What lies about there. */
  readonly relic: GlyphName;
  readonly material: Material;
}

/** By the groups' `showBoss`. */
const lairs: Readonly<Record<string, Lair>> = {
  1: { mood: 'autumn', relic: 'broadsword', material: 'wood' },
  2: { mood: 'spirit', relic: 'brush', material: 'violet' },
  12: { mood: 'night', relic: 'lantern', material: 'cinnabar' },
  22: { mood: 'dawn', relic: 'wave', material: 'azure' },
  3: { mood: 'snow', relic: 'plaque', material: 'ink' },
  13: { mood: 'spring', relic: 'feather', material: 'silver' },
  23: { mood: 'autumn', relic: 'openBook', material: 'jade' },
  4: { mood: 'fire', relic: 'shortSword', material: 'silver' },
};

const lairOf = (key: string): Lair => lairs[key] ?? lairs[1];

function relics({ relic, material }: Lair, places: readonly (readonly [x: number, y: number, scale: number])[]) {
  const one = (index: number) => turned(0, 0, index % 2 ? 14 : -18, emboss(relic, materials[material], `r${index}`));
  return places.map(([x, y, scale], index) => at(x, y, scale, one(index))).join('');
}

function lairScene(key: string) {
  const lair = lairOf(key);
  const ground = isle({ x: 360, y: 470, scale: 2.4 }, moods[lair.mood]);
  // biome-ignore format: places read better in a row
  const strewn = relics(lair, [[130, 420, 0.7], [520, 380, 0.8], [200, 440, 0.45]]);
  return backdrop({ mood: lair.mood, horizon: 560, seed: Number(key), shade: color.nightDeep }, ground + strewn);
}

function groupCard(key: string) {
  const lair = lairOf(key);
  // biome-ignore format: places read better in a row
  const strewn = relics(lair, [[320, 150, 0.6], [520, 130, 0.6]]);
  return banner({ ...GROUP_CARD, mood: lair.mood, seed: Number(key) }, strewn);
}

/** A round terrace between two pillars with a charm each. */
function demonTerrace(): string {
  const steps = [270, 230, 190].map(
    (half, step) =>
      wash(oval(360, 492 - 16 * step, half, half / 6), color.nightDeep) +
      path(oval(360, 482 - 16 * step, half, half / 6), `fill="#5b4a4c" stroke="${css(color.gold)}" stroke-width="2"`),
  );
  const chain = `fill="none" stroke="${css(color.goldDeep)}" stroke-width="6" stroke-dasharray="10 5"`;
  const pillar =
    path('M180 250Q240 420 330 430', chain) +
    wash(rounded(160, 220, 36, 250, 6), color.cinnabarDeep) +
    wash(rounded(150, 208, 56, 18, 6), color.gold) +
    wash(rounded(168, 270, 20, 76, 2), color.goldLight) +
    path('M178 278v60M172 290h12M172 304l12 8M184 320l-12 8', `stroke="${css(color.cinnabar)}" stroke-width="2"`);
  return steps.join('') + onBothSides(pillar, SCREEN_WIDTH);
}

/** The board at the mountain's gate, with its notes. */
function noticeBoard(): string {
  const note = (x: number, y: number, angle: number) =>
    turned(
      x,
      y,
      angle,
      wash(rounded(-15, -22, 30, 44, 2), color.paper) +
        path('M7 -14v28M0 -14v22M-7 -14v14', `stroke="${css(color.inkSoft)}" stroke-width="2" stroke-dasharray="4 2"`) +
        wash(oval(-7, 13, 4), color.cinnabar),
    );
  return (
    wash('M404 40h10v110h-10zM546 40h10v110h-10z', 0x4a2e18) +
    wash(rounded(398, 46, 164, 74, 4), 0x8a5a30) +
    wash('M380 48q22 -4 34 -24h132q12 20 34 24z', color.jadeDeep) +
    [-6, 4, -3, 7].map((angle, index) => note(424 + 37 * index, 82 + 3 * (index % 2), angle)).join('')
  );
}

function mountainGate(): string {
  const { pine: green } = moods.spring;
  return pine(90, 330, 1, green) + at(360, 330, 1.3, hall({ storeys: 2, width: 150 })) + pine(640, 340, 0.8, green);
}

export const art = pictures('ui/bosses', {
  lair: lairScene,
  groupCard,
  terrace: () => backdrop({ mood: 'fire', horizon: 570, seed: 9, shade: color.nightDeep }, demonTerrace()),
  gate: () => backdrop({ mood: 'spring', horizon: 380, seed: 17, shade: color.jadeDeep }, mountainGate()),
  noticeBoard: () =>
    banner({ ...NOTICE_BOARD, mood: 'spring', seed: 4 }, lanternLine(NOTICE_BOARD.width, 4, 10, 5, 0.5), noticeBoard()),
  /** A slanting gleam that passes over the rows of rare errands. */
  sheen: () => {
    const gleam = [0, 0.5, 0].map(opacity => [color.goldLight, opacity] as const);
    const across = 'gradientUnits="userSpaceOnUse" x1="50" y1="0" x2="123" y2="23"';
    const light = linear('sheen', gleam, across);
    return document(130, 160, `<defs>${light}</defs>${path('M50 0h80L80 160H0z', 'fill="url(#sheen)"')}`);
  },
});
