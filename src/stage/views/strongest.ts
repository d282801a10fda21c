import { dal } from '#core/dal';
import { imageOfRole } from './images';

/** So many of the roles, the strongest first. */
export const strongest = <Role extends { readonly power: number }>(roles: Iterable<Role>, count: number): Role[] =>
  [...roles].sort((one, other) => other.power - one.power).slice(0, count);

export const ownStrongest = (count: number) => strongest(dal.role.getAllRoleInfo().values(), count);

/** The images of the player's strongest roles. */
export const ownParty = (count: number): number[] => ownStrongest(count).map(({ id }) => imageOfRole(id));
