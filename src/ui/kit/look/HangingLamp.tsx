import { pictures } from '#art/lazy';
import { lantern } from '#art/scenes/parts';
import { at } from '#art/shapes';
import { document } from '#art/svg';
import { type NodeProps, Sprite } from '#engine';
import { Moving } from '../effect/Moving';
import { swing } from '../effect/swing';

const art = pictures('ui/lamp', { red: () => document(72, 66, at(36, 0, 1.7, lantern(0, 0))) });

/** A paper lantern that swings in the draught. Its position is the point from which it hangs. */
export const HangingLamp = ({ seconds = 1.7, ...props }: NodeProps & { seconds?: number }) => (
  <Sprite
    picture={art.red()}
    anchorY={1}
    angle={-5}
    add={<Moving way={node => swing(node, 5, seconds)} />}
    {...props}
  />
);
