import { piece } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { Component, Label, prefab, Sprite } from '#engine';
import { ListView, ListViewItem } from '../list';
import { SamplePage } from './SamplePage';

export class TestListViewItem extends ListViewItem<number> {
  testLabel!: Label;
  private _itemInfo = 0;

  override OnInitItem(list: readonly number[]): void {
    this._itemInfo = list[this._index];
    this.testLabel.text = String(this._itemInfo);
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick', this._itemInfo);
  }

  override handleLongTouchEnd(): void {
    this.triggerCallBackParam('OnItemLongClick', this._itemInfo);
  }
}

const row = prefab(TestListViewItem, f => (
  <Sprite path={piece.row.plain} width={570} height={76}>
    <Label bind={f.testLabel} fontSize={textSize.heading} color={color.ink} />
  </Sprite>
));

/** A list of 200 numbers. */
export class TestViewList extends Component {
  listView!: ListView<number>;

  OnItemClick(): void {}
  OnItemLongClick(): void {}

  protected override start(): void {
    const numbers = Array.from({ length: 200 }, (_, i) => i + 1);
    this.listView.InitCallBackParam({
      target: this,
      OnItemClick: this.OnItemClick,
      OnItemLongClick: this.OnItemLongClick,
    });
    this.listView.InitWithNum(numbers.length, numbers);
  }
}

export const testViewList = prefab(TestViewList, f => (
  <SamplePage>
    <ListView bind={f.listView} m_CellGameObject={row} m_Spacing={8} grow={1} />
  </SamplePage>
));
