export const TIER_HEIGHT = 120;

/** A tier's piece of the line that runs up through all of them. */
export interface TierLine {
  readonly length: number;
  readonly filled: number;
  /** The total has reached this tier and not the one above. The top one is never marked. */
  readonly isCurrent: boolean;
}

/** `goals` are the thresholds, the highest first. The line ends in the middle of the top tier. */
export function tierLine(goals: readonly number[], index: number, total: number): TierLine {
  const goal = goals[index];
  const [above, below] = [goals[index - 1] ?? goal, goals[index + 1] ?? 0];
  const length = index === 0 ? TIER_HEIGHT / 2 : TIER_HEIGHT;
  const isCurrent = goal <= total && total < above;
  if (total < below) return { length, filled: 0, isCurrent };
  return { length, filled: total > goal ? length : ((total / goal) * length) / 2, isCurrent };
}
