import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EWindowType, EHomeSecretPointType as Kind, SecretPlaceOperateType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';
import type { SYDTMapLayer } from '../map/SYDTMapLayer';
import { SYDT_CheckSecretPointActive } from '../map/SYDTUpLiftUtil';
import { isExplorePoint } from '../rules/exploring';

/** What the window of a point is opened with. */
export interface PointData {
  readonly pointId: number;
  readonly tpl: tpl.HomeSecretPlacePointTpl;
  readonly target?: SYDTMapLayer;
}

/** The end of the week closes the map, with all its points. Maps may share them. */
export const isMapOpen = ({ tpl }: PointData): boolean =>
  dal.tploader.homeSecretPlaceMapTpl.getMap(dal.secretPlace.currentSecretMapId)?.mapType() === tpl.mapType();

/** Walks to a point that is within reach, and opens what belongs to it. An exploration can be looked at from afar. */
export function openPoint(pointId: number, target: SYDTMapLayer): void {
  const map = dal.secretPlace.mapInfo;
  const row = map.getPointTpl(pointId);
  if (!row) return;
  const state = SYDT_CheckSecretPointActive(row);
  const isWithinReach = state === 'Lock_CanLook';
  if (isWithinReach && !map.checkActivePoint(pointId))
    dal.secretPlace.fetchSecretPlaceOperateMoveRequest(pointId, SecretPlaceOperateType.MOVE);

  const kit = WindowKit.instance;
  const data = { pointId, tpl: row, target };
  if (isExplorePoint(row) && state !== 'Lock') kit.OpenWindow(EWindowType.SECRET_EXPLORE, data);
  else if (!isWithinReach && state !== 'Active') Alert.show(Locale('secret.outOfReach'));
  else if (row.pointType() === Kind.RELIC) kit.OpenWindow(EWindowType.SECRET_RELIC, data);
  else if (row.pointType() === Kind.CAVERN) kit.OpenWindow(EWindowType.SECRET_CAVERN, data);
}
