/*
 * Creates a spine effect in the fight bundle and hands it over once loading ends, wrapped in the
 * scene's waits together with a callback that puts the node back. The second function returns a
 * finished effect's node.
 */
import type { Node } from '#engine';
import { CreateSuperSpineNode, ESpineBundleNameType, putSpineNode, type SuperSpineKit } from '#ui/kit/effect';
import { type Done, speedNum, type Waits } from './Waits';

interface EffectOptions {
  readonly parent: Node;
  readonly path: string;
  readonly animation?: string;
  readonly loop?: boolean;
}

/** Plays an effect at the battle's speed. `then` gets nothing where it cannot be shown. */
export function showEffect(
  waits: Waits,
  { parent, path, animation = '', loop }: EffectOptions,
  then: (effect: SuperSpineKit | undefined) => void,
): void {
  const spineURL = path.replace('.json', '');
  const bundleURL = ESpineBundleNameType.FIGHT_EFFECT;
  CreateSuperSpineNode({ parent, bundleURL, spineURL, animation, loop, timeScale: speedNum() }).then(
    waits.guard(then, effect => effect && putSpineNode(effect.node)),
  );
}

/**
 * The node goes back before `then` runs, so `then` must no longer touch the effect.
 */
export function putBackAtEnd(effect: SuperSpineKit, then?: Done): void {
  effect.realSpine.setCompleteListener(() => {
    putSpineNode(effect.node);
    then?.();
  });
}
