import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable('mission', {
  [EWindowType.MISSION_NEW]: fullWindow(() => import('./MissionNewWindow')),
  [EWindowType.OPEN_SERVER_CELEBRATION]: fullWindow(() => import('./celebration/OpenServerCelebrationWindow')),
});
