import { expect, test } from 'vitest';
import { BattleMaxRound } from '#battle/sim/battleRules';
import { simulate } from '#battle/simulate';
import { EActivityType, ECampType, EFightType } from '#enums';
import { npcs } from '#server/fights';
import { fightersOf } from '#server/fights/beginRecord';
import { Content } from '#server/frame/Content';
import { activities } from '../activities';
import { roleIdeas } from '../battle';
import { powerOf } from '../stage/enemies';
import { world } from '../world';
import { series } from '../write';
import { Duels } from './duels';
import { memoryPeople, mystical } from './mystical';
import { relationLevels } from './relations';
import { relationTexts } from './relationTexts';
import { miniGameSpell, puzzlePeople } from './spells';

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

/** All full line-ups of the lent people, by the six places. */
function lineUps({ fixed = '', choice = [], places = [] }: StagedFight): (readonly number[])[] {
  const [first, place] = fixed.split('_').map(Number);
  const free = places.filter(one => one !== place);
  return orders(choice, Math.min(free.length, choice.length)).map(order =>
    series(1, 6, at => (at === place ? first : (order[free.indexOf(at)] ?? 0))),
  );
}

/** Whether there is a way to place the lent people that wins time and again. */
const isWinnable = (fight: StagedFight) =>
  lineUps(fight).some(own => series(1, 4, seed => seed).every(seed => isWon(own, fight.foes ?? [], seed)));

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

test('a line-up that learned nothing from the puzzle loses, one that learned everything wins, and either soon', () => {
  const fightsWith = (lessons: number) =>
    miniGameSpell.map(({ selfNpc: own = [], emeryNpc: foes = [], spellId = [] }) =>
      duels.fight({ own, foes, lessons: spellId.slice(0, lessons) }),
    );
  const [untaught, taught] = [0, Number.POSITIVE_INFINITY].map(fightsWith);
  expect(untaught.map(({ isWin }) => isWin)).not.toContain(true);
  expect(taught.map(({ isWin }) => isWin)).not.toContain(false);
  // These fights have no button to skip or to leave them.
  expect(Math.max(...[...untaught, ...taught].map(({ turnNum }) => turnNum))).toBeLessThan(9);
});

test('who loses without the lessons looks weaker, too', () => {
  const people = new Map(puzzlePeople.map(npc => [npc.id, npc]));
  const power = (ids: readonly number[]) => powerOf(ids.flatMap(id => people.get(id) ?? []));
  expect(miniGameSpell.filter(({ selfNpc = [], emeryNpc = [] }) => power(selfNpc) >= power(emeryNpc))).toEqual([]);
});

test('people who are lent for a trial can win it, if they stand well', () => {
  // The wish list's boss has a row here too, but is fought with the player's own people.
  const rows = activities.guiGuFreelyFight!.filter(({ activityId }) => activityId === EActivityType.GUI_GU_FREELY);
  const trials = rows.map(({ stageName, npcFix: fixed, npcSelf: choice, pos: places, npc: foes }) => ({
    stageName,
    fixed,
    choice,
    places,
    foes,
  }));
  expect(trials.filter(fight => !isWinnable(fight))).toEqual([]);
});

type Heeds = (roles: readonly number[]) => boolean;
const inFront =
  (role: number): Heeds =>
  roles =>
    roles.slice(0, 3).includes(role);
const zen = roleIdeas.filter(({ camp }) => camp === ECampType.ZEN).map(({ id }) => id);

/** For each page of the scroll, whether a line-up's roles follow its advice. */
const advice: readonly Heeds[] = [
  inFront(1006),
  roles => roles.includes(1007),
  inFront(1002),
  inFront(1002),
  inFront(1032),
  roles => roles.every(role => role === 0 || zen.includes(role)),
  inFront(1035),
  roles => inFront(1011)(roles) && roles.indexOf(1024) >= 3,
];

const roleOf = new Map(memoryPeople.map(({ id, roleId = 0 }) => [id, roleId]));

/** Returns at most this many entries, evenly spread over the list. */
const spread = <T>(list: readonly T[], most: number): T[] =>
  list.filter((_, i) => i % Math.ceil(list.length / most) === 0);

test.each(mystical.map((row, i) => ({ ...row, heeds: advice[i] })))(
  'who follows the advice of $stageName wins, and who does not mostly loses',
  ({ fixFormation: fixed, myNpc: choice, locakPos: places, npcList: foes = [], heeds }) => {
    const all = lineUps({ fixed, choice, places });
    const [heeding, others] = [true, false].map(isHeeded =>
      all.filter(own => heeds(own.map(id => roleOf.get(id) ?? 0)) === isHeeded),
    );
    const winsOf = (own: readonly number[], fights: number) =>
      series(1, fights, seed => isWon(own, foes, seed)).filter(Boolean).length / fights;
    for (const own of spread(heeding, 6)) expect(winsOf(own, 20), own.join()).toBeGreaterThanOrEqual(0.95);
    const lost = spread(others, 12).map(own => 1 - winsOf(own, 5));
    expect(lost.reduce((sum, share) => sum + share, 0) / lost.length).toBeGreaterThan(0.6);
  },
);
