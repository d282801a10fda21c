import { PLAY } from '#art/effects/layers';
import { airOver, type GroundName } from '#art/grounds';
import type { Row } from '../compiler/Feature';

/** The picture of a ground, and what drifts over it. */
export const battleground = (ground: GroundName): Row<'mapConfig'> => ({
  fightBg: ground,
  bgEffect: airOver(ground),
  tag2: PLAY,
});
