import { isPartOf } from '#core/text/traditional';
import { EFunctionOpenId, ErrorCode } from '#enums';
import { EJoinType, sideConstant } from '#features/guild/hall/rules/limits';
import { GuildService } from '#protocol/guild';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { whileOpen } from '#server/rules/opening';
import { admit, apply, turnDown } from './applications';
import { charter, findGuild, guildOf, guildsOf, hasRoom, ownGuild } from './guilds';
import { foundGuild, payStones } from './identity';
import { guildCardOf, listFor } from './infos';
import { pushGuild } from './push';

/** Applies to one after the other, until one takes the player at once. */
function applyToAll(player: Player, league: boolean, guildIds: readonly number[]): void {
  allow(guildIds.length > 0, ErrorCode.ERROR_PARAMETER);
  for (const id of guildIds) {
    const guild = guildsOf(player, league).find(({ guildId }) => guildId === id);
    allow(guild !== undefined, ErrorCode.GUILD_NOT_FOUND);
    apply(player, guild);
    if (guildOf(player, league)) return;
  }
}

/** Finding, founding and joining, and the leaders' side of it. */
export function serveJoining(player: Player): void {
  const service = player.service(GuildService);

  service.on('GetGuildListRequest', ({ league }) =>
    service.GetGuildListMsg({ league, infos: listFor(player, league) }),
  );
  service.on('SearchGuildRequest', ({ league, keyword }) => {
    const infos = listFor(player, league).filter(
      ({ name, guildId }) => isPartOf(name, keyword) || `${guildId}` === keyword,
    );
    service.SearchGuildResponse({ league, infos });
  });
  service.on('GetApplyGuildRequest', ({ guildId }) => {
    const guild = findGuild(player.server, guildId);
    allow(guild !== undefined, ErrorCode.GUILD_NOT_FOUND);
    service.GetApplyGuildResponse(guildCardOf(guild));
  });

  const guarded = whileOpen(player, EFunctionOpenId.GUILD, GuildService);
  guarded.on('CreateGuildRequest', founding => {
    foundGuild(player, founding);
    payStones(player, sideConstant(founding.league, 'create.sycee'));
    service.CreateGuildResponse({ league: founding.league });
  });
  guarded.on('ApplyGuildRequest', ({ guildIds, league }) => {
    const infos = [...new Set(guildIds)];
    applyToAll(player, league, infos);
    service.ApplyGuildResponse({ league, infos });
  });

  service.on('AuditGuildMemberRequest', ({ playerId, agree, league }) => {
    const guild = ownGuild(player, league, 'admit');
    const playerIds = charter(guild).applicantIds.filter(id => playerId === 0 || id === playerId);
    allow(playerIds.length > 0, ErrorCode.GUILD_MEMBER_NOT_FOUND);
    allow(!agree || hasRoom(guild), ErrorCode.GUILD_FULL);
    if (agree) admit(guild, playerIds);
    else turnDown(guild, playerIds);
    service.AuditGuildMemberResponse({
      league,
      playerIds: playerIds.filter(id => !charter(guild).applicantIds.includes(id)),
    });
  });
  service.on('ChangeGuildConditionRequest', ({ applyType, applyLevel, league }) => {
    const guild = ownGuild(player, league, 'admit');
    allow(applyType in EJoinType && applyLevel >= 1, ErrorCode.ERROR_PARAMETER);
    Object.assign(charter(guild), { applyType, applyLevel });
    pushGuild(guild);
  });
}
