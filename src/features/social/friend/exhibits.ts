import type { Exhibits } from '#gallery/Exhibit';
import { block } from '#server/features/social/friend/bonds';
import { computerRunPlayers } from '#server/people/computerRun';
import { traveller } from '#server/progress/Progress';

export const exhibits: Exhibits = {
  FriendsNone: { as: traveller, taps: ['Side_FRIEND'] },
  FriendApplications: { taps: ['Side_FRIEND', 'FriendMainWindow TabItem2'] },
  FriendBlackList: {
    prepare: player => block(player, computerRunPlayers(player)[0]),
    taps: ['Side_FRIEND', 'FriendMainWindow TabItem3'],
  },
};
