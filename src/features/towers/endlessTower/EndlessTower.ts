import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { EndlessTowerService } from '#protocol/endlessTower';

export interface EndlessTowerRecord {
  /** The grade. */
  level: number;
  /** The layers won in it. */
  layerIdList: number[];
}

export class EndlessTower extends CompBase {
  endlessTowerService!: EndlessTowerService;
  readonly evtEndlessTowerInfoUpdate = new Event(this);
  endlessTowerInfo: EndlessTowerRecord | undefined;

  override onServerConnect(server: Server): void {
    this.endlessTowerService = new EndlessTowerService(server);
  }

  getEndlessTowerLayerName(_level: number, _layer: number, _options: { readonly isText?: boolean } = {}): string {
    return '';
  }
}
