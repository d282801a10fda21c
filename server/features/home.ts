import { unbuilt } from '../frame/unbuilt';

export const home = unbuilt();
