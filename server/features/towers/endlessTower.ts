import { unbuilt } from '#server/frame/unbuilt';

export const endlessTower = unbuilt();
