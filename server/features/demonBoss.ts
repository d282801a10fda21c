import { unbuilt } from '../frame/unbuilt';

export const demonBoss = unbuilt();
