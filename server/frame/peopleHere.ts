import type { Player } from './Player';
import type { InRealm } from './state';

/** The players of one realm who are here. `server.playersHere` has those of all realms. */
export const peopleHere = ({ server, realm }: InRealm): Player[] =>
  server.playersHere.filter(player => player.realm === realm);
