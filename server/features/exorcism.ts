import { unbuilt } from '../frame/unbuilt';

export const exorcism = unbuilt();
