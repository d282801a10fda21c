import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { ExerciseLandService } from '#protocol/exerciseLand';

export class ExerciseLand extends CompBase {
  exerciseLandService!: ExerciseLandService;

  override onServerConnect(server: Server): void {
    this.exerciseLandService = new ExerciseLandService(server);
  }
}
