import { unbuilt } from '#server/frame/unbuilt';

export const league = unbuilt();
