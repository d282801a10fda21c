import type { GlyphName } from '#art/glyphs';
import { Column, type Layout, type Props, Sprite } from '#engine';
import { type ButtonProps, RoundButton } from '#ui/kit/look';
import { art } from '../art';

/** Buttons along an edge of the scene. */
export const SideColumn = (props: Omit<Props<Layout>, 'direction'>) => (
  <Column top={96} width={84} gap={22} align="center" {...props} />
);

export const SideButton = ({ sign, children, ...props }: ButtonProps & { sign: GlyphName }) => (
  <RoundButton {...props}>
    <Sprite picture={art.sign(sign)} width={54} height={54} y={3} />
    {children}
  </RoundButton>
);
