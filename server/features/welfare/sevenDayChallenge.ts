import { SevenDayChallengeService } from '#protocol/sevenDayChallenge';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const sevenDayChallenge = unbuilt(empty(SevenDayChallengeService, 'SevenDayChallengeInfo'));
