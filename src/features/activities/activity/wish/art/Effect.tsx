import type { Props } from '#engine';
import { SpineKit } from '#ui/kit/effect';

/** A skeleton of the wish list's bundle, at a point. */
export const Effect = (props: Props<SpineKit>) => <SpineKit bundle="wishList" width={0} height={0} {...props} />;
