import type { EActivityType } from '#enums';
import { dayOf } from '#server/frame/days';
import type { InRealm } from '#server/frame/state';
import type { Score } from '#server/ranks/RankList';
import { runsOf } from '../runs';

type Scores = (home: InRealm) => readonly Score[];

/** Computer-run players reach their scores day by day, as anybody must. `atEnd` gives those of a whole run. */
export const growingOverRun =
  (type: EActivityType, atEnd: Scores): Scores =>
  home => {
    // At the midnight of its end, a run is still the one whose places are paid.
    const time = home.server.now() - 1;
    const run = runsOf(home, time).find(one => one.type === type);
    if (!run) return [];
    const daysUntil = (moment: number) => dayOf(moment) - dayOf(run.startTime);
    const share = (daysUntil(time) + 1) / daysUntil(run.endTime);
    return atEnd(home)
      .map(score => ({ ...score, value: Math.floor(score.value * share) }))
      .filter(({ value }) => value > 0);
  };
