import { MonthTaskService } from '#protocol/monthTask';
import { empty, unbuilt } from '../frame/unbuilt';

export const monthTask = unbuilt(empty(MonthTaskService, 'MonthTaskInfo'));
