import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { EFightType } from '#enums';
import type { ExerciseLandChallengeResp, ExerciseLandFightInfo, ExerciseLandTierInfo } from '#protocol/exerciseLand';
import { ExerciseLandService } from '#protocol/exerciseLand';

export class ExerciseLand extends CompBase {
  exerciseLandService!: ExerciseLandService;
  readonly evtExerciseLandChallengeResp = new Event1<ExerciseLandChallengeResp>(this);
  /** The server has let the player leave the running fight, or come back to it. */
  readonly evtSwitchUpdate = new Event(this);
  /** By tier. */
  infos: readonly ExerciseLandTierInfo[] = [];
  /** From 1. */
  curFightTier = 0;
  /** The run that goes on. */
  fightInfo: ExerciseLandFightInfo | undefined;
  /** How the last run ended; `result` is the wave that it reached. */
  finishData: { readonly win: boolean; readonly layer: number; readonly result: number } | undefined;

  override onServerConnect(server: Server): void {
    this.exerciseLandService = new ExerciseLandService(server).on('ExerciseLandBattleSwitchResp', () =>
      this.evtSwitchUpdate.trigger(),
    );
  }

  /** Shows the result of a fight of that kind, if one waits. */
  openExerciseLandResult(_type: EFightType): void {}

  clearFinishData(): void {
    this.finishData = undefined;
  }

  ExerciseLandMsgRequest(): void {}

  ExerciseLandChallenge(fast: boolean, normal: boolean): void {
    this.exerciseLandService.ExerciseLandChallenge({ fast, normal });
  }

  ExerciseLandBattleSwitch(leave: boolean): void {
    this.exerciseLandService.ExerciseLandBattleSwitch({ leave });
  }

  /** Goes on after the window of the quick fight. */
  sendExerciseLandChallenge(): void {}

  ExerciseLandFinishShow(clientShow: number, choice = 0): void {
    this.exerciseLandService.ExerciseLandFinishShow({ clientShow, choice });
  }
}
