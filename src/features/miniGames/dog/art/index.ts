import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { paperWindow } from '#art/places/paperWindow';
import { unitDrawing } from './units';

export const unitArt = pictures('DogHead/Unit', { xyx_gt: unitDrawing });

export const dogArt = pictures('ui/dogHead', {
  piece: unitDrawing,
  bg: (index: number) => place(paperWindow(index)),
});
