import { ModelPart } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type {
  LeagueHegemonyStageAttackOther,
  LeagueHegemonyStageAttackOtherResult,
  LeagueHegemonyStageBuildNotice,
} from '#protocol/leagueHegemonyStage';
import type { League } from '../League';

export type KillRecord = LeagueHegemonyStageAttackOtherResult;
export type ChallengeRecord = LeagueHegemonyStageAttackOther;

/** The number of victories in a row from which a streak is announced. */
const SHORTEST_STREAK = 3;

/** What is called out over the map: captures and streaks one after the other, the rest at once. */
export class LeagueAnnouncements extends ModelPart<League> {
  /** A capture that concerns the own side has been queued. */
  readonly evtPopMessageBuilding = new Event(this);
  readonly evtPopMessageKill = new Event1<KillRecord>(this);
  readonly evtPopMessageKillTrigger = new Event1<ChallengeRecord>(this);
  readonly evtPopMessageKillContinue = new Event1<KillRecord>(this);

  private _popMessageBuilding: LeagueHegemonyStageBuildNotice[] = [];
  private _popMessagekillContinueData: KillRecord[] = [];
  private _isStreakOnShow = false;

  override onServerConnect(): void {
    this.owner.leagueService
      .on('LeagueHegemonyStageAttackOther', challenge => this.evtPopMessageKillTrigger.trigger(challenge))
      .on('LeagueHegemonyStageAttackOtherResult', kill => this.addKill(kill));
  }

  get popMessageBuildingData(): readonly LeagueHegemonyStageBuildNotice[] {
    return this._popMessageBuilding;
  }

  /** Takes the oldest capture out of its queue. */
  getPopMessageBuildingData(): LeagueHegemonyStageBuildNotice | undefined {
    return this._popMessageBuilding.shift();
  }

  /** For the pop, when a streak has had its time. Once there is none, the next one comes with the event again. */
  getPopMessagekillContinueData(): KillRecord | undefined {
    const next = this._popMessagekillContinueData.shift();
    this._isStreakOnShow = next !== undefined;
    return next;
  }

  addCapture(notice: LeagueHegemonyStageBuildNotice): void {
    this._popMessageBuilding.push(notice);
    this.evtPopMessageBuilding.trigger();
  }

  forget(): void {
    this._popMessageBuilding = [];
    this._popMessagekillContinueData = [];
    this._isStreakOnShow = false;
  }

  private addKill(kill: KillRecord): void {
    this.evtPopMessageKill.trigger(kill);
    if (kill.num < SHORTEST_STREAK) return;
    if (this._isStreakOnShow) {
      this._popMessagekillContinueData.push(kill);
    } else {
      // Without a pop to show it, nobody would ever ask for the next one.
      this._isStreakOnShow = this.evtPopMessageKillContinue.listenerCount > 0;
      this.evtPopMessageKillContinue.trigger(kill);
    }
  }
}
