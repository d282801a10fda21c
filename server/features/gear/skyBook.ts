import { unbuilt } from '#server/frame/unbuilt';

export const skyBook = unbuilt();
