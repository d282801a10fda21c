import { ESex } from '#enums';
import type { Rows } from '../../compiler/Feature';

/** A realm has as many residents; each sex has a face for every one of them. */
const FACES = 150;
/** Boxes tell roles from items by their numbers alone, so no item has one of these. */
const FIRST = 90_000;
const FIRST_IMAGE = 30_000;

/** Whose picture stands for a traveller of a realm, by their place in it. */
export const portraitOf = (index: number, isWoman: boolean): number => FIRST + 2 * (index % FACES) + (isWoman ? 0 : 1);

/** Heads are shown by the number of a role; nobody can own these. */
export const faces: Rows<'role'> = Array.from({ length: 2 * FACES }, (_, index) => ({
  id: FIRST + index,
  image: FIRST_IMAGE + index,
  sex: index % 2 === 0 ? ESex.FEMALE : ESex.MALE,
}));
