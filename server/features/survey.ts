import { SurveyService } from '#protocol/survey';
import { empty, unbuilt } from '../frame/unbuilt';

export const survey = unbuilt(empty(SurveyService, 'SurveyResponse'));
