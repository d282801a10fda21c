import { ERankType } from '#enums';
import { markBoxPresented } from '#features/social/rank/box/openedFlag';

/** The player has been shown the rank boxes of the mountain, the ruins and the reclaimed lands before. */
export function knowRankBoxes(): void {
  markBoxPresented(ERankType.CLIMB);
  markBoxPresented(ERankType.RETURN_RUINS);
  markBoxPresented(ERankType.RECLAIM);
}

export const withoutBoxPopups = (open: () => unknown) => () => {
  knowRankBoxes();
  return open();
};
