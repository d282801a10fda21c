import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type HeavenEarthSeat, HeavenEarthService } from '#protocol/heavenEarth';
import { SEAT_IDS } from './rules';

type Slots = readonly (HeavenEarthSeat | undefined)[];

/** The six seats, as the server has sent them last. They are kept when the connection is lost. */
export class HeavenEarth extends CompBase {
  heavenEarthService!: HeavenEarthService;
  readonly evtHeavenEarthInfoRes = new Event(this);
  readonly evtHeavenEarthDetailRes = new Event(this);
  private _heavenEarthInfo: Slots | undefined;

  /** Seat 1 stands first. */
  get heavenEarthInfo(): Slots | undefined {
    return this._heavenEarthInfo;
  }

  override onServerConnect(server: Server): void {
    this.heavenEarthService = new HeavenEarthService(server)
      .on('HeavenEarthInfoRes', ({ infos }) => {
        this._heavenEarthInfo = SEAT_IDS.map(id => infos.findLast(seat => seat.id === id));
        this.evtHeavenEarthInfoRes.trigger();
      })
      .on('HeavenEarthDetailRes', detail => {
        this._heavenEarthInfo = this._heavenEarthInfo?.map(seat => (seat?.id === detail.id ? detail : seat));
        this.evtHeavenEarthDetailRes.trigger();
      });
  }

  getInfoById(id: number): HeavenEarthSeat | undefined {
    return this._heavenEarthInfo?.find(seat => seat?.id === id);
  }

  GetHeavenEarthInfo(): void {
    this.heavenEarthService.GetHeavenEarthInfo();
  }

  HeavenEarthChallenge(id: number, levelUp: boolean): void {
    this.heavenEarthService.HeavenEarthChallenge({ id, levelUp });
  }

  GetHeavenEarthDetail(id: number): void {
    this.heavenEarthService.GetHeavenEarthDetail({ id });
  }
}
