import { piece } from '#art/pieces';
import { Column, type NodeProps, Sprite } from '#engine';

/** A dark ground for tabs that stand in front of a scene; give them `tabOnDark`. */
export const TabShelf = (props: NodeProps) => (
  <Column padding={[6, 14, 0, 14]} add={<Sprite path={piece.row.dark} />} {...props} />
);
