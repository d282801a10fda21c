import { unbuilt } from '#server/frame/unbuilt';

export const rank = unbuilt();
