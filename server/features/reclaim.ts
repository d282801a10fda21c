import { unbuilt } from '../frame/unbuilt';

export const reclaim = unbuilt();
