import { ErrorCode } from '#enums';
import { UserService } from '#protocol/user';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';

const finished = playerState('guide', (): { steps: number[] } => ({ steps: [] }));

/** Far more than the tutorial has. */
const MOST_STEPS = 1000;

/** The steps of the tutorial. */
export const guide: Feature = {
  serve(player) {
    const user = player.service(UserService);
    const push = () => user.GuideUpdateRes(finished(player));
    user.on('GuideUpdateRequest', ({ steps }) => {
      const known = finished(player);
      known.steps = [...new Set([...known.steps, ...steps])];
      allow(known.steps.length <= MOST_STEPS, ErrorCode.ERROR_PARAMETER);
      push();
    });
    return push;
  },
};
