import { type Color, Component, prefab, Sprite, type Vec2 } from '#engine';
import { mapArt } from '../../art/mapArt';

/** Marks a cell of a link in its league's colour. */
export class GridAstar extends Component {
  icon!: Sprite;

  setPosition(position: Vec2, color: Color): void {
    this.node.position = position;
    this.icon.tint = color;
  }
}

export const gridAstar = prefab(GridAstar, f => <Sprite bind={f.icon} picture={mapArt.claim()} />);
