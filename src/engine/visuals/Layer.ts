import { Drawable } from './Drawable';

/**
 * Has all that lies in its node drawn apart, so that moving or scaling the whole costs nothing for each part. It is for
 * thousands of nodes, and for a node that shows nothing itself.
 */
export class Layer extends Drawable {
  static override readonly single = true;
}
