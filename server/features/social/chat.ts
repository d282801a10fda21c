import { unbuilt } from '#server/frame/unbuilt';

export const chat = unbuilt();
