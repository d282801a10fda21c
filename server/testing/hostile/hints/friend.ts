import { EGiftState } from '#features/social/friend/rules';
import { circle, playersOf } from '#server/features/social/friend/circle';
import { giftFrom } from '#server/features/social/friend/gifts';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const aFriend = (player: Player) => ({ playerId: circle(player).friendIds[0] });

export const hints: Hints = {
  fair: {
    DeleteFriendRequest: aFriend,
    PraiseFriendRequest: aFriend,
    GiveFriendRequest(player) {
      const friends = playersOf(player, circle(player).friendIds);
      return { playerId: friends.find(friend => giftFrom(friend, player) === EGiftState.WAITING)!.id };
    },
  },
};
