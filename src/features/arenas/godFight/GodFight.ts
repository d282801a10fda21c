import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { GodFightV1Service } from '#protocol/godFightV1';

export class GodFight extends CompBase {
  godFightV1Service!: GodFightV1Service;

  override onServerConnect(server: Server): void {
    this.godFightV1Service = new GodFightV1Service(server);
  }
}
