import { TRIAL_GRADE } from '#features/arenas/legendArena/rules';
import { entry } from '#server/features/arenas/legendArena/entry';
import { fillTeams } from '#server/features/arenas/legendArena/signUp';
import { opponentsOf } from '#server/features/arenas/legendArena/standing';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ChallengeLegendArenaRequest: player => ({ playerId: opponentsOf(player)[0].id }),
    LegendArenaSignUpRequest(player) {
      entry(player).season = -1;
      fillTeams(player, player.server.content.legendArenaGradeTpl.getLegendArenaGradeTpl(TRIAL_GRADE)!, 'defence');
      return { grade: TRIAL_GRADE };
    },
  },
};
