import { surveyInfos } from '#content/welfare/surveys';
import { ErrorCode, SystemFunctionIdDefine } from '#enums';
import { answersTo, ETopicType, firstUnanswered, LONGEST_ANSWER, visibleTopics } from '#features/welfare/survey/rules';
import { type SurveyAnswer, type SurveyInfo, SurveyService, type SurveyTopic } from '#protocol/survey';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { reward } from '#server/owned/things';
import { whileOpen } from '#server/rules/opening';

/** What was handed in, by the survey's id. */
export const sheets = playerState('survey', () => ({}) as Record<number, SurveyAnswer[]>);

const offered = (player: Player) => surveyInfos.filter(({ surveyId }) => !sheets(player)[surveyId]);

function fits(topic: SurveyTopic, { answerId, answer }: SurveyAnswer): boolean {
  if (answer.length !== 1) return false;
  if (topic.type === ETopicType.TEXT) return answerId === 0 && [...answer[0]].length <= LONGEST_ANSWER;
  return topic.answer.some(({ key }) => key === answerId) && answer[0] === String(answerId);
}

function isAnsweredFairly(topic: SurveyTopic, answers: readonly SurveyAnswer[]): boolean {
  const most = topic.type === ETopicType.MULTIPLE ? new Set(answers.map(({ answerId }) => answerId)).size : 1;
  return answers.length <= most && answers.every(answer => fits(topic, answer));
}

function isFair(survey: SurveyInfo, answers: readonly SurveyAnswer[]): boolean {
  const asked = visibleTopics(survey, answers);
  return (
    answers.every(({ id }) => asked.some(topic => topic.id === id)) &&
    asked.every(topic => isAnsweredFairly(topic, answersTo(topic, answers))) &&
    !firstUnanswered(survey, answers)
  );
}

export const survey: Feature = {
  serve(player) {
    const service = player.service(SurveyService);

    whileOpen(player, SystemFunctionIdDefine.ANSWER, SurveyService).on(
      'SurveySubmitRequest',
      ({ surveyId, topicRequest }) => {
        const info = surveyInfos.find(one => one.surveyId === surveyId);
        allow(info !== undefined && isFair(info, topicRequest), ErrorCode.ERROR_PARAMETER);
        allow(!sheets(player)[surveyId], ErrorCode.REWARD_RECEIVE);
        sheets(player)[surveyId] = topicRequest.map(answer => ({ ...answer }));
        service.SurveySubmitResponse({ survey: offered(player) });
        reward(player, info.items);
      },
    );

    return () => service.SurveyResponse({ survey: offered(player) });
  },
};
