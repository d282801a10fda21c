import { dal } from '#core/dal';
import { type MapCreature, type MapDataManager, MapDataStatus } from '../../map';
import { ObjectType } from '../../map/objects/ObjectType';
import type { EraEvent } from '../Era';
import { EraObjectType, funcOf, HIDDEN_GATE } from '../rules';

// What the era reads from the objects of a map, beyond what every map does.

/** Objects with these in their names are still there when they are finished. */
const LASTING_NAMES = ['trans', 'shengjiangz', 'shengjiangf', 'xiuluf', 'Barrier'];
/** The view goes over to these to show them change. */
const REVEALED_NAMES = ['xiuluz', 'shengjiangz', 'Barrier', HIDDEN_GATE];

const isNamed = ({ creaturName }: MapCreature, parts: readonly string[]) =>
  parts.some(part => creaturName.includes(part));

export const isFinished = ({ id }: MapCreature): boolean => dal.era.getEraFinishedEvent(id);
export const isGate = (object: MapCreature): boolean => isNamed(object, ['trans']);
export const isRevealed = (object: MapCreature): boolean => isNamed(object, REVEALED_NAMES);
export const isStillHidden = (object: MapCreature): boolean => isNamed(object, [HIDDEN_GATE]) && !isFinished(object);

/** A place of the story, where nothing stands. */
export const isMarker = ({ objectType }: MapCreature): boolean => objectType >= ObjectType.FIRST_MARKER;

/** A walk over it stops there. */
export const isTrigger = (object: MapCreature): boolean =>
  object.objectType === EraObjectType.TRIGGER && !isFinished(object);

/** Finished, and of a kind that leaves nothing behind. */
export function isGone(object: MapCreature): boolean {
  const lasts = object.tileCreatureData.properties.isdouble || object.objectType === EraObjectType.LASTING;
  return isFinished(object) && !lasts && !isNamed(object, LASTING_NAMES);
}

export const fightIdOf = (object: MapCreature): number => Number(object.tileCreatureData.properties.fightid ?? 0);

/** The row of the first action of its event. */
export const funcRowOf = ({ eventID = 0 }: MapCreature) => funcOf(dal.tploader, dal.era.eraMapId, eventID);

export const eventOf = ({ id, eventID = 0 }: MapCreature, param = ''): EraEvent => ({
  objId: id,
  eventId: eventID,
  subIndex: 1,
  funcIndex: 1,
  param,
});

/** Makes the tiles of finished objects walkable: they no longer bar the way. */
export function freeFinishedTiles({ objectGroup, grid }: MapDataManager): void {
  for (const object of objectGroup.objects.filter(isFinished)) grid.setValue(MapDataStatus.CanMove, object.tilePos);
}
