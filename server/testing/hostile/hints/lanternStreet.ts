import { EActivityType } from '#enums';
import { boardOf } from '#server/features/activities/lanterns/board';
import { allowRun } from '#server/features/activities/runs';
import type { Hints } from '../Hints';

const actId = EActivityType.WITCH_ADVENTURE;

export const hints: Hints = {
  fair: {
    RollDiceReq: () => ({ actId, dice: 3 }),
    SelectStarAwardReq: () => ({ actId, index: 1 }),
    GetAdventureStarAwardReq: ({ server }) => ({
      actId,
      id: server.content.actHuaDengTurnAwardTpl.getRoundListForActAndRound(actId, 1)[0].id(),
    }),
    RandomEventReq(player) {
      Object.assign(boardOf(player, allowRun(player, actId)), { pos: 4, isCardOwed: true });
      return { actId, index: 1 };
    },
  },
};
