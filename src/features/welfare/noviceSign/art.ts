import { materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { beams } from '#art/puppets/light';
import { backdrop, eaves } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { cranes, pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, turned } from '#art/shapes';
import { color } from '#art/theme';
import { glow, thing } from '#ui/main/art/doors/parts';

export const WELCOME = { width: 500, height: 250 } as const;
export const TOMORROW = { width: 480, height: 400 } as const;
export const DRAWS = { width: 584, height: 232 } as const;

const TALISMANS = 7;

/** Held like a hand of cards, above the origin. */
const talismans = (): string =>
  glow(0, -110, 150, color.gold) +
  Array.from({ length: TALISMANS }, (_, i) =>
    turned(0, 0, 17 * (i - (TALISMANS - 1) / 2), thing('talisman', i % 2 ? 'gold' : 'cinnabar', 0, -130, 104)),
  ).join('');

const inn = (): string =>
  isle({ x: 250, y: 150, scale: 0.5 }, moods.dawn) +
  pine(284, 150, 0.45) +
  at(244, 150, 0.55, hall({ storeys: 1, width: 110 }));

export const art = pictures('ui/noviceSign', {
  welcome: () => banner({ ...WELCOME, mood: 'dawn', seed: 2 }, inn() + lanternLine(WELCOME.width, -6, -10, 7, 0.45)),
  tomorrow: () => banner({ ...TOMORROW, mood: 'spirit', seed: 6 }, cranes(90, 300, 0.8, color.paper)),
  light: () => beams(materials.gold),
  draws: () => banner({ ...DRAWS, mood: 'fire', seed: 3 }, '', at(424, 226, 0.86, talismans())),
  night: () => backdrop({ mood: 'night', horizon: 560, seed: 7, shade: moods.spirit.ink[2] }, eaves(color.night)),
});
