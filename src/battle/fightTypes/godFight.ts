import { dal } from '#core/dal';
import type { FightType } from '../setup/FightType';

/** At this stage of a tournament only the best copy of each role is offered. */
const WITHOUT_COPIES = 3;

export const godFight: FightType = {
  music: 'fight_boss',
  roles: (filter, { progress }) => dal.role.getRoleListEra(...filter, progress !== WITHOUT_COPIES),
};
