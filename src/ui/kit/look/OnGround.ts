import { type Opening, PLACE } from '#art/places/Place';
import type { Node } from '#engine';
import { covering } from './Cover';
import { FitsParent } from './FitsParent';

/** Lets what stands on the picture of a place be drawn out with it, as on a tablet. */
export class OnGround extends FitsParent {
  protected fitTo(parent: Node): void {
    const { width, height } = covering(PLACE, parent);
    this.node.scaleX = width / PLACE.width;
    this.node.scaleY = height / PLACE.height;
  }
}

/** A point of a place's picture, counted from its upper left corner. */
export const onPlace = (x: number, y: number) => ({ x: x - PLACE.width / 2, y: PLACE.height / 2 - y });

/** Where a piece of a place lies on its picture: what `glimpse` shows of the same opening. It turns round its anchor. */
export const pieceAt = ({ left, top, width, height }: Opening, anchorX = 0.5, anchorY = 0.5) => ({
  anchorX,
  anchorY,
  ...onPlace(left + anchorX * width, top + (1 - anchorY) * height),
});
