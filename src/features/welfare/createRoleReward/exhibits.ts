import type { Exhibits } from '#gallery/Exhibit';
import { welcome } from '#server/features/welfare/createRoleReward';
import { newcomer } from '#server/progress/Progress';

export const exhibits: Exhibits = {
  CREATE_ROLE_REWARD: { as: newcomer, prepare: player => void (welcome(player).isDue = true) },
};
