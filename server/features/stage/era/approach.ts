import type { Player } from '#server/frame/Player';
import { isOnOrBeside } from '#stage/era/rules';
import { EraMap, type EraObject } from './EraMap';
import { runOf, walkTo } from './run';

/** Walks the player of a running adventure to an object, by its name. Nothing where the way is barred. */
export function approach(player: Player, name: string): EraObject | undefined {
  const { mapId, tile, finished } = runOf(player);
  const map = EraMap.of(mapId);
  const object = map.objects.find(one => one.name === name);
  const end = object && map.walk(tile, object.tile, finished);
  if (!object || !end || !isOnOrBeside(end, object.tile)) return undefined;
  walkTo(player, end);
  return object;
}
