import { dal } from '#core/dal';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { EXERCISE_LAND_FUNCTION, hasPrizeWaiting } from './rules';

/** "exerciseLand", and no longer key. */
export class RedPointExerciseLand extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const land = dal.exerciseLand;
    if (this.typeStrList.length > 1) return;
    if (!dal.guild.myGuildInfo || !this.isOpen(EXERCISE_LAND_FUNCTION)) return;
    if (!land.isKnown) this.askFor('exerciseLandInfo', () => land.ExerciseLandMsgRequest());
    else if (land.canSweep || land.infos.some(hasPrizeWaiting)) this.callRedPoint();
  }
}
