export * from './GuideSpot';
export * as GuideUtils from './GuideUtils';
export { closeButtonIn } from './leading/Spots';
export { GuideAIReport, GuideReport, GuideReports } from './reports';
export type { GuideTarget } from './steps/records';
export * from './steps/Spot';
