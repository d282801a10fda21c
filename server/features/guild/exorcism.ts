import { unbuilt } from '#server/frame/unbuilt';

export const exorcism = unbuilt();
