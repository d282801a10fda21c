import type { tpl } from '#config/schema';
import { EActRewardState, ErrorCode } from '#enums';
import type { ValueInfo } from '#protocol/records';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { reward, toThings } from '#server/owned/things';
import { type Prize, waitingPrizes } from '#server/rules/claims';
import { type Run, runState } from '../runs';

/** A day, a level or a row of a track. */
export interface Step {
  readonly id: number;
  readonly isDue: boolean;
  readonly free: readonly tpl.RewardInfo[];
  readonly paid: readonly tpl.RewardInfo[];
}

const SIDES = ['free', 'paid'] as const;
type Side = (typeof SIDES)[number];

/** Steps with a free and a paid reward each, as one player stands in them. Make it anew in each handler. */
export class Line {
  private readonly taken: Record<Side, number[]>;

  /** The claims are stored under `name`. */
  constructor(
    private readonly player: Player,
    run: Run,
    name: string,
    private readonly steps: readonly Step[],
    readonly isBought: boolean,
  ) {
    this.taken = runState(name, (): Record<Side, number[]> => ({ free: [], paid: [] }))(player, run);
  }

  /** For each step its id, and the states of its free and its paid reward. */
  get states(): ValueInfo[] {
    return this.steps.map(step => ({ v1: step.id, v2: this.stateOf(step, 'free'), v3: this.stateOf(step, 'paid') }));
  }

  /** What was bought and can be claimed. */
  get waitingPaid(): Prize[] {
    return this.waiting(this.steps, 'paid');
  }

  /** Pays what waits in these steps, or in all, with one popup. It refuses when nothing does. */
  claim(ids?: readonly number[]): void {
    const steps = this.steps.filter(({ id }) => ids?.includes(id) ?? true);
    allow(ids === undefined || steps.length === ids.length, ErrorCode.ERROR_PARAMETER);
    const things = SIDES.flatMap(side => {
      const waiting = this.waiting(steps, side);
      this.taken[side].push(...waiting.map(({ id }) => id));
      return waiting.flatMap(prize => prize.things);
    });
    allow(things.length > 0, ErrorCode.NOT_RECEIVE_REWARD);
    reward(this.player, things);
  }

  private stateOf(step: Step, side: Side): EActRewardState {
    if (this.taken[side].includes(step.id)) return EActRewardState.CLAIMED;
    return this.waiting([step], side).length > 0 ? EActRewardState.CLAIMABLE : EActRewardState.LOCKED;
  }

  private waiting(steps: readonly Step[], side: Side): Prize[] {
    const isBought = side === 'free' || this.isBought;
    const prizes = steps.map(step => ({ id: step.id, isDue: step.isDue, isBought, things: toThings(step[side]) }));
    return waitingPrizes(prizes, this.taken[side]);
  }
}
