import { unbuilt } from '../frame/unbuilt';

export const heavenEarth = unbuilt();
