import { unbuilt } from '../frame/unbuilt';

export const equipBoss = unbuilt();
