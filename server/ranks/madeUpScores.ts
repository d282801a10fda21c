import type { Player } from '../frame/Player';
import type { InRealm } from '../frame/state';
import { ageOf, timeAtAge } from '../people/age';
import { computerRunPlayers } from '../people/computerRun';
import type { Realm } from '../realms';
import type { Score } from './RankList';

type Measure = (player: Player) => number;

const lastMidnight: Measure = player => timeAtAge(player, ageOf(player));

/** For a list's rules: a value of each computer-run player, taken once a day. Who has 0 is not in the list. */
export function madeUpScores(measure: Measure, timeOf = lastMidnight): (home: InRealm) => readonly Score[] {
  const known = new WeakMap<Realm, { readonly age: number; readonly scores: readonly Score[] }>();
  return home => {
    const age = ageOf(home);
    const last = known.get(home.realm);
    if (last?.age === age) return last.scores;
    const scores = computerRunPlayers(home)
      .map(player => ({ id: player.id, value: measure(player), time: timeOf(player) }))
      .filter(({ value }) => value > 0);
    known.set(home.realm, { age, scores });
    return scores;
  };
}
