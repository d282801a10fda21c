import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import { type SurveyAnswer, type SurveyInfo, SurveyService, type SurveyTopic } from '#protocol/survey';
import { ETopicType, visibleTopics } from './rules';

/** The questionnaires on offer. The list is kept when the connection is lost, until the server sends the next. */
export class Suvery extends CompBase {
  /** A list has come, by itself or as the answer to a submission. */
  readonly eventUpdate = new Event(this);

  // What the open answer sheet holds.

  /** The free texts, one for each topic. */
  dataAnswerMap: SurveyAnswer[] = [];
  /** The chosen options, by their topic, in the order of their ticking. */
  readonly dataAnswerMap1 = new Map<number, SurveyAnswer[]>();

  private _service!: SurveyService;
  private _surveys: readonly SurveyInfo[] = [];

  override onServerConnect(server: Server): void {
    this._service = new SurveyService(server)
      .on('SurveyResponse', ({ survey }) => this.store(survey))
      .on('SurveySubmitResponse', ({ survey }) => this.store(survey));
  }

  getSurveyDatas(): readonly SurveyInfo[] {
    return this._surveys;
  }

  /** Ticks an option, or takes its tick away. */
  toggleOption({ id, type }: SurveyTopic, key: number): void {
    const chosen = this.dataAnswerMap1.get(id) ?? [];
    const others = chosen.filter(({ answerId }) => answerId !== key);
    const kept = type === ETopicType.MULTIPLE ? others : [];
    const wasTicked = others.length < chosen.length;
    this.dataAnswerMap1.set(id, wasTicked ? kept : [...kept, { id, answerId: key, answer: [String(key)] }]);
  }

  writeAnswer({ id }: SurveyTopic, text: string): void {
    this.dataAnswerMap = this.dataAnswerMap.filter(answer => answer.id !== id);
    if (text) this.dataAnswerMap.push({ id, answerId: 0, answer: [text] });
  }

  /** The answers to the shown topics: choices first, then texts. Those to a topic that is hidden again are left out. */
  getAnswers(survey: SurveyInfo): SurveyAnswer[] {
    const all = [...[...this.dataAnswerMap1.values()].flat(), ...this.dataAnswerMap];
    const asked = visibleTopics(survey, all).map(({ id }) => id);
    return all.filter(({ id }) => asked.includes(id));
  }

  clearAnswers(): void {
    this.dataAnswerMap1.clear();
    this.dataAnswerMap = [];
  }

  onApplyData(surveyId: number, answers: readonly SurveyAnswer[]): void {
    this._service.SurveySubmitRequest({ surveyId, topicRequest: [...answers] });
  }

  private store(surveys: readonly SurveyInfo[]): void {
    this._surveys = surveys;
    this.eventUpdate.trigger();
    this.dal.redPoint.updateRedPoint(['answer']);
  }
}
