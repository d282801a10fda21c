import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { interest } from '#server/features/arenas/heavenEarth/contenders';
import { findSeat, sitDown } from '#server/features/arenas/heavenEarth/seats';
import { WindowKit } from '#ui/kit/WindowKit';

export const exhibits: Exhibits = {
  HEAVEN_EARTH_INFO: { open: () => WindowKit.instance.OpenWindow(EWindowType.HEAVEN_EARTH_INFO, { id: 1 }) },
  SeatOwn: {
    prepare(player) {
      // Else the first look would bring contenders, who might take the seat.
      interest(player).isAwake = true;
      sitDown(player, findSeat(player, 2)!);
    },
    open: () => WindowKit.instance.OpenWindow(EWindowType.HEAVEN_EARTH_MAIN),
    taps: ['Seat2 BtnInfo'],
  },
  SeatLower: {
    prepare(player) {
      interest(player).isAwake = true;
      sitDown(player, findSeat(player, 1)!);
    },
    open: () => WindowKit.instance.OpenWindow(EWindowType.HEAVEN_EARTH_MAIN),
    taps: ['Seat6 BtnInfo'],
  },
};
