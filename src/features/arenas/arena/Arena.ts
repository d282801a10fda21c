import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ArenaService } from '#protocol/arena';

export class Arena extends CompBase {
  arenaService!: ArenaService;
  readonly evtFightCenterUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.arenaService = new ArenaService(server);
  }

  fightCenter(): void {}
}
