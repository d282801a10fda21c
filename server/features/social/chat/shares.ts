import { EChatType, EHeadResType, ErrorCode, EShareType } from '#enums';
import { scoreOfRoles } from '#features/recruitment/recruit/rules/draws';
import type { ChatShareInfo, ShareReq } from '#protocol/chat';
import type { Draft } from '#protocol/wire';
import { charter, ownGuild } from '#server/features/guild/hall/guilds';
import { lastDraw } from '#server/features/recruitment/lastDraw';
import type { Player } from '#server/frame/Player';
import { allow, refuse } from '#server/frame/Refusal';
import { ownedPiece, recordOf } from '#server/owned/equipment';
import { ownChannel, post } from './channels';

const sortedIds = (cards: readonly { readonly itemId: number }[]) => String(cards.map(({ itemId }) => itemId).sort());

/** Qualities and points are the server's own. */
function sharedDraw(player: Player, { shareArgs }: ShareReq): Draft<ChatShareInfo> {
  const { content } = player.server;
  const { cards } = lastDraw(player);
  allow(cards.length > 0 && sortedIds(cards) === sortedIds(shareArgs), ErrorCode.SHARE_NOT_OWN);
  const roleIds = shareArgs
    .map(({ itemId }) => itemId)
    .filter(id => cards.some(({ type, itemId }) => type === EHeadResType.ROLE && itemId === id));
  const shown = roleIds.map(itemId => ({
    type: EHeadResType.ROLE,
    itemId,
    quality: content.roleTpl.getRoleTpl(itemId)?.quality(),
  }));
  return { shareRecruitInfo: { shareArgs: shown, point: scoreOfRoles(content, roleIds) } };
}

function sharedGuild(player: Player): Draft<ChatShareInfo> {
  const guild = ownGuild(player);
  const { name, bannerId, level } = charter(guild);
  return { shareGuildInfo: { guildId: guild.guildId, name, bannerId, level } };
}

function shareInfoOf(player: Player, request: ShareReq): Draft<ChatShareInfo> {
  switch (request.type) {
    case EShareType.EQUIP:
      return { shareEquipInfo: recordOf(ownedPiece(player, request.itemId)) };
    case EShareType.RECRUIT:
      return sharedDraw(player, request);
    case EShareType.GUILD:
      return sharedGuild(player);
    default:
      return refuse(ErrorCode.ERROR_PARAMETER);
  }
}

export function share(player: Player, request: ShareReq): void {
  const offered = player.server.content.constantTpl.getConstantValueList('share.channel.para');
  allow([EChatType.CHAT_WORLD, ...offered].includes(request.channel), ErrorCode.ERROR_PARAMETER);
  post(ownChannel(player, request.channel), player, { shareInfo: shareInfoOf(player, request) });
}
