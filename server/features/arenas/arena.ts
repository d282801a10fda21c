import { unbuilt } from '#server/frame/unbuilt';

export const arena = unbuilt();
