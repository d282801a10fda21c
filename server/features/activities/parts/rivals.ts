import type { EActivityType } from '#enums';
import { dayOf } from '#server/frame/days';
import { partsOf, type Scores } from '#server/ranks/madeUpScores';
import { dayOfRun, runOfType } from '../runs';

/** Computer-run players reach their scores day by day, as anybody must. `atEnd` gives those of a whole run. */
export const growingOverRun =
  (type: EActivityType, atEnd: Scores): Scores =>
  home => {
    const run = runOfType(home, type);
    if (!run) return [];
    const share = dayOfRun(home, run) / (dayOf(run.endTime) - dayOf(run.startTime));
    return partsOf(atEnd(home), () => share);
  };
