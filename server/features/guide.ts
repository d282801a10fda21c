import { UserService } from '#protocol/user';
import type { Feature } from '../frame/GameServer';
import { playerState } from '../frame/state';

const finished = playerState('guide', (): { steps: number[] } => ({ steps: [] }));

/** The steps of the tutorial. */
export const guide: Feature = player => {
  const user = player.service(UserService);
  const push = () => user.GuideUpdateRes(finished(player));
  user.on('GuideUpdateRequest', ({ steps }) => {
    const known = finished(player);
    known.steps = [...new Set([...known.steps, ...steps])];
    push();
  });
  return push;
};
