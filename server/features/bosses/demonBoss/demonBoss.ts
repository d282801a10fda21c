import { EFunctionOpenId } from '#enums';
import { DemonService } from '#protocol/demon';
import { at } from '#server/calendar/moments';
import type { Feature } from '#server/frame/Feature';
import { mayOpen, whileOpen } from '#server/rules/opening';
import { challenge } from './fights';
import { claimDamagePrizes, claimRankPrize, leaveSeason, settleRanks } from './prizes';
import { damageList } from './ranks';
import { seasons } from './season';
import { boardOf, joinSeason, ownSeason, pushSeason, todayOf } from './state';

/** A season's boss that nobody can beat, and a race for damage. */
export const demonBoss: Feature = {
  serve(player) {
    const service = player.service(DemonService);
    const push = () => pushSeason(player);
    service
      .on('GetDemonRequest', push)
      .on('DemonRecordRequest', () => service.DemonRecordResp({ records: todayOf(player).records }));

    whileOpen(player, EFunctionOpenId.DEMON_BOSS, DemonService)
      .on('ChallengeDemonRequest', ({ skip }) => challenge(player, skip))
      .on('DemonRankPrizeRequest', () => {
        claimRankPrize(player);
        push();
      })
      .on('DemonDamagePrizeRequest', () => {
        claimDamagePrizes(player);
        push();
      });

    return push;
  },
  onDeed(player, trigger) {
    if (player.isHere && mayOpen(trigger) && joinSeason(player)) pushSeason(player);
  },
  onPlayerRemoved(player) {
    if (ownSeason(player).bossId > 0) damageList.remove(boardOf(player), player.id);
  },
  realmMoments: () => [at(seasons.begins('prizes'), settleRanks), at(seasons.ends, realm => damageList.empty(realm))],
  playerMoments: () => [at(seasons.ends, leaveSeason)],
};
