import { EChatType, EShareType } from '#enums';
import { ownGuild } from '#server/features/guild/hall/guilds';
import { whisper } from '#server/features/social/chat/conversations';
import { helpBoard } from '#server/features/social/chat/guildHelp';
import type { Player } from '#server/frame/Player';
import { computerRunPlayers } from '#server/people/computerRun';
import { completeRequest, haveNotAsked } from '#server/progress/steps/social';
import type { Hints } from '../Hints';

function conversation(player: Player) {
  const [other] = computerRunPlayers(player);
  whisper(other, player, '在吗');
  return { playerId: other.id };
}

export const hints: Hints = {
  fair: {
    ChatRequest: () => ({ chatType: EChatType.CHAT_WORLD, content: '诸位好' }),
    ShareReq: () => ({ type: EShareType.GUILD, channel: EChatType.CHAT_WORLD }),
    ChatPrivateTopReq: player => ({ ...conversation(player), cancal: true }),
    ChatPrivateRemoveReq: conversation,
    DoGuildHelpReq: player => ({ helpId: helpBoard(ownGuild(player)).requests.at(-1)!.helpId }),
    SendGuildHelpReq(player) {
      haveNotAsked(player);
      return { cid: player.server.content.guildHelpAwardTpl.getList()[0].id() };
    },
    GetGuildHelpAwardReq(player) {
      completeRequest(player);
      return {};
    },
  },
};
