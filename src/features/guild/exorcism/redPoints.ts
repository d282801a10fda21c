import { dal } from '#core/dal';
import { timestampMs, zeroTime } from '#core/time/serverTime';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { openingDay } from './rules';

const hasOpened = () => timestampMs() >= zeroTime(dal.session.playerInfo?.openTime, openingDay(dal.tploader) - 1);

/** Keys that begin with "exorcism": "reward", "challenge", or without a part either. */
export class RedPointExorcism extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!dal.guild.myGuildInfo) return;
    const { exorcismInfo, canClaim, canChallenge } = dal.exorcism;
    if (!exorcismInfo && hasOpened()) this.askFor('exorcismInfo', () => dal.exorcism.GetExorcismInfoReq());
    const isAsked = (part: string) => (this.typeStrList.at(1) ?? part) === part;
    if ((canClaim && isAsked('reward')) || (canChallenge && isAsked('challenge'))) this.callRedPoint();
  }
}
