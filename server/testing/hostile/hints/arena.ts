import { round } from '#server/features/arenas/arena/round';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ChallengeArenaRequest: player => ({ playerId: round(player).opponents[0] }),
    GradePrizeRecReq: ({ server }) => ({
      grade: server.content.lunJianFengGradeTpl.getLunJianFengGradeRewardList()[0].grade(),
    }),
    WinTimesPrizeRecReq(player) {
      round(player).beaten = round(player).opponents.slice(0, 3);
      return { winTimes: 3 };
    },
  },
  // Each fight pays, until the day's challenges are used up.
  paysAgain: ['ChallengeArenaRequest'],
};
