import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { prefab, Sprite } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { dogArt } from '../art';
import { pieceSize } from '../pieces';

const ICON = 84;

/** A kind of piece in the editor's menu; its entry is the id. */
export class EditorMenuItem extends ListViewItem<number> {
  icon!: Sprite;
  private _id = 0;

  override OnInitItem(ids: readonly number[]): void {
    this._id = ids[this._index];
    const { width, height } = pieceSize(this._id);
    const scale = ICON / Math.max(width, height);
    this.icon.picture = dogArt.piece(this._id);
    this.icon.node.setSize(width * scale, height * scale);
  }

  override handleTouchEnd(): void {
    dal.miniGameDogHead.evtEditorAdd.trigger(this._id);
  }
}

export const editorMenuItem = prefab(EditorMenuItem, f => (
  <Sprite path={piece.panel.inset} width={104} height={100}>
    <Sprite bind={f.icon} />
  </Sprite>
));
