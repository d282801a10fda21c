import { unbuilt } from '../frame/unbuilt';

export const preachArea = unbuilt();
