import { unbuilt } from '#server/frame/unbuilt';

export const legendArena = unbuilt();
