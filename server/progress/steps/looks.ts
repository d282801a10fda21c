import { useFrame, wear } from '#server/features/main/looks';
import { markSeen } from '#server/features/main/profile';
import { gainFrame } from '#server/owned/gainFrame';
import { ownTitles } from '#server/owned/titles';
import type { Step } from '../Progress';

const PORTRAITS = 1;
const FIRST_GAINED_FRAME = 2;
const STAGES_PER_FRAME = 15;

/** A frame for each stretch of the road, and the newest of the titles that the road has brought. */
export const looks: Step = (player, { stage }) => {
  const frames = Array.from({ length: Math.floor(stage / STAGES_PER_FRAME) }, (_, i) => FIRST_GAINED_FRAME + i);
  for (const id of frames) gainFrame(player, id);
  if (frames.length > 0) useFrame(player, frames[frames.length - 1]);
  if (stage > 0) markSeen(player, PORTRAITS);
  wear(player, ownTitles(player).at(-1)?.designationId ?? 0);
};
