import { dal } from '#core/dal';

/** The lamp keeper, for a player whose portrait the tables do not know. */
const NO_PORTRAIT = 20001;

/** The number of the pictures and the figure that stand for a player, by the `useIcon` of the record. */
export const imageOfIcon = (useIcon: number): number =>
  dal.tploader.roleTpl.getRoleTpl(useIcon)?.image() || NO_PORTRAIT;
