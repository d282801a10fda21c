import { unbuilt } from '../frame/unbuilt';

export const skyBook = unbuilt();
