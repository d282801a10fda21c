import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { hall } from '#art/scenes/halls';
import { pine } from '#art/scenes/life';
import { flame, line, peak } from '#art/scenes/parts';
import { at } from '#art/shapes';
import { document, path, radial } from '#art/svg';
import { color } from '#art/theme';
import type { Picture } from '#engine';
import { EMenuFrameTabType as Tab } from '#enums';

const sign = (glyph: GlyphName, material: Material, x = 10, y = 10, scale = 0.8) =>
  at(x, y, scale, emboss(glyph, materials[material], glyph));

const rock = path(
  'M6 80Q50 70 94 80L80 90 62 88 50 98 36 89 20 90z',
  'fill="#5f9a86" stroke="#14212a" stroke-width="2"',
);

const ROAD = 'M-4 2C30-10-36-18-14-30S0-42-10-48';

const drawings: Readonly<Record<number, () => string>> = {
  [Tab.DONG_TIAN]: () =>
    rock + pine(74, 80, 0.56, 0x5fa377) + at(42, 82, 0.86, hall({ storeys: 1, width: 92, roof: '#d9a64a' })),
  [Tab.FACTION]: () => sign('banner', 'cinnabar'),
  [Tab.XIU_XING]: () => sign('lotusSeat', 'rose', 12, 28, 0.76) + sign('meditation', 'gold', 18, 4, 0.64),
  [Tab.LI_LIAN]: () =>
    at(50, 88, 1, peak(22, 26, 56, 0x4f9484) + peak(-10, 38, 80, 0x74b794) + line(ROAD, color.goldLight, 5)) +
    flame(74, 34, 0.62),
  [Tab.MINI_GAMES]: () => sign('paperCrane', 'violet'),
  [Tab.ROLE]: () => sign('jian', 'silver', 16, 4, 0.8) + sign('robe', 'azure', 10, 16, 0.76),
  [Tab.CHAT]: () => sign('talk', 'jade'),
  [Tab.ENDLESS_TOWER]: () => sign('pagoda', 'gold', 6, 4, 0.88),
  [Tab.LUN_JIAN]: () => sign('crossedSwords', 'silver'),
};

const halo = `<defs>${radial('halo', [
  [color.goldLight, 0.9],
  [color.goldLight, 0.5],
  [color.goldLight, 0],
])}</defs><circle cx="50" cy="50" r="50" fill="url(#halo)"/>`;

const SELECTED = 2;

const art = pictures('ui/main', {
  tab: (tab: number, state: number) => document(100, 100, (state === SELECTED ? halo : '') + drawings[tab]()),
});

/** By a name such as "main_btn4_2": the tab, and 1 at rest or 2 when selected. */
export function tabIcon(name: string): Picture {
  const [tab, state] = name.replace('main_btn', '').split('_').map(Number);
  return art.tab(tab, state);
}
