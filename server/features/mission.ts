import { MissionService } from '#protocol/mission';
import { empty, unbuilt } from '../frame/unbuilt';

export const mission = unbuilt(empty(MissionService, 'PushAllTaskInfo', 'LimitTimeTaskResp'));
