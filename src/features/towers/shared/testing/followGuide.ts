import { isVisible, turn } from '#testing';
import { Sitting } from '#testing/player/Sitting';

/** Follows the guide's finger until something is in sight, for a minute at most. */
export async function followGuideTo(name: string): Promise<void> {
  const sitting = new Sitting(turn, () => {});
  while (!isVisible(name) && sitting.time < 60)
    if (!(await sitting.dismiss()) && !(await sitting.followFinger())) await sitting.wait();
}
