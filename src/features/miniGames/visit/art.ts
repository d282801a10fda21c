import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { teaTable } from '#art/places/teaTable';

export const visitArt = pictures('ui/miniGame', {
  /** 0 after a loss, 1 after a win. */
  result: (outcome: number) => place(teaTable(outcome === 0)),
});
