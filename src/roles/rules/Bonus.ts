import type { SkillLevel } from '#config/values';
import type { Amount } from './sums';

/** What one source adds to a role: its equipment, the codex, a blessing. */
export interface Bonus {
  readonly attributes?: Iterable<Amount>;
  /** They act in fights, and their attributes count everywhere. */
  readonly skills?: readonly SkillLevel[];
  /** Skills that take the place of the role's own in fights. */
  readonly replacements?: readonly Replacement[];
}

export type Replacement = readonly [from: number, to: number];
