import type { SurveyAnswer, SurveyInfo, SurveyTopic } from '#protocol/survey';

export enum ETopicType {
  SINGLE = 0,
  MULTIPLE = 1,
  TEXT = 2,
}

/** In characters. */
export const LONGEST_ANSWER = 200;

export const answersTo = (topic: SurveyTopic, answers: readonly SurveyAnswer[]): SurveyAnswer[] =>
  answers.filter(({ id }) => id === topic.id);

/** A topic has one reveal at a time: that of the revealing option ticked last. */
function revealedBy(topic: SurveyTopic, answers: readonly SurveyAnswer[]): readonly number[] {
  const triggers = answersTo(topic, answers).flatMap(({ answerId }) =>
    topic.triggerTopic.filter(({ key }) => key === answerId),
  );
  return triggers.at(-1)?.value ?? [];
}

/** The topics that are asked, in the survey's order. What is hidden itself reveals nothing. */
export function visibleTopics({ topic: topics }: SurveyInfo, answers: readonly SurveyAnswer[]): SurveyTopic[] {
  const visible = new Set(topics.filter(({ hide }) => !hide));
  for (const topic of visible) {
    const revealed = revealedBy(topic, answers);
    for (const other of topics) if (revealed.includes(other.id)) visible.add(other);
  }
  return topics.filter(topic => visible.has(topic));
}

/** The first topic that is asked, requires an answer and has none. */
export const firstUnanswered = (survey: SurveyInfo, answers: readonly SurveyAnswer[]): SurveyTopic | undefined =>
  visibleTopics(survey, answers).find(
    topic => topic.reply && !answersTo(topic, answers).some(({ answer }) => answer[0]?.trim()),
  );
