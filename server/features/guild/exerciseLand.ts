import { unbuilt } from '#server/frame/unbuilt';

export const exerciseLand = unbuilt();
