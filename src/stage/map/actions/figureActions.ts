import { EnumMapResourceType } from '#enums';
import { MapDataStatus } from '../grid/WalkGrid';
import type { MapView } from '../view/MapView';
import { THE_PLAYER } from './ActionEventInfo';
import type { Action } from './ActionEventQueue';

/** Seconds until the story goes on. */
const AFTER_SHOWING = 0.5;
const AFTER_HIDING = 0.1;

/** Whether somebody has appeared. */
function showRole({ data, npcs, player }: MapView, name: string): boolean {
  const object = data?.objectGroup.getObjectByName(name);
  if (!data || !object) return warn(`找不到mStageMapObject:${name}`);
  const resource = object.resConfig;
  if (!resource) return warn(`找不到ConfigNames.map_resource ${object.resID}`);
  if (resource.type() !== EnumMapResourceType.ROLE) return false;
  const roleId = Number(resource.resourcesId());
  const figure = npcs?.createNPC(name, roleId, object.tilePos);
  if (!figure) return warn(`找不到ConfigNames.roles ${roleId}`);
  data.grid.setValue(MapDataStatus.CanMove, object.tilePos);
  figure.faceToPosition(player.position);
  player.faceToPosition(figure.position);
  return true;
}

function warn(message: string): false {
  console.warn(message);
  return false;
}

/** (object) */
export const showObject: Action = ({ data, binder, complete }) =>
  complete(showRole(binder.view, data.args[0]) ? AFTER_SHOWING : 0);

/** (who, column, row): only the player walks. */
export const moveObject: Action = ({ data, binder: { view }, complete }) => {
  const [who, x, y] = data.args;
  const { points } = view.playerFindPath({ x: Number(x), y: Number(y) });
  if (who !== THE_PLAYER || points.length === 0) {
    console.warn(`Nobody walks for "${data.event}"`);
    complete();
    return;
  }
  view.setCameraFollowPlayer();
  view.player.movePaths(points, complete);
};

/** (name) */
export const hideObject: Action = ({ data, binder, complete }) => {
  binder.view.npcs?.deleteObjectMap(data.args[0]);
  complete(AFTER_HIDING);
};
