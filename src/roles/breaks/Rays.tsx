import type { NodeProps } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { RAYS } from './effectPaths';

/** Golden light that turns slowly behind whatever is celebrated; some 600 across. */
export const Rays = (props: NodeProps) => (
  <SpineKit path={RAYS} animation="animation" isLoop={true} floating={true} {...props} />
);
