import { fieldStrongest } from '#battle/lineUp/stagings';
import { EFormationType } from '#enums';
import { ATTACKS_FOR_PRIZE, AwardType, EnrollType } from '#features/guild/lunjiantai/rules';
import { inBattle } from '#features/guild/lunjiantai/stagings';
import { ownRound } from '#server/features/guild/lunjiantai/ownRound';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    EnrollReq(player) {
      fieldStrongest(player, EFormationType.LUNJIANTAI_DEFENCE);
      return { type: EnrollType.ENROL };
    },
    AttackEnemyReq(player) {
      inBattle(player);
      return { index: 0 };
    },
    GetLjtAwardReq(player) {
      ownRound(player).attacks = ATTACKS_FOR_PRIZE;
      return { type: AwardType.PROGRESS };
    },
  },
};
