import { EFormationType, ErrorCode } from '#enums';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { warGoesOn } from './course';
import { stopWatching } from './ending';
import { guildRanks, playerRanks } from './ranks';
import { closeMap, isFull, serveMatch } from './serve';
import { latestMatch } from './state';
import { War } from './War';

export const warMatch: Feature = {
  serve: serveMatch,
  onLogin: closeMap,
  realmMoments: () => [warGoesOn],
  rankLists: [guildRanks, playerRanks],

  onLineUpSaved(_, lineUp) {
    allow(lineUp.type !== EFormationType.SLG || isFull(lineUp), ErrorCode.WAR_NO_LINE_UP);
  },

  onGuildLeft(player, guild) {
    const war = War.find(player.server, latestMatch(guild).id);
    if (war) stopWatching(war, player);
  },
};
