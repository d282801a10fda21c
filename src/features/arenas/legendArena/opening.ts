import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { openDoor } from '#ui/kit/nav/openDoor';

/** The race for who is in it, else the grades. */
export const openLegendArena = (): Promise<void> =>
  dal.legendArena.hasRaceToShow ? openDoor(EWindowType.ARENA_LEGEND_POINT_RACE) : openDoor(EWindowType.ARENA_LEGEND);
