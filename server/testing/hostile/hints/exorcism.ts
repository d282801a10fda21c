import { fieldRested, haveFought, passClosing } from '#features/guild/exorcism/stagings';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    ChallengeBossReq(player) {
      fieldRested(player);
      return { skip: true };
    },
    GetHurtAwardReq(player) {
      haveFought(player);
      passClosing(player);
      return {};
    },
  },
};
