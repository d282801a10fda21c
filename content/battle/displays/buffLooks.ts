import type { StateKind } from '#art/effects';
import { PLAY } from '#art/effects/layers';
import { type Look, lookName } from '#art/effects/paths';
import type { MotionName } from '#art/figures/poses';
import type { BuffDisplayConfig } from '#battleview/display/BuffDisplay';
import { Buff, buffs } from '../buffs';
import type { BuffRow } from '../rows';

/** What is seen on whoever carries a buff. Those that only change attributes have their icon and no more. */
const looks: Readonly<Record<number, Look<StateKind>>> = {
  [Buff.STUN]: ['dizzy', 'gold'],
  [Buff.SILENCE]: ['gagged', 'blood'],
  [Buff.TAUNT]: ['marked', 'blood', 'fist'],
  [Buff.FREEZE]: ['frozen', 'ice'],
  [Buff.SLEEP]: ['asleep', 'water'],
  [Buff.ANGER_LOCK]: ['circled', 'shadow', 'chains'],
  [Buff.BURN]: ['burning', 'fire'],
  [Buff.POISON]: ['poisoned', 'venom'],
  [Buff.BLEED]: ['bleeding', 'blood'],
  [Buff.CURSE]: ['marked', 'shadow', '咒'],
  [Buff.MARK]: ['marked', 'fire', 'target'],
  [Buff.ANGER_LEAK]: ['bleeding', 'gold'],

  [Buff.REGENERATION]: ['mending', 'jade'],
  [Buff.ROOTS]: ['mending', 'leaf'],
  [Buff.SPRING]: ['mending', 'gold'],
  [Buff.THORNS]: ['thorny', 'steel'],
  [Buff.IRON_SKIN]: ['circled', 'steel', 'shield'],
  [Buff.POISON_SKIN]: ['thorny', 'venom'],
  [Buff.GOLDEN_BODY]: ['shielded', 'gold'],
  [Buff.GATHERING]: ['charged', 'water'],
  [Buff.REBIRTH]: ['charged', 'gold'],
  [Buff.KILL_INTENT]: ['charged', 'blood'],
  [Buff.CHARGE]: ['charged', 'thunder'],
  [Buff.HUNT]: ['circled', 'jade', 'feather'],
  [Buff.FORCE_SHIELD]: ['shielded', 'water'],
  [Buff.BODY_SHIELD]: ['shielded', 'fire'],
  [Buff.MOUNTAIN_SHIELD]: ['shielded', 'earth'],
  [Buff.ECHO_SHIELD]: ['shielded', 'jade'],
  [Buff.GRACE_SHIELD]: ['shielded', 'rose'],
  [Buff.BELL]: ['belled', 'gold'],
  [Buff.DRUNK]: ['circled', 'gold', 'jar'],
  [Buff.RIVER]: ['shielded', 'water'],
};

const stances: Readonly<Record<number, MotionName>> = {
  [Buff.STUN]: 'stunned',
  [Buff.FREEZE]: 'frozen',
  [Buff.SLEEP]: 'asleep',
};

const atTheHead: readonly StateKind[] = ['dizzy', 'asleep', 'gagged', 'marked'];

function displayOf(look: Look<StateKind>): BuffDisplayConfig {
  const [kind] = look;
  const under_show = kind === 'charged' ? 1 : 0;
  return {
    effectList: [
      { display_id: lookName(look), playAnim: PLAY, under_show, isLifeBarOffsetY: atTheHead.includes(kind) },
    ],
  };
}

/** By effect id, which is the id of the buff. */
export const buffDisplays: ReadonlyMap<number, BuffDisplayConfig> = new Map(
  Object.entries(looks).map(([buffId, look]) => [Number(buffId), displayOf(look)]),
);

/** The rows of the buffs, with how they are seen. */
export const shownBuffs: readonly BuffRow[] = buffs.map(row =>
  looks[row.buffId] ? { ...row, effectId: row.buffId, effectLoop: true, standDisplay: stances[row.buffId] } : row,
);
