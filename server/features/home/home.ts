import { unbuilt } from '#server/frame/unbuilt';

export const home = unbuilt();
