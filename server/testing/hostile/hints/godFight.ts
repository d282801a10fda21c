import { GroupType } from '#features/arenas/godFight/rules';
import { holdUntil } from '#features/arenas/godFight/testing';
import { offerTo } from '#server/features/arenas/godFight/guesses';
import { poolOf } from '#server/features/arenas/godFight/pools';
import { timetable } from '#server/features/arenas/godFight/timetable';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    GetGodFightGroupV1: player => poolOf(player, GroupType.TEAMMATCH),
    SetGodFightQuiz: player => ({ playerId: offerTo(player, timetable(player).progress).ids[0] }),
    OpenGodFightRecord(player) {
      holdUntil(player, 2, '12:00');
      return { ...poolOf(player, GroupType.TEAMMATCH), index: 0 };
    },
    GodFightSeasonRankLike(player) {
      holdUntil(player, 8, '12:00');
      return {};
    },
  },
};
