import { PLACE } from '#art/places/Place';
import { Box, type Node, type Picture, type Ref, Sprite } from '#engine';
import { onPlace } from '#ui/kit/look/OnGround';
import type { NearView } from './ActivityLook';

/** On a place's picture: behind the counter, below which the lists begin. */
const FLOOR = 300;

/**
 * Draws the background in two parts: moved up above the counter, and below it the calm foot of the picture, stretched
 * over the rest.
 */
export const nearView = (picture: Picture, { rise, calmFrom }: NearView, bind: Ref<Node>) => (
  <Box name="NearView" bindNode={bind} width={0} height={0}>
    <Sprite
      picture={picture}
      {...onPlace(PLACE.width / 2, PLACE.height / 2 - rise)}
      trim={{ left: 0, right: 0, top: 0, bottom: PLACE.height - FLOOR - rise }}
    />
    <Sprite
      picture={picture}
      anchorY={0}
      {...onPlace(PLACE.width / 2, PLACE.height)}
      scaleY={(PLACE.height - FLOOR) / (PLACE.height - calmFrom)}
      trim={{ left: 0, right: 0, top: calmFrom, bottom: 0 }}
    />
  </Box>
);
