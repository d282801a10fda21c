import type { ThingName } from '#art/things';
import { hash } from '../chance';

/** More than any thing has grades. */
const GRADES = 32;
/** Below them lie the numbers that the game knows by itself. */
const FIRST = 10_000;
const NAMES = 60_000_000;

/**
 * The number of a thing's picture, for the column `display`; a thing that comes in grades has one for each. It follows
 * from the name, so that new things change no others.
 */
export const itemPicture = (name: ThingName, grade = 0): number => (FIRST + (hash(name) % NAMES)) * GRADES + grade;

export const gradeOf = (display: number): number => display % GRADES;
