import { dal } from '#core/dal';
import { type AttrMap, toAttrMap } from '#roles/records';
import { pieceBase } from '#roles/rules/equipment';

/** What a piece of this row gives when it is hardened to a level. */
export const getBaseAttrInfoByLevel = (id: number, level: number): AttrMap =>
  toAttrMap(pieceBase(dal.tploader, { id, level }));
