import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { HomeService, type HomeSkillState } from '#protocol/home';

export class Home extends CompBase {
  homeService!: HomeService;

  override onServerConnect(server: Server): void {
    this.homeService = new HomeService(server);
  }

  /** The He Dao skills, each with its family. */
  getSkillList(): readonly HomeSkillState[] {
    return [];
  }
}
