import { unbuilt } from '#server/frame/unbuilt';

export const heavenEarth = unbuilt();
