import { PathConfig } from '#core/PathConfig';
import type { Props } from '#engine';
import { SpineKit } from '#ui/kit/effect/SpineKit';

/** The flash with which a skill becomes ready. */
export const Burst = (props: Props<SpineKit>) => (
  <SpineKit path={PathConfig.Spine_JoinSkill_Icon} active={false} {...props} />
);

export function playBurst(burst: SpineKit): void {
  burst.node.active = true;
  burst.animation = 'bao';
  burst.setCompleteCallback(() => {
    burst.node.active = false;
  });
}
