import { CompBase } from '#core/CompBase';
import type { ECompetence } from '#enums';
import type { GuildService } from '#protocol/guild';

type OfSide = { readonly league: boolean };

/** What the screens of guild and league ask of the server. */
export abstract class GuildRequests extends CompBase {
  guildService!: GuildService;

  getGuildListRequest(league = false): void {
    this.guildService.GetGuildListRequest({ league });
  }

  /** By a part of the name, or by the id. */
  searchGuildRequest(keyword: string, league: boolean): void {
    this.guildService.SearchGuildRequest({ keyword, league });
  }

  createGuildRequest(name: string, bannerId: string, declaration: string, league: boolean): void {
    this.guildService.CreateGuildRequest({ name, bannerId, declaration, league });
  }

  getGuildRequest(league = false): void {
    this.guildService.GetGuildRequest({ league });
  }

  getMemberRequest(league = false): void {
    this.guildService.GetMemberRequest({ league });
  }

  getApplyGuildRequest(guildId: number): void {
    this.guildService.GetApplyGuildRequest({ guildId });
  }

  applyGuildRequest(guildIds: readonly number[], league: boolean): void {
    this.guildService.ApplyGuildRequest({ guildIds, league });
  }

  /** Id 0 answers all. */
  auditGuildMemberRequest(playerId: number, agree: boolean, league: boolean): void {
    this.guildService.AuditGuildMemberRequest({ playerId, agree, league });
  }

  changeGuildCompetenceRequest(playerId: number, competence: ECompetence, league: boolean): void {
    this.guildService.ChangeGuildCompetenceRequest({ playerId, competence, league });
  }

  /** Id 0 leaves; that of a member expels. */
  quitGuildRequest(playerId: number, league: boolean): void {
    this.guildService.QuitGuildRequest({ playerId, league });
  }

  dismissGuildRequest({ league }: OfSide): void {
    this.guildService.DismissGuildRequest({ league });
  }

  cancelOperateGuildRequest({ league }: OfSide): void {
    this.guildService.CancelOperateGuildRequest({ league });
  }

  impeachGuildRequest(context: string, league: boolean): void {
    this.guildService.ImpeachGuildRequest({ context, league });
  }

  impeachVoteRequest(agree: boolean, league: boolean): void {
    this.guildService.ImpeachVoteRequest({ agree, league });
  }

  getImpeachGuildRequest({ league }: OfSide): void {
    this.guildService.GetImpeachGuildRequest({ league });
  }

  renameGuildRequest(name: string, league: boolean): void {
    this.guildService.RenameGuildRequest({ name, league });
  }

  changeGuildBannerRequest(bannerId: string, league: boolean): void {
    this.guildService.ChangeGuildBannerRequest({ bannerId, league });
  }

  changeGuildDeclarationRequest(declaration: string, league: boolean): void {
    this.guildService.ChangeGuildDeclarationRequest({ declaration, league });
  }

  sendGuildMailRequest(title: string, content: string, league: boolean): void {
    this.guildService.SendGuildMailRequest({ title, content, league });
  }

  getGuildConditionRequest({ league }: OfSide): void {
    this.guildService.GetGuildConditionRequest({ league });
  }

  changeGuildConditionRequest(applyType: number, applyLevel: number, league: boolean): void {
    this.guildService.ChangeGuildConditionRequest({ applyType, applyLevel, league });
  }

  getGuildLogRequest({ league }: OfSide): void {
    this.guildService.GetGuildLogRequest({ league });
  }

  getGuildBadge(): void {
    this.guildService.GetGuildBadge();
  }

  onApplyGuildHelpList(): void {
    this.guildService.GetHelpRank();
  }

  getGuildFollowersFightersReq(): void {
    this.guildService.GuildFollowersFightersReq();
  }

  getGuildRefreshFightReq(): void {
    this.guildService.GuildFollowersRefreshFightersReq();
  }

  guildFollowerChallengeReq(playerId: number): void {
    this.guildService.GuildFollowerChallengeReq({ playerId });
  }

  guildStayReq({ pos }: { readonly pos: number }): void {
    this.guildService.GuildStayReq({ pos });
  }

  guildSignReq(): void {
    this.guildService.GuildSignReq();
  }
}
