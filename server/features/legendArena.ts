import { unbuilt } from '../frame/unbuilt';

export const legendArena = unbuilt();
