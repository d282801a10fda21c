import { ECompetence, EGuideOperateType } from '#enums';
import { charter, guildsOf, membersOf, ownGuild } from '#server/features/guild/hall/guilds';
import { unseat } from '#server/features/guild/hall/membership';
import { beginOperation, impeach } from '#server/features/guild/hall/operations';
import type { Player } from '#server/frame/Player';
import type { Hints } from '../Hints';

const bannerId = '2_3_4_5';

const lastMember = (player: Player) => membersOf(ownGuild(player)).at(-1)!.id;

function outOfLeague(player: Player) {
  unseat(player, ownGuild(player, true));
  return { league: true };
}

export const hints: Hints = {
  fair: {
    CreateGuildRequest: player => ({ ...outOfLeague(player), name: '新盟', bannerId, declaration: '开张' }),
    ApplyGuildRequest: player => ({ ...outOfLeague(player), guildIds: [guildsOf(player, true)[0].guildId] }),
    AuditGuildMemberRequest: player => ({ playerId: charter(ownGuild(player)).applicantIds[0], agree: true }),
    ChangeGuildCompetenceRequest: player => ({ playerId: lastMember(player), competence: ECompetence.ELDER }),
    QuitGuildRequest: player => ({ playerId: lastMember(player) }),
    ChangeGuildBannerRequest: () => ({ bannerId }),
    CancelOperateGuildRequest(player) {
      beginOperation(ownGuild(player), EGuideOperateType.DISSOLVEING);
      return {};
    },
    ImpeachGuildRequest: () => ({ context: '该换人了', league: true }),
    ImpeachVoteRequest(player) {
      impeach(player, ownGuild(player, true), '该换人了');
      return { agree: true, league: true };
    },
  },
};
