import { unbuilt } from '../frame/unbuilt';

export const arena = unbuilt();
