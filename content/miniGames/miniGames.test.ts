import { expect, test } from 'vitest';
import { activities } from '../activities';
import { world } from '../world';
import { Duels } from './duels';
import { mystical } from './mystical';
import { relationLevels } from './relations';
import { relationTexts } from './relationTexts';
import { miniGameSpell } from './spells';

const duels = new Duels(world);

test('everybody hidden can be found: the lines lead there, and the steps suffice', () => {
  const hopeless = relationLevels.filter(({ pointData, lineConfigDatas, stepCount }) => {
    const hidden = pointData.filter(({ main }) => !main);
    const found = new Set(pointData.filter(({ main }) => main).map(({ index }) => index));
    // Lines can only be read from somebody who is known.
    for (const { index, linePoint } of pointData) if (found.has(index)) for (const other of linePoint) found.add(other);
    const words = lineConfigDatas.map(({ str }) => relationTexts[str]);
    return (
      found.size < pointData.length ||
      new Set(hidden.map(({ icon }) => icon)).size < hidden.length ||
      stepCount < hidden.length ||
      hidden.some(({ icon }) => !relationTexts[`personal.${icon}.name`] || !relationTexts[`personal.${icon}.dialog`]) ||
      new Set(words).size < words.length
    );
  });
  expect(hopeless).toEqual([]);
});

test('a line-up that learned nothing from the puzzle loses, one that learned everything wins', () => {
  const isWonWith = (lessons: number) =>
    miniGameSpell.map(({ selfNpc: own = [], emeryNpc: foes = [], spellId = [] }) =>
      duels.isWon({ own, foes, lessons: spellId.slice(0, lessons) }),
    );
  expect(isWonWith(0)).not.toContain(true);
  expect(isWonWith(Number.POSITIVE_INFINITY)).not.toContain(false);
});

test('people who are lent for a fight can win it, if they stand well', () => {
  const memories = mystical.map(
    ({ stageName, fixFormation: fixed, myNpc: choice, locakPos: places, npcList: foes }) => ({
      stageName,
      fixed,
      choice,
      places,
      foes,
    }),
  );
  const trials = activities.guiGuFreelyFight!.map(
    ({ stageName, npcFix: fixed, npcSelf: choice, pos: places, npc: foes }) => ({
      stageName,
      fixed,
      choice,
      places,
      foes,
    }),
  );
  expect([...memories, ...trials].filter(fight => !duels.isWinnable(fight))).toEqual([]);
});
