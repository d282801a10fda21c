import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ArenaService } from '#protocol/arena';

export class Arena extends CompBase {
  arenaService!: ArenaService;
  /** A battle was closed; `battleFinal` unless it was a replay. */
  readonly evtLJFWindowResetUpdate = new Event1<{ readonly battleFinal: boolean }>(this);
  readonly evtFightCenterUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.arenaService = new ArenaService(server);
  }

  fightCenter(): void {}
}
