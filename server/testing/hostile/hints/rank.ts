import { ERankType } from '#enums';
import { claimableGoals } from '#server/features/social/rank/reachRewards';
import { powerList } from '#server/ranks/lists';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ReceiveRankRewardRequestV2: player => ({ id: claimableGoals(player)[0].id() }),
    RankLikeReq: player => ({ rankType: ERankType.POWER, id: powerList.scores(player)[0].id }),
  },
};
