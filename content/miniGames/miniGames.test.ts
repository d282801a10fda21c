import { expect, test } from 'vitest';
import { BattleMaxRound } from '#battle/sim/battleRules';
import { simulate } from '#battle/simulate';
import { EActivityType, EFightType } from '#enums';
import { fightersOf } from '#server/fights/beginRecord';
import { npcs } from '#server/fights/index';
import { Content } from '#server/frame/Content';
import { activities } from '../activities';
import { world } from '../world';
import { series } from '../write';
import { Duels } from './duels';
import { mystical } from './mystical';
import { relationLevels } from './relations';
import { relationTexts } from './relationTexts';
import { miniGameSpell } from './spells';

const duels = new Duels(world);
const content = new Content(world);

/** A fight as rows tell it: who stands at a place already, who can be chosen, and which places are open. */
interface StagedFight {
  readonly fixed?: string;
  readonly choice?: readonly number[];
  readonly places?: readonly number[];
  readonly foes?: readonly number[];
}

/** All ways in which people can stand in so many places. */
const orders = (people: readonly number[], places: number): readonly (readonly number[])[] =>
  places === 0
    ? [[]]
    : people.flatMap(one =>
        orders(
          people.filter(id => id !== one),
          places - 1,
        ).map(rest => [one, ...rest]),
      );

/** As the server fights it: with the bonus of the camps, which a mini battle lacks. */
function isWon(own: readonly number[], foes: readonly number[], randomSeed: number): boolean {
  const fighters = fightersOf(content, { own: npcs(content, own), enemy: npcs(content, foes) });
  const begin = { fighttype: EFightType.GUI_GU_FREELY, maxRound: BattleMaxRound, randomSeed, ...fighters };
  return simulate(begin, content.battleTables).isWin;
}

/** Whether there is a way to place the lent people that wins time and again. */
function isWinnable({ fixed = '', choice = [], places = [], foes = [] }: StagedFight): boolean {
  const [first, place] = fixed.split('_').map(Number);
  const free = places.filter(one => one !== place);
  return orders(choice, Math.min(free.length, choice.length)).some(order => {
    const own = series(1, 6, at => (at === place ? first : (order[free.indexOf(at)] ?? 0)));
    return series(1, 4, seed => seed).every(seed => isWon(own, foes, seed));
  });
}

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
  // The wish list's boss has a row here too, but is fought with the player's own people.
  const rows = activities.guiGuFreelyFight!.filter(({ activityId }) => activityId === EActivityType.GUI_GU_FREELY);
  const trials = rows.map(({ stageName, npcFix: fixed, npcSelf: choice, pos: places, npc: foes }) => ({
    stageName,
    fixed,
    choice,
    places,
    foes,
  }));
  expect([...memories, ...trials].filter(fight => !isWinnable(fight))).toEqual([]);
});
