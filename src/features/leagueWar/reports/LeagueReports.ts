import { ModelPart } from '#core/CompBase';
import { Event } from '#core/Event';
import { EWindowType } from '#enums';
import type {
  LeagueHegemonyStageBuildRefresh,
  LeagueStageReportEntry,
  LeagueStageSettleRow,
} from '#protocol/leagueHegemonyStage';
import { WindowKit } from '#ui/kit/WindowKit';
import type { League } from '../League';
import { recordDetailsOf, type SlgRecordDetailData } from '../match/SlgRecordDetailData';

/** Who fought whom in the match, and how it ended. */
export class LeagueReports extends ModelPart<League> {
  readonly evtOnResponseRecordList = new Event(this);
  /** With a value, a building was refreshed; without one, a player's fights have come. */
  readonly evtOnResponseBattleDetailList = new Event<[refresh?: LeagueHegemonyStageBuildRefresh]>(this);
  leagueRecordList: readonly LeagueStageReportEntry[] = [];
  battleDetailList: readonly SlgRecordDetailData[] = [];
  private _result: readonly LeagueStageSettleRow[] = [];

  override onServerConnect(): void {
    this.owner.leagueService
      .on('LeagueHegemonyStageBattleReport', ({ infos }) => {
        this.leagueRecordList = infos;
        this.evtOnResponseRecordList.trigger();
      })
      .on('LeagueHegemonyStageReportDetail', ({ player, reports }) => {
        this.battleDetailList = recordDetailsOf(player, reports);
        this.evtOnResponseBattleDetailList.trigger();
      })
      .on('LeagueHegemonyStageSettle', ({ infos }) => {
        this._result = infos;
        WindowKit.instance.OpenWindow(EWindowType.SLG_RESULT);
      });
  }

  /** The rows of the settlement; each title is the key of a text. */
  getResult(): readonly LeagueStageSettleRow[] {
    return this._result;
  }

  onApplyLeagueHegemonyStageBattleReportRequest(): void {
    this.owner.leagueService.LeagueHegemonyStageBattleReportRequest();
  }

  onApplyLeagueHegemonyStageReportDetailRequest(playerId: number): void {
    this.owner.leagueService.LeagueHegemonyStageReportDetailRequest({ playerId });
  }

  forget(): void {
    this.leagueRecordList = [];
    this.battleDetailList = [];
    this._result = [];
  }
}
