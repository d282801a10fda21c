import { unbuilt } from '#server/frame/unbuilt';

export const honorHouse = unbuilt();
