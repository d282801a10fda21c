import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { EraV2Service } from '#protocol/eraV2';

export class Era extends CompBase {
  eraV2Service!: EraV2Service;
  readonly evtEarCharacterUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.eraV2Service = new EraV2Service(server);
  }

  applyGetEraStageMsg(): void {}
}
