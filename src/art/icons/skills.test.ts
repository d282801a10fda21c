import { expect, test } from 'vitest';
import { foeSkills } from '#content/battle/displays/foeSkills';
import { talentSkills } from '#content/roles/talents';
import { EAttributeType } from '#enums';
import { talentSign } from './attributeSigns';
import { skillSign } from './skillSigns';
import { buffDrawing } from './skills';

test('a gain of an attribute at the opening has the sign of the buff that gives the same', () => {
  const signsOf = (...icons: number[]) => icons.map(icon => buffDrawing(icon, true).svg.split('<g ')[1]);
  const [DEFENCE_UP, AGILITY_UP] = [602, 603];
  expect(signsOf(EAttributeType.DEFENCE, EAttributeType.AGILITY)).toEqual(signsOf(DEFENCE_UP, AGILITY_UP));
  expect(signsOf(DEFENCE_UP)).not.toEqual(signsOf(AGILITY_UP));
});

test("no creature's skill has a sign by chance", () => {
  expect(Object.keys(foeSkills).filter(id => !skillSign(100 * Number(id) + 10))).toEqual([]);
});

test('no talent has a sign by chance', () => {
  expect(talentSkills.filter(({ iconId = 0 }) => !talentSign(iconId))).toEqual([]);
});
