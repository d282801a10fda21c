import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

/**
 * A function that numbers the periods of a count: `dayOf`, `weekOf` or `monthOf`. Without one, the count never begins
 * anew.
 */
export type Period = ((time: number) => number) | undefined;

const numberOf = ({ server }: Player, period: Period): number => period?.(server.now()) ?? 0;

/** How often a player has bought each of some things, where each begins anew at its own pace. */
export class PeriodCounts {
  /** By the thing's id: its count in the period of the last purchase. */
  private readonly _counts;

  constructor(name: string) {
    this._counts = playerState(name, (): { [id: number]: { period: number; count: number } } => ({}));
  }

  get(player: Player, id: number, period: Period): number {
    const last = this._counts(player)[id];
    return last && last.period >= numberOf(player, period) ? last.count : 0;
  }

  /** Counts one more purchase, and returns the new count. */
  add(player: Player, id: number, period: Period): number {
    const count = this.get(player, id, period) + 1;
    this._counts(player)[id] = { period: numberOf(player, period), count };
    return count;
  }
}
