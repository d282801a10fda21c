import type { Player } from '../../frame/Player';

/** What cannot be found out about a feature's requests by trying. All go by the requests' names. */
export interface Hints {
  /** Where guessing is always refused: makes the veteran ready, and gives a request that is accepted. */
  readonly fair?: Readonly<Record<string, (player: Player) => object>>;
  /** The client awaits no answer. */
  readonly unanswered?: readonly string[];
  /** Several gifts may be due, so the same request may pay again. It must still come to an end. */
  readonly paysAgain?: readonly string[];
}
