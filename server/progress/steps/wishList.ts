import { Item } from '#content/ids';
import { goods } from '#core/text/rewards';
import { EActivityType } from '#enums';
import { isOpenTo, runOfType } from '#server/features/activities/runs';
import { chooseWishCard } from '#server/features/recruitment/activityDraws';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** Has made a wish, and holds tickets for a draw of ten. */
export const wishList: Step = player => {
  const run = runOfType(player, EActivityType.WISH_LIST);
  if (!run || !isOpenTo(player, run)) return;
  chooseWishCard(player, player.server.content.recruitWishReplaceTpl.getCardList(run.id)[0]);
  gain(player, [goods(Item.WISH_TICKET, 13)]);
};
