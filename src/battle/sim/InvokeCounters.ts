/** What is counted: a skill, one kind of effect of a skill, or a buff; for one target when `targetGrid` is given. */
export interface InvokeSpellInfo {
  readonly isRound: boolean;
  readonly specialRound: number;
  readonly spellId?: number;
  readonly effectType?: number;
  readonly buffId?: number;
  readonly targetGrid?: number;
}

export interface InvokeSpellCountInfo {
  count: number;
  readonly isRound: boolean;
  readonly specialRound: number;
  /** Turns to wait; −1 for a use in this turn. */
  roundCD: number;
}

type Kind = 'spell' | 'effect' | 'buff';
type Counters = Map<string, InvokeSpellCountInfo>;

/**
 * The order matters: an effect also carries the `spellId` of its skill, so it has to be recognised
 * before the plain skill. An id of 0 counts as not given.
 */
const kindOf = ({ spellId = 0, effectType = 0, buffId = 0 }: InvokeSpellInfo): Kind | undefined => {
  if (spellId > 0 && effectType > 0) return 'effect';
  if (buffId > 0) return 'buff';
  return spellId > 0 ? 'spell' : undefined;
};

/** Counts how often each fighter has used skills, effects and buffs whose use is limited. */
export class InvokeCounters {
  /**
   * Counts in `round` start over with each turn, those in `once` last until `cleanInfo`. The kinds
   * need their own maps because a skill and a buff with equal ids have equal keys.
   */
  private readonly round: Record<Kind, Counters> = { spell: new Map(), effect: new Map(), buff: new Map() };
  private readonly once: Record<Kind, Counters> = { spell: new Map(), effect: new Map(), buff: new Map() };

  /**
   * Fighter 3 using effect 101 of skill 7 on target 9 gives `3_7_101_target_9`.
   */
  getInvokeSpellKey(grid: number, info: InvokeSpellInfo): string {
    const { spellId, effectType, buffId, targetGrid } = info;
    const target = targetGrid === undefined ? '' : `_target_${targetGrid}`;
    switch (kindOf(info)) {
      case 'effect':
        return `${grid}_${spellId}_${effectType}${target}`;
      case 'buff':
        return `${grid}_${buffId}${target}`;
      case 'spell':
        return `${grid}_${spellId}${target}`;
      default:
        console.warn('找不到技能触发次数key', grid, info);
        return `${grid}`;
    }
  }

  getInvokeSpellInfoMap(info: InvokeSpellInfo): Map<string, InvokeSpellCountInfo> {
    const kind = kindOf(info);
    if (kind) return (info.isRound ? this.round : this.once)[kind];
    console.warn('找不到技能触发次数Map', info);
    // A throwaway map: lookups find nothing and a count written to it is lost.
    return new Map();
  }

  getInvokeSpellCountInfo(grid: number, info: InvokeSpellInfo): InvokeSpellCountInfo {
    const { isRound, specialRound } = info;
    const stored = this.getInvokeSpellInfoMap(info).get(this.getInvokeSpellKey(grid, info));
    // A new entry is not stored by looking it up. A stored one is returned itself, not as a copy,
    // so changing it changes the counter.
    return stored ?? { count: 0, isRound, specialRound, roundCD: 0 };
  }

  updateInvokeSpellCountInfo(grid: number, info: InvokeSpellInfo): void {
    const entry = this.getInvokeSpellCountInfo(grid, info);
    entry.count++;
    // The mark keeps the turn of use from counting as rest, and since only a positive `roundCD`
    // blocks, further uses in this turn are limited by `count` alone.
    if (entry.specialRound > 0) entry.roundCD = -1;
    this.getInvokeSpellInfoMap(info).set(this.getInvokeSpellKey(grid, info), entry);
  }

  cleanInfo(): void {
    for (const counters of this.all()) counters.clear();
  }

  /** The step from one turn to the next. */
  cleanRoundInfo(): void {
    // Entries in `once` are visited too: their rest runs down although their count stays.
    for (const counters of this.all()) {
      for (const [key, entry] of counters) {
        // With a `specialRound` of 2, successive calls take `roundCD` from −1 to 2, 1 and 0.
        if (entry.roundCD > 0) entry.roundCD--;
        else if (entry.roundCD < 0) entry.roundCD = entry.specialRound;
        if (!entry.isRound) continue;
        // Without a rest, `roundCD` is 0 and the entry goes at the end of its turn. During a rest
        // it must stay, as it holds the turns left. Deleting from a Map while looping over it is
        // allowed.
        if (entry.roundCD === 0) counters.delete(key);
        else entry.count = 0;
      }
    }
  }

  private all(): Counters[] {
    return [...Object.values(this.round), ...Object.values(this.once)];
  }
}
