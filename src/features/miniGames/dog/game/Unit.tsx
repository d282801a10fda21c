import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { inRect, prefab, Sprite, type Vec2 } from '#engine';
import { BoxCollider, CircleCollider, type Collider, PolygonCollider, RigidBody } from '#engine/physics';
import { unitArt } from '../art';
import { HIVE, type MiniGameDogHeadGrid, PieceHarm, PieceShape, pieceCells } from '../level';
import { Piece } from './Piece';
import { Tag } from './Tag';
import { inOutline } from './vectors';

const FRICTION = 0.5;

/** A piece of the landscape, shaped as its row of "dogPoints" says. */
export class Unit extends Piece {
  sprite!: Sprite;
  body!: RigidBody;
  private _shape: number = PieceShape.NONE;
  private _outline: readonly Vec2[] = [];

  override init(info: MiniGameDogHeadGrid): void {
    this.sprite.picture = unitArt.xyx_gt(info.id);
    super.init(info);
    const row = dal.tploader.dogPointsTpl.getTpl(info.id);
    this._shape = row.shapeType();
    this._outline = elements(row, 'points').map(point => ({ x: point.x(), y: point.y() }));
    const collider = this.addCollider();
    const sensor = row.unitType() === PieceHarm.PASSING;
    const tag = sensor || row.unitType() === PieceHarm.SOLID ? Tag.HAZARD : Tag.OBSTACLE;
    if (collider) Object.assign(collider, { friction: FRICTION, sensor, tag });
    else this.body.enabled = false;
    if (info.id !== HIVE) this.markBarriers();
  }

  override covers(point: Vec2): boolean {
    if (this._shape === PieceShape.CIRCLE || this.info.id === HIVE) return super.covers(point);
    const { x, y, width, height, scaleX, scaleY } = this.node;
    const own = { x: (point.x - x) / scaleX, y: (point.y - y) / scaleY };
    if (this._shape === PieceShape.POLYGON) return inOutline(this._outline, own);
    return this._shape === PieceShape.BOX && inRect({ x: 0, y: 0, width, height }, own);
  }

  private addCollider(): Collider | undefined {
    const { node } = this;
    const { width, height } = node;
    const offset = { x: width / 2, y: height / 2 };
    switch (this._shape) {
      case PieceShape.BOX:
        return Object.assign(node.addComponent(BoxCollider), { size: { width, height }, offset });
      case PieceShape.CIRCLE:
        return Object.assign(node.addComponent(CircleCollider), { radius: width / 2, offset });
      case PieceShape.POLYGON:
        return Object.assign(node.addComponent(PolygonCollider), { points: this._outline });
      default:
        return undefined;
    }
  }

  /** Bees fly around decoration, too. */
  private markBarriers(): void {
    const { id, widthIndex, heightIndex } = this.info;
    const [columns, rows] = pieceCells[id];
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++)
        dal.miniGameDogHead.grid.setBarrier(heightIndex + row, widthIndex + column);
    }
  }
}

export const unitPrefab = prefab(Unit, f => (
  <Sprite bind={f.sprite} anchorX={0} anchorY={0} add={<RigidBody bind={f.body} type="static" />} />
));
