import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { EMenuFrameTabType } from '#enums';
import { ExperienceService } from '#protocol/experience';

export class StageMap extends CompBase {
  experienceService!: ExperienceService;
  readonly evtReloadMapEvent = new Event(this);
  /** Asks the main screen for a tab. */
  readonly onChangGainWays = new Event1<EMenuFrameTabType>(this);
  /** The main screen shows the tab. */
  readonly onChangGainWaysFinish = new Event1<EMenuFrameTabType>(this);

  override onServerConnect(server: Server): void {
    this.experienceService = new ExperienceService(server);
  }
}
