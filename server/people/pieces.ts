import { equipmentId } from '#content/ids';
import { equipmentAt } from '#content/stage/pace';
import { EOutlineType, EQualityType } from '#enums';
import { EQUIP_PLACES, type Piece } from '#roles/rules/equipment';
import { stageAt } from './Person';

/** What a computer-run player's role wears: a piece at each place. The plainer ones are made for everybody. */
export function piecesAt(outline: EOutlineType, reach: number): Piece[] {
  const quality = equipmentAt(stageAt(reach));
  if (quality === EQualityType.NONE) return [];
  const maker = quality > EQualityType.DONGFU ? outline : EOutlineType.NONE;
  return EQUIP_PLACES.map(place => ({ id: equipmentId(place, quality, maker), level: 0 }));
}
