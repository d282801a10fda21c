import type { Hints } from '../Hints';

export const hints: Hints = {
  fair: {
    SurveySubmitRequest: () => ({ surveyId: 1, topicRequest: [{ id: 1, answerId: 2, answer: ['2'] }] }),
  },
};
