import { type Opening, PLACE } from '#art/places/Place';
import type { Node } from '#engine';
import { covering } from './Cover';
import { FitsParent } from './FitsParent';

/**
 * Stretches its node as the picture of a place is stretched on a tablet, so that what it holds stays in its place on
 * that picture.
 */
export class OnGround extends FitsParent {
  protected fitTo(parent: Node): void {
    const { width, height } = covering(PLACE, parent);
    this.node.scaleX = width / PLACE.width;
    this.node.scaleY = height / PLACE.height;
  }
}

/** The position of a node that stands on a place's picture. `x` and `y` count from the picture's upper left corner. */
export const onPlace = (x: number, y: number) => ({ x: x - PLACE.width / 2, y: PLACE.height / 2 - y });

/**
 * The position and anchor of a piece of a place, so that it lies on the place's picture where it belongs. The piece is
 * what `glimpse` shows of the same opening. It turns round its anchor.
 */
export const pieceAt = ({ left, top, width, height }: Opening, anchorX = 0.5, anchorY = 0.5) => ({
  anchorX,
  anchorY,
  ...onPlace(left + anchorX * width, top + (1 - anchorY) * height),
});
