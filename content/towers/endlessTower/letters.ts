import { schoolRoles } from '#content/battle';
import type { Row } from '#content/compiler/Feature';
import { firstId } from '#content/ids';
import { role } from '#content/write';
import { EGeniusType as Genius } from '#enums';

const graded = [Genius.YI, Genius.JIA, Genius.CHAO_JIA];
const LevelsPerGrade = 25;
/** A letter lies in every fifth level, and names the next two of its grade. */
const LevelsPerLetter = 5;

export const letterAt = (level: number): number => firstId.endlessTower + 90_000 + level;

/** The keeper of the tower recommends one of two: the higher, the better. */
export function letterOf(level: number): Row<'goodsGiftPack'> {
  const genius = graded[Math.min(Math.floor(level / LevelsPerGrade), graded.length - 1)];
  const known = schoolRoles.filter(one => one.genius === genius);
  const first = 2 * Math.floor(level / LevelsPerLetter);
  return { id: letterAt(level), goods: [first, first + 1].map(i => role(known[i % known.length].id)), selectCount: 1 };
}
