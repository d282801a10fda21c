import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "exerciseLand". */
export class RedPointExerciseLand extends RedPointCompBase {}
