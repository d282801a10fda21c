import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('heavenEarth', {
  [EWindowType.HEAVEN_EARTH_MAIN]: fullWindow(() => import('./HeavenEarthMainWindow')),
  [EWindowType.HEAVEN_EARTH_INFO]: popup(() => import('./HeavenEarthInfoWindow')),
});
