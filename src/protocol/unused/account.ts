import { service } from '../wire';

export class FunctionOpenService extends service('FunctionOpenService', {
  send: {
    FuncXianceMissionRequest: [10498, {}],
  },
  on: {
    GainXianceMsg: [10497, {}],
    XianceInfoUpdateMsg: [10499, {}],
  },
}) {}

export class QuestionnaireService extends service('QuestionnaireService', {
  send: {
    GetQuestionnaireRequest: [11009, {}],
    SubmitQuestionnaireRequest: [11010, {}],
  },
  on: {
    GetQuestionnaireResponse: [11009, {}],
    SubmitQuestionnaireResponse: [11010, {}],
  },
}) {}
