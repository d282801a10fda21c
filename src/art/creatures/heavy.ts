import type { Joints } from '../figures/motions';
import { HIP } from '../figures/rig';

/**
 * How giants follow the poses: what throws others hardly moves them. `ground` names the limbs with the ground that they
 * bring along, whose joint is (0, 0): it stays where it is.
 */
export function heavy(share: number, ...ground: readonly string[]): Joints {
  const lift = (y: number) => y * (y < 0 ? 0.2 : 0.4);
  const turn = (lean: number) => (lean * share * Math.PI) / 180;
  const high = -HIP.pivot[1];
  return {
    'hip.x': ({ x }) => x * 0.5,
    'hip.y': ({ y }) => lift(y),
    'hip.angle': ({ lean }) => lean * share,
    'shadow.x': ({ x }) => x * 0.5,
    ...Object.fromEntries(
      ground.flatMap((name): [string, Joints[string]][] => [
        [`${name}.angle`, ({ lean }) => -lean * share],
        [`${name}.x`, ({ lean, x }) => -high * Math.sin(turn(lean)) - x * 0.5],
        [`${name}.y`, ({ lean, y }) => high * (1 - Math.cos(turn(lean))) - lift(y)],
      ]),
    ),
  };
}
