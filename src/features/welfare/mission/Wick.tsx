import { WICK_IMAGE } from '#art/creatures/ids';
import { PathConfig } from '#core/PathConfig';
import { Box, type NodeProps } from '#engine';
import { SpineKit } from '#ui/kit/effect';

/** Of the figure at its own size. */
const WIDTH = 190;
const HEIGHT = 250;

/** The spirit of the lamp, who keeps the accounts. She looks to the right. */
export const Wick = ({ size, ...props }: NodeProps & { size: number }) => (
  <Box width={WIDTH * size} height={HEIGHT * size} {...props}>
    <SpineKit
      path={PathConfig.getSpineRole(WICK_IMAGE)}
      animation="stand"
      isLoop={true}
      y={(-HEIGHT * size) / 2}
      scaleX={-size}
      scaleY={size}
    />
  </Box>
);
