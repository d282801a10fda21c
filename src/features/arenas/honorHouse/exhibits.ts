import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { Weekday } from '#server/frame/days';
import { WindowKit } from '#ui/kit/WindowKit';
import { fieldHonorTeams, timeUntil } from '../shared/testing';
import { HonorHouseReportEnum } from './reports/HonorHouseReportEnum';

export const exhibits: Exhibits = {
  HONOR_HOUSE_READY_CHALLENGE: {
    prepare: fieldHonorTeams,
    open: () => WindowKit.instance.OpenWindow(EWindowType.HONOR_HOUSE_CHALLENGE),
    taps: ['Targets 0 BtnFight'],
  },
  HONOR_HOUSE_REPORT: {
    open: () => WindowKit.instance.OpenWindow(EWindowType.HONOR_HOUSE_REPORT, { type: HonorHouseReportEnum.MANITO }),
  },
  HonorSunday: {
    prepare: player => player.server.calendar.moveAhead(timeUntil(player, Weekday.SUNDAY)),
    open: () => WindowKit.instance.OpenWindow(EWindowType.HONOR_HOUSE_MAIN),
  },
};
