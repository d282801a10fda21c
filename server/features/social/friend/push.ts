import { FriendService } from '#protocol/friend';
import { clearedStage } from '#server/features/stage/progress';
import type { Player } from '#server/frame/Player';
import { record } from '#server/owned/record';
import { cardOf, logoutTimeOf } from '#server/people/cards';
import { circle, playersOf } from './circle';
import { giftFrom, giftsToday, hasSent } from './gifts';

export const infoOf = (player: Player) => ({
  ...cardOf(player),
  sex: record(player).sex,
  serverName: player.realm.name,
  stageId: clearedStage(player),
  logoutTime: logoutTimeOf(player),
});

export function pushCircle(player: Player): void {
  const { friendIds, applicantIds, appliedIds, blockedIds } = circle(player);
  const service = player.service(FriendService);
  const infos = playersOf(player, friendIds).map(friend => ({
    ...infoOf(friend),
    praise: hasSent(player, friend),
    give: giftFrom(friend, player),
  }));
  service.GetFriendMsg({ infos, praiseNum: giftsToday(player).sentTo.length, appliedIds });
  service.GetFriendApplyMsg({ infos: playersOf(player, applicantIds).map(infoOf) });
  service.GetFriendBlackMsg({ infos: playersOf(player, blockedIds).map(infoOf) });
}

/** After a change, to those of them who are here. */
export function pushCircles(...players: readonly Player[]): void {
  for (const player of players) if (player.isHere) pushCircle(player);
}
