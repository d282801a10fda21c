import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { ReclaimService } from '#protocol/reclaim';

export interface StageStars {
  readonly id: number;
  /** The stars that are won, from 1. */
  readonly status: readonly number[];
}

export class Reclaim extends CompBase {
  reclaimService!: ReclaimService;
  /** The world that is shown. */
  mapId = 0;
  /** The clouds between two chapters have closed. */
  readonly eventAnimationFinished = new Event(this);

  override onServerConnect(server: Server): void {
    this.reclaimService = new ReclaimService(server);
  }

  onApplyReclaimInfoReq(): void {}

  /** Nothing for a chapter that is not begun. */
  getChapterAllStages(_mapId: number, _chapterId: number): readonly StageStars[] | undefined {
    return undefined;
  }
}
