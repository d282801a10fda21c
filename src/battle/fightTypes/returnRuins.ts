import { dal } from '#core/dal';
import type { FightType } from '../setup/FightType';

export const returnRuins: FightType = {
  ground: 4,
  roles: filter => dal.returnRuins.getSurvieRoleInfo(...filter),
  hasSpecialRoles: true,
};
