import { guideSteps, type ENoviceStepType as Step } from '#enums';
import { finishGuideSteps } from '#server/features/main/guide';
import { type Progress, traveller } from '#server/progress/Progress';
import { play } from '#testing/play';

/** Somebody further on, who has seen everything but these steps. */
export const playWithout = (steps: readonly Step[], { stage }: Progress = traveller) =>
  play({
    as: { stage, hasEndedGuide: false },
    prepare: player =>
      finishGuideSteps(
        player,
        guideSteps.filter(step => !steps.includes(step)),
      ),
  });
