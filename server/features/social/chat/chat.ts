import { EChatType, ErrorCode } from '#enums';
import { isCommand, LONGEST_LINE } from '#features/social/chat/rules';
import { ChatService } from '#protocol/chat';
import { GuildService } from '#protocol/guild';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { allowVisible, inOneLine } from '#server/frame/texts';
import { record } from '#server/owned/record';
import { somebodyElse } from '../friend/circle';
import { guildChannel, hasPassedLimit, ownChannel, post, publicLines } from './channels';
import { catchUpChat, chatter, welcome } from './chatter';
import { runCommand } from './command';
import { answer, pin, privateLines, pushConversations, removeConversation, whisper } from './conversations';
import { askForHelp, claimHelp, endRequest, fellowHelps, giveHelp, pushHelp } from './guildHelp';
import { helpRank, helpReceived } from './helpCounts';
import { announceDeed, announcePayment, marqueeRests, postNotice, restMarqueeIfStale } from './notices';
import { share } from './shares';

/** Maximum number of lines and shares that somebody may send within these milliseconds. */
const FLOOD = { lines: 5, within: 15_000 } as const;

const lately = playerState('chatTimes', () => ({ times: [] as number[] }));

function allowNoFlood(player: Player): void {
  const now = player.server.now();
  const times = lately(player).times.filter(time => time > now - FLOOD.within);
  allow(times.length < FLOOD.lines, ErrorCode.CHAT_TOO_FAST);
  lately(player).times = [...times, now];
}

function say(player: Player, type: EChatType, content: string, partnerId: number): void {
  allowVisible(content);
  allow([...content].length <= LONGEST_LINE, ErrorCode.CONTEXT_LENGTH);
  allow(type !== EChatType.CHAT_SYSTEM, ErrorCode.ERROR_PARAMETER);
  allow(hasPassedLimit(player, type), ErrorCode.CHAT_STAGE_TOO_LOW);
  allowNoFlood(player);
  if (type === EChatType.CHAT_USER) whisper(player, somebodyElse(player, partnerId), content);
  else post(ownChannel(player, type), player, { content });
}

/** Always one batch, even an empty one: the client takes the notices of its first for old ones. */
function pushLines(player: Player): void {
  player.service(ChatService).ChatResponse({ chat: [...publicLines(player), ...privateLines(player)] });
  restMarqueeIfStale(player);
}

function serveHelp(player: Player): void {
  const service = player.service(ChatService);
  const guilds = player.service(GuildService);
  service.on('SendGuildHelpReq', ({ cid }) => askForHelp(player, cid));
  service.on('DoGuildHelpReq', ({ helpId }) => giveHelp(player, helpId));
  service.on('GetGuildHelpAwardReq', () => claimHelp(player));
  service.on('GetGuildBeHelpInfoReq', () => service.GuildBeHelpInfoResp({ infos: helpReceived(player) }));
  guilds.on('GetHelpRank', () => guilds.GetHelpRankResp(helpRank(player)));
}

export const chat: Feature = {
  realmMoments: () => [marqueeRests],
  playerMoments: () => [chatter, answer, fellowHelps],
  onLogin: catchUpChat,
  onDeed: announceDeed,
  onPaid: announcePayment,

  onAnnounce(player, notice) {
    // What somebody is given before the first login is no news.
    if (player.isComputerRun || record(player).lastLogon > 0) postNotice(player, notice);
  },

  onGuildJoined(player, guild) {
    if (guild.league || !player.isHere) return;
    const service = player.service(ChatService);
    // Somebody who was expelled while disconnected still has the lines of the former guild.
    service.DelChatMsg({ chatType: EChatType.CHAT_GUILD });
    service.ChatResponse({ chat: guildChannel(guild).log().lines });
    catchUpChat(player);
    welcome(player, guild);
    pushHelp(player);
  },

  onGuildLeft(player, guild) {
    if (guild.league) return;
    endRequest(guild, player);
    player.service(ChatService).DelChatMsg({ chatType: EChatType.CHAT_GUILD });
    pushHelp(player);
  },

  serve(player) {
    const service = player.service(ChatService);
    serveHelp(player);
    service.on('ChatRequest', ({ chatType, content, partnerId }) => {
      const text = inOneLine(content);
      if (isCommand(text)) runCommand(player, text);
      else say(player, chatType, text, partnerId);
    });
    service.on('ShareReq', request => {
      allowNoFlood(player);
      share(player, request);
      service.ShareResp();
    });
    service.on('ChatPrivateTopReq', ({ playerId, cancal }) => pin(player, playerId, cancal));
    service.on('ChatPrivateRemoveReq', ({ playerId }) => removeConversation(player, playerId));
    return () => {
      // The chatter ends with the connection, so a reconnect begins it again.
      chatter.set(player, player.server.calendar.clockTime + 1);
      pushLines(player);
      pushConversations(player);
      pushHelp(player);
    };
  },
};
