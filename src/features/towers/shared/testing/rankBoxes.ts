import { ERankType } from '#enums';
import { markBoxPresented } from '#features/social/rank/box/openedFlag';

/** The player has been shown the rank boxes of the mountain, the ruins and the reclaimed lands before. */
export function knowRankBoxes(): void {
  markBoxPresented(ERankType.TYPE202);
  markBoxPresented(ERankType.TYPE_237);
  markBoxPresented(ERankType.TYPE_244);
}

export const withoutBoxPopups = (open: () => unknown) => () => {
  knowRankBoxes();
  return open();
};
