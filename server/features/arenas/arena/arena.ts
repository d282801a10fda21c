import { resource } from '#core/text/rewards';
import { inMilliseconds, inSeconds } from '#core/time/units';
import { EFightActivityType, EFunctionOpenId, EHeadResType, ErrorCode } from '#enums';
import { isBoxWaiting, REFRESH_PRICE } from '#features/arenas/arena/rules';
import { ArenaService } from '#protocol/arena';
import { at } from '#server/calendar/moments';
import { Seasons } from '#server/calendar/Seasons';
import { daily } from '#server/calendar/schedules';
import { MINUTE, WEEK_DAYS, Weekday } from '#server/frame/days';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pay } from '#server/owned/things';
import { isOpen, mayOpen, whileOpen } from '#server/rules/opening';
import { standingIn } from '../contest/fightCenter';
import { raids } from '../contest/raids';
import { dropReplays } from '../contest/reports';
import { challenge, raid, reports } from './duels';
import { crownLeader, isOnPeak, peakList } from './points';
import { claimBox, claimGrade, endSeason } from './prizes';
import { beginRound, boxProgress, enterPeak, opponentInfos, peak, pushArena } from './round';

const FREE_REFRESH_AFTER = 30 * MINUTE;

const seasons = new Seasons({ days: WEEK_DAYS, weekday: Weekday.MONDAY, phases: { duels: [1] } });

function refresh(player: Player): void {
  allow(!isBoxWaiting(boxProgress(player)), ErrorCode.ARENA_BOX_WAITS);
  const now = player.server.now();
  if (now < peak(player).freeRefreshAt) pay(player, [resource(EHeadResType.LING_SHI, REFRESH_PRICE)]);
  // To the second, as the client is told.
  else peak(player).freeRefreshAt = inMilliseconds(inSeconds(now)) + FREE_REFRESH_AFTER;
  beginRound(player);
  // Or the client would take the next one for free, too, and not ask.
  pushArena(player);
  player.service(ArenaService).FlushArenaResponse({ infos: opponentInfos(player) });
}

function welcome(player: Player): void {
  enterPeak(player);
  pushArena(player);
}

/** The sword peak: duels for points, in weekly seasons. */
export const arena: Feature = {
  rankLists: [peakList],
  realmMoments: () => [at(seasons.ends, endSeason), at(daily(), crownLeader)],
  playerMoments: () => raids(peakList, raid),

  contest(player) {
    const season = seasons.current(player);
    if (!season || !isOpen(player, EFunctionOpenId.ARENA)) return undefined;
    const times = { startTime: season.begin, endTime: season.end };
    return { type: EFightActivityType.LunJianFeng, ...times, ...standingIn(player, peakList) };
  },

  /** The client holds a record from the login, and would not ask again when the peak opens. */
  onDeed(player, trigger) {
    if (!mayOpen(trigger) || !player.isHere || isOnPeak(player)) return;
    if (isOpen(player, EFunctionOpenId.ARENA)) welcome(player);
  },

  onPlayerRemoved: player => dropReplays(player.server, reports(player)),

  serve(player) {
    const service = player.service(ArenaService);
    service.on('GetArenaRequest', () => welcome(player));
    service.on('GetArenaRecordRequest', () => service.GetArenaRecordResponse({ infos: reports(player) }));
    const guarded = whileOpen(player, EFunctionOpenId.ARENA, ArenaService);
    guarded.on('ChallengeArenaRequest', ({ playerId, skip }) => challenge(player, playerId, skip));
    guarded.on('FlushArenaRequest', () => refresh(player));
    guarded.on('GradePrizeRecReq', ({ grade }) => claimGrade(player, grade));
    guarded.on('WinTimesPrizeRecReq', ({ winTimes }) => claimBox(player, winTimes));
    return () => {
      // Attacks on somebody who was away are settled by now.
      crownLeader(player);
      welcome(player);
    };
  },
};
