import { resource } from '#core/text/rewards';
import { EActivityType, EHeadResType } from '#enums';
import { badgeTrack } from '#server/features/activities/badges';
import { isOpenTo, runOfType } from '#server/features/activities/runs';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

const POINTS = 450;

/** Has come some way along the badge track, and taken its first reward. */
export const badges: Step = player => {
  const run = runOfType(player, EActivityType.SMELT_MEDAL);
  if (!run || !isOpenTo(player, run)) return;
  gain(player, [resource(EHeadResType.BADGE_POINTS, POINTS)]);
  const track = badgeTrack(player, run);
  track.claim([track.states[0].v1]);
};
