import { equipmentPiece, piecesOf } from '#content/ids';
import { PEACH, PEDLARS_BASKET } from '#content/items/provisions';
import { EHeadResType, EQualityType } from '#enums';
import { gain } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';

/** Items for whose use the tips have a page of their own: a countdown, a choice of two, a craft, a summons. */
const FINDS = [
  { itemId: PEACH, number: 3 },
  { itemId: PEDLARS_BASKET, number: 2 },
  { itemId: equipmentPiece(EQualityType.DONGFU), number: 65 },
  { itemId: piecesOf(1006), number: 100 },
].map(find => ({ type: EHeadResType.GOODS, ...find }));

export const bag: Step = (player, { stage }) => {
  if (stage >= LATE_STAGE) gain(player, FINDS);
};
