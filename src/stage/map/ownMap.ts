import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { drawMapAhead } from './view/MapView';

/** The device keeps on which of the campaign's maps the player was last. */
const LAST_MAP = 'lastStageMap';

export const noteMap = (mapId: number): void => UserDefault.setNumberForKey(LAST_MAP, mapId);

/** Draws the map that the main screen will show. Until the server has named it, that is the last one, or the first. */
export function drawOwnMap(): Promise<void> {
  const { stageMap, tploader } = dal;
  const [first] = tploader.stageMapInfoTpl.getAllStageMapInfoTpl();
  return drawMapAhead(stageMap.currentMapId || UserDefault.getNumberForKey(LAST_MAP, first.mapId()));
}
