import { unbuilt } from '../frame/unbuilt';

export const rank = unbuilt();
