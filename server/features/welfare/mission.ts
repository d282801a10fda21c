import { MissionService } from '#protocol/mission';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const mission = unbuilt(empty(MissionService, 'PushAllTaskInfo', 'LimitTimeTaskResp'));
