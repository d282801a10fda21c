import { unbuilt } from '#server/frame/unbuilt';

export const demonBoss = unbuilt();
