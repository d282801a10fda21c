import { unbuilt } from '../frame/unbuilt';

export const honorHouse = unbuilt();
