import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { beams } from '#art/puppets/light';
import { backdrop } from '#art/scenes/backdrop';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { lanternLine } from '#art/scenes/lanterns';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, plaque, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

export const STEP = { width: 188, height: 290 } as const;

const bellTower = (x: number, y: number): string =>
  isle({ x, y, scale: 0.8, falls: true }, moods.spring) +
  pine(x - 58, y, 0.6) +
  at(x + 10, y, 0.7, hall({ storeys: 2, width: 110 }));

const feast = (): string =>
  at(580, 600, 1.7, hall({ storeys: 3, width: 130, roof: '#5a2a22' })) +
  at(110, 610, 1.2, hall({ storeys: 2, width: 130, roof: '#5a2a22' })) +
  lanternLine(720, 330, 250, 7, 0.7) +
  lanternLine(720, 110, 130, 5, 1.1);

const STEP_SIGNS: readonly GlyphName[] = ['lantern', 'wine', 'gate'];

/** A hanging with a sign on it; that of the last step is of gold. */
function hanging(step: number) {
  const { width, height } = STEP;
  const { base, deep } = step === STEP_SIGNS.length - 1 ? materials.gold : materials.cinnabar;
  const outline = plaque(3, 3, width - 6, height - 6, 12);
  return document(
    width,
    height,
    `<defs>${linear('silk', [base, deep])}</defs>` +
      path(outline, `fill="url(#silk)" stroke="${css(color.goldLight)}" stroke-width="3"`) +
      wash(plaque(11, 58, width - 22, height - 69, 8), color.paper) +
      at(width / 2 - 22, 9, 0.44, emboss(STEP_SIGNS[step], materials.gold)),
  );
}

export const art = pictures('ui/mission', {
  /** The morning bell has rung. */
  morning: () => backdrop({ mood: 'spring', horizon: 420, seed: 3, shade: color.jadeDeep }, bellTower(610, 250)),
  feast: () => backdrop({ mood: 'fire', horizon: 640, seed: 5, shade: 0x3a1614 }, feast()),
  hanging,
  glow: () => beams(materials.gold),
});
