import { unbuilt } from '#server/frame/unbuilt';

export const kunLun = unbuilt();
