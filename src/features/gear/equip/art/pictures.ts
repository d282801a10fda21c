import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { anvil, coldSmithy, smithy, stump } from '#art/places/smithy';
import { document, radial } from '#art/svg';
import { qualityShades } from '#art/theme';

/** From the upper edge of the picture to where a piece lies on it. */
export const ANVIL = { width: 440, height: 336, face: 24 };
export const STUMP = { width: 320, height: 190, face: 20 };

export const art = pictures('ui/equip', {
  smithy: () => place(smithy),
  coldSmithy: () => place(coldSmithy),
  anvil: () => glimpse(anvil, { left: -220, top: -314, ...ANVIL }),
  /** Falls round a piece of that quality. */
  light: (quality: number) => {
    const { light, base } = qualityShades(quality);
    const colors = [
      [light, 0.8],
      [base, 0.45],
      [base, 0.14],
      [base, 0],
    ] as const;
    return document(240, 240, `<defs>${radial('l', colors)}</defs><circle cx="120" cy="120" r="120" fill="url(#l)"/>`);
  },
  /** What the owner of a weapon stands on. */
  stump: () => glimpse(stump, { left: -160, top: -158, ...STUMP }),
});
