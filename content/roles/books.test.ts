import { expect, test } from 'vitest';
import { EGeniusType, EOutlineType } from '#enums';
import { schoolRoles } from '../battle';
import { stageId } from '../ids';
import { levelAt, qualityAt } from '../stage/pace';
import { roleBooks } from './books';
import { attributesAt } from './growth';

const Opening = stageId(4, 6);
/** By then a player has met nearly everybody, and most of them have risen once or twice. */
const Chapters = 2;

test('all memoirs that wait when the codex opens make a team a little stronger, and not twice as strong', () => {
  const fighter = { outline: EOutlineType.ATTACK, genius: EGeniusType.JIA };
  const own = attributesAt(fighter, levelAt(Opening), qualityAt(Opening));
  const read = schoolRoles.flatMap(({ id }) => {
    const chapters = roleBooks.filter(({ roleId }) => roleId === id);
    return chapters[Chapters - 1].attributes ?? [];
  });
  for (const { id, value } of own.slice(0, 3)) {
    const taught = read.filter(lesson => lesson.id === id).reduce((sum, lesson) => sum + (lesson.value ?? 0), 0);
    expect(taught / value).toBeGreaterThan(0.1);
    expect(taught / value).toBeLessThan(0.4);
  }
});
