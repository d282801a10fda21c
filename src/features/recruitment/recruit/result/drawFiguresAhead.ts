import { PathConfig } from '#core/PathConfig';
import { preloadSkeleton } from '#engine';
import { ESpineBundleNameType } from '#ui/kit/effect';
import type { Card } from './cards';

/** Has everybody who will step forward drawn while the lamp still calls, so that nobody comes late to that. */
export function drawFiguresAhead(cards: readonly Card[]): void {
  for (const { role, isRare } of cards) {
    if (!role || !isRare) continue;
    for (const path of [PathConfig.getRolePainting(role.image()), PathConfig.getSpineRole(role.image())]) {
      void preloadSkeleton(ESpineBundleNameType.ROLE_PORTRAIT, path);
    }
  }
}
