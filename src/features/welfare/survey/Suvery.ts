import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type SurveyInfo, SurveyService } from '#protocol/survey';

export class Suvery extends CompBase {
  surveyService!: SurveyService;
  readonly eventUpdate = new Event(this);

  override onServerConnect(server: Server): void {
    this.surveyService = new SurveyService(server);
  }

  getSurveyDatas(): readonly SurveyInfo[] {
    return [];
  }
}
