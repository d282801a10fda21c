import { unbuilt } from '../frame/unbuilt';

export const endlessTower = unbuilt();
