import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('monthTask', {
  [EWindowType.MISSION_MONTH_SELECT]: popup(() => import('./MissionNewMonthSelectWindow')),
});
