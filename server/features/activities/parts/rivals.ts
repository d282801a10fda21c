import type { EActivityType } from '#enums';
import { dayOf } from '#server/frame/days';
import type { InRealm } from '#server/frame/state';
import type { Score } from '#server/ranks/RankList';
import { dayOfRun, runOfType } from '../runs';

type Scores = (home: InRealm) => readonly Score[];

/** Computer-run players reach their scores day by day, as anybody must. `atEnd` gives those of a whole run. */
export const growingOverRun =
  (type: EActivityType, atEnd: Scores): Scores =>
  home => {
    const run = runOfType(home, type);
    if (!run) return [];
    const share = dayOfRun(home, run) / (dayOf(run.endTime) - dayOf(run.startTime));
    return atEnd(home)
      .map(score => ({ ...score, value: Math.floor(score.value * share) }))
      .filter(({ value }) => value > 0);
  };
