import { Component, distance, type Vec2 } from '#engine';
import type { MiniGameDogHeadGrid } from '../level';
import { placePiece } from '../pieces';

/** What stands in a level. Points are those of the playing area. */
export abstract class Piece extends Component {
  private _info!: MiniGameDogHeadGrid;

  get info(): MiniGameDogHeadGrid {
    return this._info;
  }

  get center(): Vec2 {
    const { x, y, width, height, scaleX, scaleY } = this.node;
    return { x: x + (width * scaleX) / 2, y: y + (height * scaleY) / 2 };
  }

  init(info: MiniGameDogHeadGrid): void {
    this._info = info;
    placePiece(this.node, info);
  }

  /** Whether the line cannot be drawn there. */
  covers(point: Vec2): boolean {
    return distance(point, this.center) < (this.node.width * this.node.scaleY) / 2;
  }
}
