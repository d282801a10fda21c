import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/** The race for who is in it, else the grades. */
export const openLegendArena = (): Promise<unknown> =>
  dal.legendArena.hasRaceToShow
    ? WindowKit.instance.OpenWindow(EWindowType.ARENA_LEGEND_POINT_RACE)
    : WindowKit.instance.OpenWindow(EWindowType.ARENA_LEGEND);
