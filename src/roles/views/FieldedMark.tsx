import { color } from '#art/theme';
import type { NodeProps } from '#engine';
import { Slip } from '#ui/items/icon/parts';

/** The mark on a role that stands in a line-up. */
export const FieldedMark = (props: NodeProps) => (
  <Slip name="Fielded" text="#role.fielded" fill={color.goldDeep} {...props} />
);
