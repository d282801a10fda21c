import { unbuilt } from '../frame/unbuilt';

export const kunLun = unbuilt();
