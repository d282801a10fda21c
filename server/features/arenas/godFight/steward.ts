import { GroupType, SEASON_OVER, stageAt } from '#features/arenas/godFight/rules';
import type { InRealm } from '#server/frame/state';
import { ageOf } from '#server/people/age';
import { type Cup, contenders, openCup, runningCup } from './cup';
import { fightMatch, lockTeams } from './duels';
import { settleGuess } from './guesses';
import { awardBracket, recordPeak } from './honors';
import { indexesOf, pairingsOf } from './matches';
import { poolsOf } from './pools';
import { type Timetable, timetable } from './timetable';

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
  ],
});

const fight = (round: number): Chore => ({
  time: times => times.timesOf(round).fights,
  steps: home =>
    poolsOf(home, stageAt(round)).flatMap(pool =>
      indexesOf(round).map((_, place) => () => fightMatch(home, pool, pairingsOf(home, pool, round)[place], round)),
    ),
});

const settle = (round: number): Chore => ({
  time: times => times.timesOf(round).results,
  steps: (home, cup) => [
    () => cup.settled++,
    ...contenders(home).map(({ id }) => {
      return () => settleGuess(home.server.player(id)!, round);
    }),
  ],
});

const award: Chore = {
  time: times => times.timesOf(SEASON_OVER - 1).results,
  steps: home => [
    ...timetable(home).zones.map(zone => () => recordPeak(home, zone)),
    ...poolsOf(home, GroupType.ELIMINATEMATCH).map(bracket => () => awardBracket(home, bracket)),
  ],
};

const rounds = [...Array(SEASON_OVER).keys()];
const CHORES: readonly Chore[] = [...rounds.flatMap(round => [lock(round), fight(round), settle(round)]), award];

/** A realm holds its tournament once a person there can see it. */
export const isHeld = (home: InRealm): boolean => home.server.switches.holdsTournament && contenders(home).length > 0;

export function isWorkDue(home: InRealm): boolean {
  if (!isHeld(home)) return false;
  const chore = CHORES.at(runningCup(home)?.chore ?? 0);
  return chore !== undefined && chore.time(timetable(home)) <= home.server.now();
}

/** Does the next step of the work that is due. */
export function workOn(home: InRealm): void {
  const cup = runningCup(home) ?? openCup(home);
  const steps = CHORES[cup.chore].steps(home, cup);
  steps.at(cup.step++)?.();
  if (cup.step >= steps.length) Object.assign(cup, { chore: cup.chore + 1, step: 0 });
}
