import { roleIdeas } from '#content/battle';
import type { Row } from '#content/compiler/Feature';
import { firstId } from '#content/ids';
import { role } from '#content/write';
import { EGeniusType as Genius } from '#enums';

const graded = [Genius.YI, Genius.JIA, Genius.CHAO_JIA];
const LevelsPerGrade = 25;

const letter = (genius: Genius) => firstId.endlessTower + 90_000 + genius;

/** The keeper of the tower recommends somebody: the higher, the better. */
export const letterAt = (level: number): number =>
  letter(graded[Math.min(Math.floor(level / LevelsPerGrade), graded.length - 1)]);

export const letters: Row<'goodsGiftPack'>[] = graded.map(genius => ({
  id: letter(genius),
  goods: roleIdeas.filter(one => one.genius === genius).map(({ id }) => role(id)),
  selectCount: 1,
}));
