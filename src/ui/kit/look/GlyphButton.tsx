import { glyphPicture } from '#art/glyphPicture';
import type { GlyphName } from '#art/glyphs';
import { Sprite } from '#engine';
import { RoundButton, type RoundButtonProps } from './RoundButton';

/** A round button with a golden sign on it. */
export const GlyphButton = ({ glyph, children, ...props }: RoundButtonProps & { glyph: GlyphName }) => (
  <RoundButton {...props}>
    <Sprite picture={glyphPicture(glyph)} width={48} height={48} y={3} />
    {children}
  </RoundButton>
);
