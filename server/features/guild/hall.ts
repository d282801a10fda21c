import { unbuilt } from '#server/frame/unbuilt';

export const guild = unbuilt();
