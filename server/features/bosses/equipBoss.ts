import { unbuilt } from '#server/frame/unbuilt';

export const equipBoss = unbuilt();
