import { RoleService } from '#protocol/role';
import { UserService } from '#protocol/user';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const roles = unbuilt(
  empty(RoleService, 'GetRoleMsg', 'GetFormationMsg', 'GetRoleBooksMsg'),
  empty(UserService, 'UserPowerUpdate'),
);
