import { escapeRichText } from '#core/text/richText';
import { ECompetence, EGuideOperateType, ErrorCode } from '#enums';
import { Length } from '#features/guild/hall/rules/limits';
import { GuildService } from '#protocol/guild';
import { sendMail } from '#server/features/social/mail';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState } from '#server/frame/state';
import { record } from '#server/owned/record';
import { charter, membersOf, ownGuild } from './guilds';
import { allowBanner, allowText, declarationOf, renameGuild } from './identity';
import { leaveGuild } from './membership';
import { beginOperation, cancelOperation, impeach, vote } from './operations';
import { appoint, expel, subordinate } from './posts';
import { pushGuild } from './push';

const MAILS_A_DAY = 5;

const today = dailyState('guildMail', () => ({ mails: 0 }));

export function serveIdentity(player: Player): void {
  const service = player.service(GuildService);

  service.on('RenameGuildRequest', ({ name, league }) => {
    const guild = ownGuild(player, league, 'rename');
    renameGuild(player, guild, name);
    pushGuild(guild);
    service.RenameGuildResponse({ league });
  });
  service.on('ChangeGuildBannerRequest', ({ bannerId, league }) => {
    const guild = ownGuild(player, league, 'adorn');
    allowBanner(bannerId);
    charter(guild).bannerId = bannerId;
    pushGuild(guild);
    service.ChangeGuildBannerResponse({ league });
  });
  service.on('ChangeGuildDeclarationRequest', ({ declaration, league }) => {
    const guild = ownGuild(player, league, 'adorn');
    charter(guild).declaration = declarationOf(guild, league, declaration);
    pushGuild(guild);
    service.ChangeGuildDeclarationResponse({ league });
  });
  service.on('SendGuildMailRequest', ({ title, content, league }) => {
    const guild = ownGuild(player, league, 'mail');
    allowText(title, Length.MAIL_TITLE);
    allowText(content, Length.MAIL);
    allow(++today(player).mails <= MAILS_A_DAY, ErrorCode.GUILD_MAIL_LIMIT);
    const { name } = record(player);
    const letter = { name, senderId: player.id, title: escapeRichText(title), contect: escapeRichText(content) };
    for (const member of membersOf(guild)) if (!member.isComputerRun) sendMail(member, letter);
    service.SendGuildMailResponse({ league });
  });
}

export function servePosts(player: Player): void {
  const service = player.service(GuildService);

  service.on('ChangeGuildCompetenceRequest', ({ playerId, competence, league }) => {
    const guild = ownGuild(player, league, 'manage');
    const member = subordinate(guild, playerId);
    const isHandOver = competence === ECompetence.LEADER;
    if (isHandOver) beginOperation(guild, EGuideOperateType.DEMISE, member);
    else appoint(guild, member, competence);
    pushGuild(guild);
    const operateTime = isHandOver ? charter(guild).operation.operateTime : 0;
    service.ChangeGuildCompetenceResponse({ league, memberId: playerId, competence, operateTime });
  });
  service.on('QuitGuildRequest', ({ playerId, league }) => {
    if (playerId === 0) {
      leaveGuild(player, ownGuild(player, league, 'quit'));
      return;
    }
    const guild = ownGuild(player, league, 'manage');
    expel(guild, subordinate(guild, playerId));
    pushGuild(guild);
    service.QuitGuildReponse({ league, playerId });
  });
}

export function serveOperations(player: Player): void {
  const service = player.service(GuildService);

  service.on('DismissGuildRequest', ({ league }) => {
    const guild = ownGuild(player, league, 'dissolve');
    beginOperation(guild, EGuideOperateType.DISSOLVEING);
    pushGuild(guild);
    service.DismissGuildResponse({ league });
  });
  service.on('CancelOperateGuildRequest', ({ league }) => {
    const guild = ownGuild(player, league, 'dissolve');
    cancelOperation(guild);
    pushGuild(guild);
    service.CancelOperateGuildResponse({ league });
  });
  service.on('ImpeachGuildRequest', ({ context, league }) => {
    const guild = ownGuild(player, league, 'impeach');
    impeach(player, guild, context);
    pushGuild(guild);
    service.ImpeachGuildResponse({ league });
  });
  service.on('ImpeachVoteRequest', ({ agree, league }) => {
    const guild = ownGuild(player, league);
    vote(player, guild, agree);
    pushGuild(guild);
    service.ImpeachVoteResponse({ league });
  });
}
