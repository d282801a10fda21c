import { type ENoviceStepType, ErrorCode, guideSteps } from '#enums';
import { UserService } from '#protocol/user';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';

const finished = playerState('guide', (): { steps: number[] } => ({ steps: [] }));

export function finishGuideSteps(player: Player, steps: readonly ENoviceStepType[]): void {
  const known = finished(player);
  known.steps = [...new Set([...known.steps, ...steps])];
}

/** The steps of the tutorial. */
export const guide: Feature = {
  serve(player) {
    const user = player.service(UserService);
    const push = () => user.GuideUpdateRes(finished(player));
    user.on('GuideUpdateRequest', ({ steps }) => {
      const areKnown = steps.every(step => guideSteps.includes(step));
      allow(areKnown, ErrorCode.ERROR_PARAMETER);
      finishGuideSteps(player, steps);
      push();
    });
    return push;
  },
};
