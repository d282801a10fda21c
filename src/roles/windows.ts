import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('roles', {
  [EWindowType.ROLE_SKILL_INFO]: popup(() => import('./views/RoleSkillInfoWindow')),
});
