import { GroupType, SEASON_OVER, stageAt } from '#features/arenas/godFight/rules';
import type { InRealm } from '#server/frame/state';
import { ageOf } from '#server/people/age';
import { type Cup, contenders, openCup, runningCup } from './cup';
import { fightMatch, lockTeams } from './duels';
import { settleGuess } from './guesses';
import { awardBracket, recordPeak } from './honors';
import { bestOfGroup, foughtMatches, indexesOf, pairingsOf } from './matches';
import { groupsOfPeople, HOME_ZONE, type Pool, poolsOf } from './pools';
import { type Timetable, timetable, tournamentTime } from './timetable';

type Step = () => void;

/** A piece of a season's work, in steps that are short enough for requests to wait for one. */
interface Chore {
  time(times: Timetable): number;
  steps(home: InRealm, cup: Cup): Step[];
}

const lock = (round: number): Chore => ({
  time: times => times.timesOf(round).lock,
  steps: (home, cup) => [
    () => cup.ages.push(ageOf(home)),
    ...cup.entrants.map(id => () => {
      const player = home.server.player(id);
      if (player) lockTeams(player, round);
    }),
    // Only now, when nobody can change a team any more.
    () => (cup.lucks[round] = home.server.random()),
  ],
});

/**
 * The zones that are still fought after the groups. In a bygone season it is only the people's, if one of them has won
 * a group.
 */
function zonesInPlay(home: InRealm, cup: Cup): readonly number[] {
  if (!cup.isBygone) return timetable(home).zones;
  const winners = groupsOfPeople(home).map(group => bestOfGroup(foughtMatches(home, group)));
  return winners.some(id => cup.entrants.includes(id)) ? [HOME_ZONE] : [];
}

function otherGroups(home: InRealm, cup: Cup): Pool[] {
  const fought = groupsOfPeople(home).map(({ groupId }) => groupId);
  const groups = poolsOf(zonesInPlay(home, cup), GroupType.TEAMMATCH);
  return groups.filter(({ crossId, groupId }) => crossId !== HOME_ZONE || !fought.includes(groupId));
}

const fight = (round: number, pools: (home: InRealm, cup: Cup) => Pool[]): Chore => ({
  time: times => times.timesOf(round).fights,
  steps: (home, cup) =>
    pools(home, cup).flatMap(pool =>
      indexesOf(round).map((_, place) => () => fightMatch(home, pool, pairingsOf(home, pool, round)[place], round)),
    ),
});

const settle = (round: number): Chore => ({
  time: times => times.timesOf(round).results,
  steps: (home, cup) => [
    () => cup.settled++,
    ...contenders(home).map(contender => () => settleGuess(home.server.player(contender.id)!, round)),
  ],
});

const award: Chore = {
  time: times => times.timesOf(SEASON_OVER - 1).results,
  steps(home, cup) {
    const zones = zonesInPlay(home, cup);
    return [
      ...zones.map(zone => () => recordPeak(home, zone)),
      ...poolsOf(zones, GroupType.ELIMINATEMATCH).map(bracket => () => awardBracket(home, bracket)),
    ];
  },
};

function choresOf(round: number): Chore[] {
  const stage = stageAt(round);
  const fights =
    stage === GroupType.TEAMMATCH
      ? [fight(round, groupsOfPeople), fight(round, otherGroups)]
      : [fight(round, (home, cup) => poolsOf(zonesInPlay(home, cup), stage))];
  return [lock(round), ...fights, settle(round)];
}

const CHORES: readonly Chore[] = [...[...Array(SEASON_OVER).keys()].flatMap(choresOf), award];

/** A realm holds its tournament once a person there can see it. */
export const isHeld = (home: InRealm): boolean => home.server.switches.holdsTournament && contenders(home).length > 0;

export function isWorkDue(home: InRealm): boolean {
  if (!isHeld(home)) return false;
  const chore = CHORES.at(runningCup(home)?.chore ?? 0);
  return chore !== undefined && chore.time(timetable(home)) <= tournamentTime(home);
}

/** Does the next step of the work that is due. */
export function workOn(home: InRealm): void {
  const cup = runningCup(home) ?? openCup(home);
  const steps = CHORES[cup.chore].steps(home, cup);
  steps.at(cup.step++)?.();
  if (cup.step >= steps.length) Object.assign(cup, { chore: cup.chore + 1, step: 0 });
}
