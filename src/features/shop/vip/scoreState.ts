import { dal } from '#core/dal';

/** The days of logins in a row, and whether today's score is taken. The record knows both before the first answer. */
export function scoreState(): { readonly keepLoginNum: number; readonly vipScoreRec: boolean } {
  return dal.recharge.getVipScoreData() ?? dal.session.playerInfo ?? { keepLoginNum: 0, vipScoreRec: false };
}
