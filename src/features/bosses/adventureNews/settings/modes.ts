import { MOST_STARS } from '../rules';

/** Which setting the window edits. */
export const REFRESH_MODE = '刷新';
export const ONE_KEY_MODE = '接取';

/** The stars that a refresh quality covers. */
export const refreshRange = (quality: number): string => (quality >= MOST_STARS ? `<=${MOST_STARS}` : `<${quality}`);
