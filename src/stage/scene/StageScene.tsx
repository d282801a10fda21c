import { Nested } from '#engine';
import { mapView } from '../map';
import { MapEntryLayerScript } from './MapEntryLayerScript';
import { StageMapActionEventBinder } from './StageMapActionEventBinder';
import { StageNodes } from './StageNodes';

/** The campaign's map, with its stages and its story. */
export const StageScene = () => (
  <Nested of={mapView} add={[<MapEntryLayerScript />, <StageNodes />, <StageMapActionEventBinder />]} />
);
