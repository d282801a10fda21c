import { unbuilt } from '#server/frame/unbuilt';

export const lunjiantai = unbuilt();
