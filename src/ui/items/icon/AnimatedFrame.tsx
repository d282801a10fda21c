import type { IconEffectInfo } from '#config/values';
import { PathUtils } from '#core/util/PathUtils';
import { type Node, prefab } from '#engine';
import { IconEffect } from '#ui/kit/effect/IconEffect';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { LazyLayer } from './LazyLayer';
import { ICON_SIZE } from './parts';

const iconEffect = prefab(IconEffect, f => <SpineKit bind={f.spineKit} width={ICON_SIZE} height={ICON_SIZE} />);

/** The light round an icon. A frame that runs already goes on when the icon is redrawn. */
export class AnimatedFrame extends LazyLayer<IconEffect> {
  constructor(parent: () => Node, priority: number) {
    super(iconEffect, parent, priority);
  }

  play(info: IconEffectInfo | undefined): void {
    const effect = this.shownIf(Boolean(info?.animation));
    if (!effect || !info) return;
    const { bundle, animation, isloop = true } = info;
    const path = PathUtils.realSpinePath(info.path);
    const kit = effect.spineKit;
    if (isloop && kit.isLoop && kit.path === path && kit.animation === animation) return;
    effect.setItemEffectData(path, animation, isloop, bundle);
  }
}
