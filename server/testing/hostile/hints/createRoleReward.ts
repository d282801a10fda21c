import { welcome } from '#server/features/welfare/createRoleReward';
import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    CreateRoleRewardRequest(player) {
      welcome(player).isDue = true;
      return {};
    },
  },
};
