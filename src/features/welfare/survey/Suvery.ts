import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import { SurveyService } from '#protocol/survey';

export class Suvery extends CompBase {
  surveyService!: SurveyService;

  override onServerConnect(server: Server): void {
    this.surveyService = new SurveyService(server);
  }
}
