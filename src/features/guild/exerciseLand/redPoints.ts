import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { EXERCISE_LAND_FUNCTION, hasPrizeWaiting } from './rules';

/** Keys that begin with "exerciseLand". */
export class RedPointExerciseLand extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const land = dal.exerciseLand;
    if (!dal.guild.myGuildInfo || !this.isOpen(EXERCISE_LAND_FUNCTION)) return;
    if (!land.isKnown) this.askFor('exerciseLandInfo', () => land.ExerciseLandMsgRequest());
    else if (land.canSweep || land.infos.some(hasPrizeWaiting)) this.callRedPoint();
  }
}
