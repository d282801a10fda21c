import { Drawable } from './Drawable';

/**
 * Promises that nothing shines through its node's picture. While that fills the screen, what lies below it is not
 * drawn; it stays active, and goes on as ever.
 */
export class Backdrop extends Drawable {
  static override readonly single = true;
}
