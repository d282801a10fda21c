import { unbuilt } from '../frame/unbuilt';

export const exerciseLand = unbuilt();
