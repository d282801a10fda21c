import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { choose } from '#server/features/welfare/monthTask';
import { WindowKit } from '#ui/kit/WindowKit';

const toMonth = ['Side_MISSION', 'Tabs TabItem15'];

export const exhibits: Exhibits = {
  MonthTasks: { prepare: player => void choose(player, 1, 3), taps: toMonth },
  MonthGroup: { taps: [...toMonth, 'Groups 1'] },
  MISSION_MONTH_SELECT: () => WindowKit.instance.OpenWindow(EWindowType.MISSION_MONTH_SELECT, 1),
  MonthPrizeToBuy: { prepare: player => void choose(player, 2, 2), taps: [...toMonth, 'Prize2'] },
};
