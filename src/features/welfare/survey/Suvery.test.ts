import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { SurveyService } from '#protocol/survey';
import { turn } from '#testing';
import { isRed } from '#testing/hasDot';
import { play } from '#testing/play';

const offered = () => dal.suvery.getSurveyDatas().map(({ surveyId }) => surveyId);
const surveyOf = (surveyId: number) => ({ surveyId, name: '来客簿', items: [], topic: [] });

test('each list takes the place of the one before, and the dot shows while it holds a questionnaire', async () => {
  const { player, server } = await play();
  const service = player.service(SurveyService);

  server.run(() => service.SurveyResponse({ survey: [surveyOf(7), surveyOf(8)] }));
  await turn(0.3);
  expect([offered(), isRed('answer')]).toEqual([[7, 8], true]);

  server.run(() => service.SurveySubmitResponse({ survey: [] }));
  await turn(0.3);
  expect([offered(), isRed('answer')]).toEqual([[], false]);
});
