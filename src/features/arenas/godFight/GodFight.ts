import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type GodFightInfoV1, type GodFightMyInfo, GodFightV1Service } from '#protocol/godFightV1';

export class GodFight extends CompBase {
  godFightV1Service!: GodFightV1Service;
  readonly evtGodFightGroupUpdate = new Event(this);
  readonly evtGodFightCrossRankUpdate = new Event(this);
  godFightInfo: GodFightInfoV1 | undefined;

  override onServerConnect(server: Server): void {
    this.godFightV1Service = new GodFightV1Service(server);
  }

  /** The stage that the season is in, or the key of its tab; 0 without a season. */
  getCurrentSeasonStep(_asTab: boolean): number {
    return 0;
  }

  getMySesonInfo(_step: number): GodFightMyInfo | undefined {
    return undefined;
  }

  onApplyGodFightGroupInfo(_groupId: number, _crossId: number, _type: number, _flag?: boolean): void {}

  onApplyFightCrossServerRankInfo(_crossId: number): void {}
}
