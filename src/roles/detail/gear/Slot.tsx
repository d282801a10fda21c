import type { GlyphName } from '#art/glyphs';
import { piece } from '#art/pieces';
import { type NodeProps, Sprite } from '#engine';
import { ICON_SIZE } from '#ui/items/icon';
import { MeskButton } from '#ui/kit/button';
import { art } from '../art';

export const SLOT_SCALE = 0.78;
const SIDE = ICON_SIZE * SLOT_SCALE;

/** A place for something that the role carries; the children cover the outline of what belongs there. */
export const Slot = ({ glyph, add, children, ...props }: NodeProps & { glyph: GlyphName }) => (
  <Sprite picture={art.plate()} width={SIDE} height={SIDE} add={[<MeskButton />, add]} {...props}>
    <Sprite picture={art.outline(glyph)} width={56} height={56} />
    {children}
  </Sprite>
);

export const Lock = (props: NodeProps) => <Sprite path={piece.mark.lock_gold} width={32} y={4} {...props} />;

/** Place of a red point: out of the way of the level in that corner. */
export const DOT_PLACE = { right: -14, top: -14 };

/** Says that something can be put here. */
export const Plus = (props: NodeProps) => (
  <Sprite path={piece.button.plus} width={30} height={30} x={24} y={-20} {...props} />
);
