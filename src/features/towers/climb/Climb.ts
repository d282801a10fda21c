import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { EClimbType } from '#enums';
import { type ClimbInfo, type ClimbRecordInfo, ClimbService } from '#protocol/climb';

export class Climb extends CompBase {
  climbService!: ClimbService;
  readonly evtClimbBoxUpdate = new Event(this);
  /** The mountain of the battle that is being prepared. */
  fightClimbType: EClimbType | undefined;
  readonly evtClimbInfoUpdate = new Event(this);
  /** The result of a layer's fight was closed. */
  readonly evtClimbResultPostwar = new Event<[climbId: number, isWin: boolean]>(this);
  readonly evtClimbRecordUpdate = new Event(this);
  /** Of the layer that was last asked for. */
  readonly climbRecordInfos: readonly ClimbRecordInfo[] = [];

  override onServerConnect(server: Server): void {
    this.climbService = new ClimbService(server);
  }

  GetClimbStatusRequest(): void {}

  GetClimbRecordRequest(_climbId: number): void {}

  /** Whether a camp's mountain is unlocked. */
  getOpenInfo(_type: EClimbType): boolean {
    return false;
  }

  getClimbInfoByType(_type: EClimbType): ClimbInfo | undefined {
    return undefined;
  }
}
