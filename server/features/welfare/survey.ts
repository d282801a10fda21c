import { SurveyService } from '#protocol/survey';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const survey = unbuilt(empty(SurveyService, 'SurveyResponse'));
