import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { FightService, type GetStageMsg } from '#protocol/fight';

export class Fight extends CompBase {
  battleService!: FightService;
  readonly evtCurrentMapDataUpdate = new Event(this);
  /** As the server last sent it. */
  currentMapStageData: GetStageMsg | undefined;

  override onServerConnect(server: Server): void {
    this.battleService = new FightService(server).on('GetStageMsg', message => {
      this.currentMapStageData = message;
      this.evtCurrentMapDataUpdate.trigger();
    });
  }

  /** The last stage cleared; 0 for none. */
  get stageId(): number {
    return this.currentMapStageData?.stageId ?? 0;
  }
}
