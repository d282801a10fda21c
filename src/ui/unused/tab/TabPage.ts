import { Component } from '#engine';

/** Base of the pages that a window makes for the tabs of a `TabGroup`. */
export class TabPage<Data = unknown> extends Component {
  private _index = 0;
  private _data: Data | undefined;

  get index(): number {
    return this._index;
  }

  get data(): Data {
    return this._data as Data;
  }

  initData(index: number, data?: Data): void {
    this._index = index;
    this._data = data;
  }

  updateView(): void {}
}
