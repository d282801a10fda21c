import { dal as hub } from '#core/dal';
import type { Hub } from '#core/Hub';
import type { Ledger } from './Ledger';

/** The hub with the ledger's model. A feature of the game stands in `#game/components` and uses `#core/dal`. */
export const dal = hub as Hub & { readonly ledger: Ledger };
