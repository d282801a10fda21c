import { unbuilt } from '../frame/unbuilt';

export const league = unbuilt();
