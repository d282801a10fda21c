import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type SurveyAnswer, type SurveyInfo, SurveyService, type SurveyTrigger } from '#protocol/survey';

/** The hidden topics that the choice in the topic `id` brings out; without `showTopic`, none. */
export interface Reveal {
  readonly id: number;
  readonly showTopic?: SurveyTrigger;
}

/** The questionnaires on offer. The list outlasts a lost line, until the server sends the next. */
export class Suvery extends CompBase {
  surveyService!: SurveyService;
  /** A list has come, by itself or as the answer to a submission. */
  readonly eventUpdate = new Event(this);
  /** The answer sheet's rows tell it that an option was ticked, or unticked. */
  readonly eventChosse = new Event1<Reveal | undefined>(this);
  readonly eventChosseClose = new Event1<Reveal>(this);

  // What the open answer sheet holds. It fills these, and empties them when it closes.

  /** How many topics it shows. */
  amount = 0;
  /** The ticked options' keys, by "TOPIC-KEY". */
  readonly mapData = new Map<string, number>();
  /** The chosen key of each topic that takes only one. */
  readonly dataArr = new Map<number, number>();
  /** The free texts, one for each topic. */
  dataAnswerMap: SurveyAnswer[] = [];
  /** The chosen options, by their topic. */
  readonly dataAnswerMap1 = new Map<number, SurveyAnswer[]>();

  private _surveys: readonly SurveyInfo[] = [];

  override onServerConnect(server: Server): void {
    this.surveyService = new SurveyService(server)
      .on('SurveyResponse', ({ survey }) => this.store(survey))
      .on('SurveySubmitResponse', ({ survey }) => this.store(survey));
  }

  getSurveyDatas(): readonly SurveyInfo[] {
    return this._surveys;
  }

  onApplyData(surveyId: number, answers: readonly SurveyAnswer[]): void {
    this.surveyService.SurveySubmitRequest({ surveyId, topicRequest: [...answers] });
  }

  private store(surveys: readonly SurveyInfo[]): void {
    this._surveys = surveys;
    this.eventUpdate.trigger();
    this.dal.redPoint.updateRedPoint(['answer']);
  }
}
