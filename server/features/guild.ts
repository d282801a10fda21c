import { unbuilt } from '../frame/unbuilt';

export const guild = unbuilt();
