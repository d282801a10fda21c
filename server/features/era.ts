import { unbuilt } from '../frame/unbuilt';

export const era = unbuilt();
