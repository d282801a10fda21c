import { dal } from '#core/dal';
import { Event } from '#core/Event';
import { UserDefault } from '#core/storage/UserDefault';

const KEY = 'TrilifeRankChange';

/** How the player stood when they last looked at the ranking. */
export interface SeenPlace {
  readonly oldRank: number;
  readonly oldStar: number;
}

/** The device keeps one, and says whose it is. */
interface KeptPlace extends SeenPlace {
  readonly playerId: number;
}

/** Both are 0 before the player's first look. */
export function seenPlace(): SeenPlace {
  const { playerId } = dal.session;
  const kept = { playerId, oldRank: 0, oldStar: 0, ...UserDefault.getObjectForKey<Partial<KeptPlace>>(KEY) };
  return kept.playerId === playerId ? kept : { oldRank: 0, oldStar: 0 };
}

export const evtPlaceSeen = new Event();

export function keepSeenPlace(seen: SeenPlace): void {
  UserDefault.setObjectForKey(KEY, { ...seen, playerId: dal.session.playerId } satisfies KeptPlace);
  evtPlaceSeen.trigger();
}
