/*
 * Shakes the ground and raises dust when a boss comes down: the place is worked out at once, while
 * the tremor, the sound and the dust wait together on the window's `waits`.
 */
import { PLAY } from '#art/effects/layers';
import { effectPath } from '#art/effects/paths';
import { PathConfig } from '#core/PathConfig';
import { SoundKit } from '#core/sound/SoundKit';
import { preloadSkeleton } from '#engine';
import { ESpineBundleNameType } from '#ui/kit/effect';
import type { BattleWindow } from '../scene/BattleWindow';
import { putBackAtEnd, showEffect } from '../scene/showEffect';
import type { BattleRoleItem } from './BattleRoleItem';
import { BOSS } from './bosses';

const DUST = effectPath('effect', ['quake', 'earth']);
/** Seconds until its motion has brought it to the ground. */
const SINKS = 0.42;

/** A boss does not fly: it falls over where it stood, and the ground shakes. */
export function collapse(
  { battlePos, roleInfo }: BattleRoleItem,
  { waits, field, battleRolePanel }: BattleWindow,
): void {
  // Backwards is away from the enemies, hence the change of sign: an own boss at -200 comes to lie
  // round -265, an enemy one at 200 round 265.
  const x = battlePos.x + (roleInfo.isSelf ? BOSS.fallenX : -BOSS.fallenX);
  const [parent] = battleRolePanel.topEffectLayers;
  // Asked for before the wait, so that the dust can load while the body is still falling.
  preloadSkeleton(ESpineBundleNameType.FIGHT_EFFECT, DUST);
  waits.scaled(SINKS, () => {
    field.tremble(BOSS.weight);
    SoundKit.instance?.playOneShot(PathConfig.Sound_Skill.setValues('crash'));
    showEffect(waits, { parent, path: DUST, animation: PLAY }, effect => {
      if (!effect) return;
      Object.assign(effect.node, { x, y: battlePos.y, scale: BOSS.aura });
      putBackAtEnd(effect);
    });
  });
}
