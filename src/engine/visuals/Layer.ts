import { Drawable } from './Drawable';

/**
 * Draws everything in its node as one unit, so that moving or scaling the whole costs nothing for each part. For
 * thousands of nodes; the node itself must show nothing.
 */
export class Layer extends Drawable {
  static override readonly single = true;
}
