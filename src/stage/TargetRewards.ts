import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { TargetRewardService } from '#protocol/targetReward';

export class TargetRewards extends CompBase {
  targetRewardService!: TargetRewardService;

  override onServerConnect(server: Server): void {
    this.targetRewardService = new TargetRewardService(server);
  }
}
