import type { Vec2 } from '#engine';
import type { CellNodes } from './CellNodes';
import type { EListAnimType } from './ListViewItem';

interface EntranceSettings {
  readonly isValid: boolean;
  readonly m_Row: number;
  readonly m_useAnim: boolean;
  readonly m_useAnimOnceNum: number;
  readonly m_useAnimIsSingle: boolean;
  readonly m_useAnimType: EListAnimType;
  readonly m_aniOffsetPos: Vec2;
  readonly m_aniMoveTime: number;
  readonly m_aniOffsetTime: number;
  readonly m_aniZoomTime: number;
  readonly m_aniZoomOffsetTime: number;
}

/** Plays the entry animation of a list, once in its life: the cells come in one line or batch after the other. */
export class Entrance {
  private _hasPlayed = false;
  private _walk = 0;

  constructor(private readonly list: EntranceSettings) {}

  get hasPlayed(): boolean {
    return this._hasPlayed;
  }

  get isDue(): boolean {
    return this.list.m_useAnim && !this._hasPlayed;
  }

  /** Keeps the cells out of sight until `play`. */
  prepare(cells: CellNodes): void {
    const { m_useAnimType, m_aniOffsetPos } = this.list;
    if (!this.isDue) return;
    for (const [, cell] of cells.inView) cell.InitAnim(m_useAnimType, m_aniOffsetPos);
  }

  /** Lets the cells come in. A second call begins anew, and the first one then ends where it is. */
  async play(cells: CellNodes): Promise<void> {
    const { list } = this;
    const walk = ++this._walk;
    const isOver = () => !list.isValid || walk !== this._walk;
    const batch = list.m_useAnimIsSingle ? 1 : list.m_useAnimOnceNum || list.m_Row;
    this.prepare(cells);
    let entering: Promise<void>[] = [];
    for (let index = 0, cell = cells.get(0); cell; cell = cells.get(++index)) {
      const { m_useAnimType, m_aniMoveTime, m_aniOffsetTime, m_aniZoomTime, m_aniZoomOffsetTime } = list;
      entering.push(cell.startAnim(m_useAnimType, m_aniMoveTime, m_aniOffsetTime, m_aniZoomTime, m_aniZoomOffsetTime));
      if (entering.length < batch) continue;
      await Promise.all(entering);
      if (isOver()) return;
      entering = [];
    }
    await Promise.all(entering);
    if (isOver()) return;
    // The player may have scrolled on before all had their turn.
    for (const [, cell] of cells.inView) cell.endAnim();
    this._hasPlayed = true;
  }
}
