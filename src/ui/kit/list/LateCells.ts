import { engine } from '#engine';

interface CellMaker {
  readonly lacksCells: boolean;
  makeCell(): void;
  /** Called when cells were made in a later frame. */
  onLateCells?(): void;
}

/** Makes the cells that a list lacks, as many as a frame has time for. The others come in the next frames. */
export class LateCells {
  private _awaitsFrame = false;

  constructor(private readonly list: CellMaker) {}

  make(): void {
    const { list } = this;
    while (list.lacksCells && !engine.isLate) list.makeCell();
    if (!list.lacksCells || this._awaitsFrame) return;
    this._awaitsFrame = true;
    engine.inNextFrame(() => this.goOn());
  }

  /** At least one a frame, so that a slow device gets on, too. */
  private goOn(): void {
    this._awaitsFrame = false;
    if (this.list.lacksCells) this.list.makeCell();
    this.make();
    this.list.onLateCells?.();
  }
}
