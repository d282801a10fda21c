import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { ribbonMountain } from '#art/places/ribbonMountain';
import { schoolroom } from '#art/places/schoolroom';
import { at, plaque, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';

export const STEP = { width: 188, height: 290 } as const;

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
  school: () => place(schoolroom),
  opening: () => place(ribbonMountain),
  hanging,
});
