import { unbuilt } from '../frame/unbuilt';

export const shop = unbuilt();
