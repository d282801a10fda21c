/** So many of the roles, the strongest first. */
export const strongest = <Role extends { readonly power: number }>(roles: Iterable<Role>, count: number): Role[] =>
  [...roles].sort((one, other) => other.power - one.power).slice(0, count);
