import type { Player } from './Player';
import type { InRealm } from './state';

/** Of one realm; `server.playersHere` are those of all. */
export const peopleHere = ({ server, realm }: InRealm): Player[] =>
  server.playersHere.filter(player => player.realm === realm);
