import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { document } from '#art/svg';
import { Sprite } from '#engine';
import { RoundButton, type RoundButtonProps } from './RoundButton';

export const { goldSign } = pictures('ui/kit', {
  goldSign: (glyph: GlyphName) => document(100, 100, emboss(glyph, materials.gold)),
});

/** A round button with a golden sign on it. */
export const GlyphButton = ({ glyph, children, ...props }: RoundButtonProps & { glyph: GlyphName }) => (
  <RoundButton {...props}>
    <Sprite picture={goldSign(glyph)} width={48} height={48} y={3} />
    {children}
  </RoundButton>
);
