import { unbuilt } from '#server/frame/unbuilt';

export const era = unbuilt();
