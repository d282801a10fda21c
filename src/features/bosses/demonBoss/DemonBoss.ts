import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { DemonService, type GetDemonResponse } from '#protocol/demon';

export class DemonBoss extends CompBase {
  demonService!: DemonService;
  readonly evtDemonBossDataUpdate = new Event(this);
  DemonDataSc: GetDemonResponse | undefined;

  override onServerConnect(server: Server): void {
    this.demonService = new DemonService(server);
  }

  onApplyGetDemoRequest(): void {}
}
