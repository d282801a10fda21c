import { unbuilt } from '#server/frame/unbuilt';

export const reclaim = unbuilt();
