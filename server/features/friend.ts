import { unbuilt } from '../frame/unbuilt';

export const friend = unbuilt();
