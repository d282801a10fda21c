import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { DemonBossStep } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "demonBoss", all alike: a fight is left today, or a prize waits after the season. */
export class RedPointDemonBoss extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { DemonDataSc: season, currentMatchStep: step, fightsLeft, rankRewardState, allRewardState } = dal.demonBoss;
    if (!season) return;
    const hasPrize = !rankRewardState || !allRewardState;
    if (step === DemonBossStep.END ? hasPrize : step === DemonBossStep.ACTIVINT && fightsLeft > 0) this.callRedPoint();
    const nextTurn = [season.openTime, season.closeTime].find(time => time >= timestampMs());
    if (nextTurn) this.announceAt('demonBoss', nextTurn + 1);
  }
}
