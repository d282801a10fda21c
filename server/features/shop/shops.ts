import { unbuilt } from '#server/frame/unbuilt';

export const shop = unbuilt();
