import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Component, type Node, prefab, Shapes, Sprite, type Touch, whole } from '#engine';
import { dogArt } from '../art';
import { nearestPoint } from '../DogGrid';
import { gridRecord, type MiniGameDogHeadGrid } from '../level';
import { placePiece } from '../pieces';

/** A piece in the editor: a touch selects it, and a drag takes it from grid point to grid point. */
export class EditorItem extends Component {
  icon!: Sprite;
  frame!: Node;
  private _index = 0;
  private _info!: MiniGameDogHeadGrid;
  private _onSelect!: () => void;

  init(index: number, info: MiniGameDogHeadGrid, onSelect: () => void): void {
    this._index = index;
    this._info = info;
    this._onSelect = onSelect;
    this.node.name = `Piece${index}`;
    this.icon.picture = dogArt.piece(info.id);
    placePiece(this.node, info);
  }

  showSelection(index: number): void {
    this.frame.active = index === this._index;
  }

  protected override onLoad(): void {
    this.node.on('touchStart', () => this._onSelect(), this);
    this.node.on('touchMove', this.drag, this);
  }

  private drag(touch: Touch): void {
    if (!touch.isDrag) return;
    const { grid, evtEditorUpdate } = dal.miniGameDogHead;
    const rows = grid.MiniGameDogHeadGridInfos;
    const { x, y } = nearestPoint(this.node.parent!.toLocal(touch));
    const { id, scale, isFlip } = this._info;
    this._info = { ...gridRecord(Math.min(x, rows[0].length - 1), Math.min(y, rows.length - 1), id), scale, isFlip };
    placePiece(this.node, this._info);
    evtEditorUpdate.trigger(this._info, this._index);
  }
}

const FRAME = [{ kind: 'box', stroke: color.cinnabar, strokeWidth: 3 }] as const;

export const editorItem = prefab(EditorItem, f => (
  <Sprite bind={f.icon} anchorX={0} anchorY={0}>
    <Shapes name="Selected" bindNode={f.frame} shapes={FRAME} {...whole} />
  </Sprite>
));
