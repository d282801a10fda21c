import { Box, type NodeProps } from '#engine';

/** A container without a size: what it holds is placed from it, and never lays it out anew. */
export const Point = (props: NodeProps) => <Box width={0} height={0} {...props} />;
