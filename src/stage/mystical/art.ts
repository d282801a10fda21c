import { pictures } from '#art/lazy';
import { inlaid } from '#art/maps/emblems';
import { meadow } from '#art/maps/landscape';
import { paletteOf } from '#art/maps/palette';
import { moved } from '#art/maps/pen';

export const mysticalArt = pictures('ui/mystical', {
  /** An old battlefield, with room in its middle for the vortex. */
  field: () =>
    meadow(
      'spirit',
      paletteOf('heavenGate').ground,
      { width: 476, height: 170 },
      moved([50, 150], inlaid('ironPass', 'flag', 0), 0.6) +
        moved([136, 146], inlaid('ironPass', 'armour', 1), 0.6) +
        moved([344, 146], inlaid('ironPass', 'armour', 2), 0.6) +
        moved([420, 150], inlaid('ironPass', 'drum', 3), 0.5),
    ),
});
