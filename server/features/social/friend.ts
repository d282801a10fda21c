import { unbuilt } from '#server/frame/unbuilt';

export const friend = unbuilt();
