import { expect, test } from 'vitest';
import { foeSkills } from '#content/battle/displays/foeSkills';
import { EAttributeType } from '#enums';
import { skillSign } from './skillSigns';
import { buffDrawing } from './skills';

test('a gain of an attribute at the opening looks like the buff that gives the same', () => {
  const [defenceUp, agilityUp] = [602, 603].map(icon => buffDrawing(icon, true));
  const gains = [EAttributeType.DEFENCE, EAttributeType.AGILITY].map(id => buffDrawing(id, true));
  expect(gains).toEqual([defenceUp, agilityUp]);
});

test("no creature's skill has a sign by chance", () => {
  expect(Object.keys(foeSkills).filter(id => !skillSign(100 * Number(id) + 10))).toEqual([]);
});
