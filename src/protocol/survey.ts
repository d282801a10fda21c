import { RewardItemInfo } from './records';
import { bool, int32, list, message, service, text } from './wire';

export class SurveyOption extends message({ key: int32, value: text }) {}

/** Choosing the option `key` shows the hidden topics `value`. */
export class SurveyTrigger extends message({ key: int32, value: list(int32) }) {}

export class SurveyTopic extends message({
  id: int32,
  name: text,
  /** 0 one choice, 1 several, 2 free text. */
  type: int32,
  /** An answer is required. */
  reply: bool,
  /** Shown only once a trigger names it. */
  hide: bool,
  answer: list(SurveyOption),
  triggerTopic: list(SurveyTrigger),
}) {}

export class SurveyInfo extends message({
  surveyId: int32,
  name: text,
  items: list(RewardItemInfo),
  topic: list(SurveyTopic),
}) {}

export class SurveyAnswer extends message({
  id: int32,
  /** 0 for a free text. */
  answerId: int32,
  /** The option's key as text, or the free text. */
  answer: list(text),
}) {}

export class SurveySubmitRequest extends message({
  surveyId: int32,
  /** One entry an option chosen. */
  topicRequest: list(SurveyAnswer),
}) {}

export class SurveyService extends service('SurveyService', {
  send: {
    SurveySubmitRequest: [26881, SurveySubmitRequest],
  },
  on: {
    SurveySubmitResponse: [26881, { survey: list(SurveyInfo) }],
    SurveyResponse: [26882, { survey: list(SurveyInfo) }],
  },
}) {}
