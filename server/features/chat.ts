import { unbuilt } from '../frame/unbuilt';

export const chat = unbuilt();
