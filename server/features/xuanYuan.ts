import { unbuilt } from '../frame/unbuilt';

export const xuanYuan = unbuilt();
