import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "godfight": the teams can still be set, or a guess can still be placed. */
export class RedPointGodFight extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    const { godFight } = dal;
    const deadline = Math.max(godFight.teamsDeadline(godFight.godFightGroupInfo), godFight.guessDeadline);
    if (deadline <= timestampMs()) return;
    this.announceAt('godfight', deadline);
    this.callRedPoint();
  }
}
