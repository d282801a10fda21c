import { color } from '#art/theme';

/** For a line of light text that stands on a picture. */
export const outlined = { outlineColor: color.nightDeep, outlineWidth: 3, wrap: false };
