import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('createRoleReward', {
  [EWindowType.CREATE_ROLE_REWARD]: popup(() => import('./CreateRoleRewardWindow')),
});
