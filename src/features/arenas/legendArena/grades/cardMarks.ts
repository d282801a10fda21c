import type { GetLegendArenaResponse } from '#protocol/legendArena';
import { ELegendStage, TRIAL_GRADE } from '../rules';

type Season = Pick<GetLegendArenaResponse, 'stage' | 'signUpGrade' | 'testOpen'>;

/** What a grade's card shows. `isReached` says that the player has cleared the stage that opens it. */
export function cardMarks({ stage, signUpGrade, testOpen }: Season, grade: number, isReached: boolean) {
  const isTrial = grade === TRIAL_GRADE;
  const isSignUp = stage === ELegendStage.SIGN_UP;
  const canJoin = signUpGrade === 0 && ((isTrial && testOpen) || (isSignUp && isReached));
  const isJoined = grade === signUpGrade;
  return {
    canJoin,
    isJoined,
    isLocked: !isReached && !(isSignUp ? isTrial : canJoin),
    isUnderWay: !isSignUp && isReached && !canJoin && !isJoined,
  };
}
