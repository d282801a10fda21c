import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ExperienceService } from '#protocol/experience';

export class StageMap extends CompBase {
  experienceService!: ExperienceService;

  override onServerConnect(server: Server): void {
    this.experienceService = new ExperienceService(server);
  }
}
