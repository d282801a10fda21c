import type { Player } from '#server/frame/Player';
import type { EraObject } from './EraMap';
import { pushEvent } from './push';
import { runOf } from './run';

/** An object's event is done. That frees its tile, and finishes the object that it names. */
export function finish(player: Player, object: EraObject): void {
  const ids = object.opens ? [object.id, object.opens] : [object.id];
  runOf(player).finished.push(...ids);
  pushEvent(player, object, ids);
}
