import { pictures } from '#art/lazy';
import { moonGateCourt } from '#art/places/moonGateCourt';
import { place } from '#art/places/Place';
import { unitDrawing } from './units';

export const unitArt = pictures('DogHead/Unit', { xyx_gt: unitDrawing });

export const dogArt = pictures('ui/dogHead', {
  piece: unitDrawing,
  bg: (index: number) => place(moonGateCourt(index)),
});
