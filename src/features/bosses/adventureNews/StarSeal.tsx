import { type Label, type NodeProps, type Ref, Sprite } from '#engine';
import { IconText } from '#ui/items/icon/parts';
import { art } from '../art';

/** One star with their number, where a chain of them would have to be counted. */
export const StarSeal = ({ size, bindLabel, ...props }: NodeProps & { size: number; bindLabel: Ref<Label> }) => (
  <Sprite picture={art.star()} width={size} height={size} {...props}>
    <IconText name="Stars" bind={bindLabel} face="title" fontSize={size * 0.46} y={-size * 0.04} />
  </Sprite>
);
