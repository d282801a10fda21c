import { unbuilt } from '#server/frame/unbuilt';

export const preachArea = unbuilt();
