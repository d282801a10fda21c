import { MonthTaskService } from '#protocol/monthTask';
import { empty, unbuilt } from '#server/frame/unbuilt';

export const monthTask = unbuilt(empty(MonthTaskService, 'MonthTaskInfo'));
