import { Event } from '#core/Event';
import { UserDefault } from '#core/storage/UserDefault';

const KEY = 'TrilifeRankChange';

/** How the player stood when they last looked at the ranking. */
export interface SeenPlace {
  readonly oldRank: number;
  readonly oldStar: number;
}

/** Both are 0 before the first look. */
export const seenPlace = (): SeenPlace => ({
  oldRank: 0,
  oldStar: 0,
  ...UserDefault.getObjectForKey<Partial<SeenPlace>>(KEY),
});

export const evtPlaceSeen = new Event();

export function keepSeenPlace(seen: SeenPlace): void {
  UserDefault.setObjectForKey(KEY, seen);
  evtPlaceSeen.trigger();
}
