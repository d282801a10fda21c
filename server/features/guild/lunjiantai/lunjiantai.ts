import { ErrorCode } from '#enums';
import { EnrollType } from '#features/guild/lunjiantai/rules';
import { LunjiantaiService } from '#protocol/lunjiantai';
import { at } from '#server/calendar/moments';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import type { InRealm } from '#server/frame/state';
import { type Guild, guildOf, ownGuild } from '../hall/guilds';
import { pushOnGuildChange } from '../hall/push';
import { attack, enrol } from './attacks';
import { campOf, dropAttacks } from './camp';
import { estimateBattle, playDueTurns, watch } from './fellows';
import { guildRanks, isEnrolled, memberRanks, pushField, pushInfo } from './infos';
import { freeze } from './posts';
import { claimPrize, leaveRound, settleResult } from './prizes';
import { duelsOf, pairsOf, roundOf, rounds } from './round';

const isWatched = (duel: readonly Guild[]) => duel.some(guild => campOf(guild).isWatched);

function beginBattle(home: InRealm): void {
  for (const guild of duelsOf(home).filter(isWatched).flat()) freeze(guild);
}

function endBattle(home: InRealm): void {
  for (const duel of duelsOf(home)) {
    if (isWatched(duel)) playDueTurns(duel[0]);
    else for (const guild of duel) estimateBattle(guild);
    for (const guild of duel) settleResult(guild);
  }
}

/** The player's guild, with the fights that are due. */
function lookAtGuild(player: Player): Guild | undefined {
  const guild = guildOf(player);
  if (guild) watch(guild);
  return guild;
}

/** Once the battle has ended every member may see it, for the records. */
function showField(player: Player): void {
  const guild = ownGuild(player);
  allow(isEnrolled(player, guild) || roundOf(player).phase === 'ended', ErrorCode.SWORD_NOT_ENROLLED);
  watch(guild);
  pushField(player, guild);
}

/** Rounds of three days in which two guilds stand face to face, member against member. */
export const lunjiantai: Feature = {
  serve(player) {
    const service = player.service(LunjiantaiService);
    service.on('GetLjtInfoReq', () => {
      lookAtGuild(player);
      pushInfo(player);
    });
    service.on('EnrollReq', ({ type }) => {
      if (type === EnrollType.BATTLEFIELD) return showField(player);
      allow(type === EnrollType.ENROL, ErrorCode.ERROR_PARAMETER);
      enrol(player);
      service.EnrollResp({});
    });
    service.on('AttackEnemyReq', ({ index }) => attack(player, index));
    service.on('GetLjtPRankReq', () => {
      const guild = lookAtGuild(player);
      service.GetLjtPRankResp(guild ? memberRanks(guild) : {});
    });
    service.on('GetLjtGRankReq', () => service.GetLjtGRankResp(guildRanks(player)));
    service.on('GetLjtAwardReq', ({ type }) => {
      claimPrize(player, type);
      service.GetLjtAwardResp({});
    });
    return () => pushInfo(player);
  },

  realmMoments: () => [
    at(rounds.begins('enrolment'), pairsOf),
    at(rounds.begins('battle'), beginBattle),
    at(rounds.begins('ended'), endBattle),
  ],
  playerMoments: () => [at(rounds.ends, leaveRound)],
  ...pushOnGuildChange(pushInfo),
  onGuildDissolved: dropAttacks,
};
