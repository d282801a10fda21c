import { PLACE } from '#art/places/Place';
import type { Node } from '#engine';
import { covering } from '#ui/kit/look/Cover';
import { FitsParent } from '#ui/kit/look/FitsParent';

/** Lets what stands on the picture of a place be drawn out with it, as on a tablet. */
export class OnGround extends FitsParent {
  protected fitTo(parent: Node): void {
    const { width, height } = covering(PLACE, parent);
    this.node.scaleX = width / PLACE.width;
    this.node.scaleY = height / PLACE.height;
  }
}
