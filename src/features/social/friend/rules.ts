import type { TableSet } from '#config/TableSet';

/** How a friend's gift stands: one can be collected in a day. */
export enum EGiftState {
  NONE = 0,
  WAITING = 1,
  COLLECTED = 2,
}

/** In an answer to applications, every one. */
export const ALL_APPLICANTS = 0;

/** Characters that a search for a player may have at most. */
export const LONGEST_SEARCH = 16;

type Constants = Pick<TableSet, 'constantTpl'>;

export const mostFriends = ({ constantTpl }: Constants): number => constantTpl.getConstantValue('friend.max.limit');

/** The maximum number of gifts that may be sent in a day, and also of those collected. */
export const mostGifts = ({ constantTpl }: Constants): number =>
  constantTpl.getConstantValue('friend.give.point.max.number');
