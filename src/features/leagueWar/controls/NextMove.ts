import { ModelPart } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Seconds } from '#core/time/units';
import type { Vec2 } from '#engine';
import type { LeagueStageMove } from '#protocol/leagueHegemonyStage';
import { isSelf } from '#ui/people/isSelf';
import type { League } from '../League';
import type { SlgBuildingData } from '../match/SlgBuildingData';

/** The march that the player plans, and the haste of the one under way. */
export class NextMove extends ModelPart<League> {
  /** A building was tapped (true), or the move controls have closed (false). */
  readonly evtOnClickMapElements = new Event1<boolean>(this);
  /** The player's fast move was accepted. */
  readonly evetnAddSpeedAfter = new Event(this);

  /** The building that was tapped last, the path to it from the own cell on (empty without one), and its time. */
  currentClickBuild: SlgBuildingData | undefined;
  currentAstarNode: readonly Vec2[] = [];
  moveCostTime: Seconds = 0;
  /** A fast move was accepted, and its cool-down runs. */
  hadAddSpeed = false;

  override onServerConnect(): void {
    this.owner.leagueService.on(
      'LeagueHegemonyStageFastMoving',
      ({ moveMsg }) => moveMsg && this.onFastMoving(moveMsg),
    );
  }

  onApplyLeagueHegemonyStageMoveRequest(pointId: number, path: readonly Vec2[]): void {
    this.owner.leagueService.LeagueHegemonyStageMoveRequest({ pointId, path: [...path] });
  }

  onApplyLeagueHegemonyStageFastMovingRequest(): void {
    this.owner.leagueService.LeagueHegemonyStageFastMovingRequest();
  }

  forget(): void {
    this.currentClickBuild = undefined;
    this.currentAstarNode = [];
    this.moveCostTime = 0;
  }

  private onFastMoving(move: LeagueStageMove): void {
    const { battlefield } = this.owner;
    if (!battlefield) return;
    if (isSelf(move.simplePlayer?.playerId)) {
      this.hadAddSpeed = move.fastMove;
      if (move.fastMove) this.evetnAddSpeedAfter.trigger();
    }
    battlefield.updateFastMoving(move);
  }
}
