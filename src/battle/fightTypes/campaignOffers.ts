import { dal } from '#core/dal';
import { firstTime } from '#core/storage/firstTime';
import { UserDefault } from '#core/storage/UserDefault';
import { EWindowType } from '#enums';
import { offer } from '#ui/kit/queue/offer';

/** For each offer: the constant that holds its stage, and the stored mark that its window was seen. */
export const FIRST_RECHARGES = [
  ['paygift.pop.stageId', 'RechargeHasOpen_'],
  ['paygift.pop.stageId1', 'RechargeHasOpen1_'],
] as const;

const wasSeen = (mark: string) => UserDefault.getBooleanForKey(`${mark}${dal.session.playerId}`, false);

function offerFirstRecharge(): void {
  for (const [constant, mark] of FIRST_RECHARGES) {
    const stage = dal.tploader.constantTpl.getConstantValueStr(constant);
    if (stage !== '' && Number(stage) === dal.fight.stageId && !wasSeen(mark)) dal.firstRecharge.openWindow();
  }
}

/** Looks only once after each of its stages, even if there is nothing to offer then. */
function offerFateTravel(): void {
  const { tploader, fight, fateTravel, session } = dal;
  const key = `SumingHasOpen_${session.playerId}_${fight.stageId}`;
  const isDue = tploader.constantTpl.getConstantValueList('suming.push').includes(fight.stageId);
  if (!isDue || !firstTime(key)) return;
  offer(EWindowType.FATE_TRAVEL_AWARD_PREVIEW, () => !fateTravel.isAdvanceActive(fateTravel.currentStageId));
}

/** What the player is shown on the way back from a fight of the campaign, one after the other. */
export function showCampaignOffers(): void {
  offerFirstRecharge();
  offer(EWindowType.NOVICE_SIGN, () => dal.noviceSign.isWeekDue);
  offerFateTravel();
  dal.privilege.limitGifts.offerLimitGifts();
}
