import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, Mask, type Node, prefab, stopTweens, tween } from '#engine';
import { ResourceSmallIcon, resourceSmallIcon } from '#ui/items/counters';

const CELL = 75;
const SYMBOL_SCALE = 1.6;
/** Units a frame. A reel stops within a window that is wider than one such step. */
const SPEED = 13;
const STOP_WINDOW = 18;
const LAPS = 2;
const STAGGER = 0.4;
const SETTLE = 0.2;

const modulo = (value: number, base: number) => ((value % base) + base) % base;

/** A reel: all symbols on an endless strip, three of them in sight. */
export class SYDTXianYuanDongFuRaffleItems extends Component {
  par1!: Node;
  private _allShow: readonly string[] = [];
  /** How far the strip has moved up since its first symbol stood on the pay line. */
  private _offset = 0;
  private _spin: { readonly goal: number; readonly done: () => void } | undefined;

  /** What stands on the pay line. */
  get symbol(): string {
    return this._allShow[modulo(Math.round(this._offset / CELL), this._allShow.length)];
  }

  private get length(): number {
    return CELL * this._allShow.length;
  }

  updateView(symbol: string): void {
    this.stop();
    this._allShow = dal.tploader.homeRaffleTpl.allShowList;
    UpdateLayoutItemList(this.par1, resourceSmallIcon, this._allShow, (node, key) => {
      const [type, id] = key.split('_').map(Number);
      node.scale = SYMBOL_SCALE;
      node.getComponent(ResourceSmallIcon)!.showView(type, id);
    });
    this.moveTo(this.placeOf(symbol));
  }

  /** Each reel starts a little after the one to its left. */
  scroll(symbol: string, reelNumber: number, done: () => void): void {
    this.stop();
    const goal = this._offset + LAPS * this.length + modulo(this.placeOf(symbol) - this._offset, this.length);
    tween(this)
      .delay(STAGGER * reelNumber)
      .call(() => (this._spin = { goal, done }))
      .start();
  }

  /** Where it is, and nobody is told. */
  stop(): void {
    stopTweens(this);
    this._spin = undefined;
  }

  protected override update(): void {
    const spin = this._spin;
    if (!spin) return;
    this.moveTo(this._offset + SPEED);
    const left = spin.goal - this._offset;
    if (left > STOP_WINDOW) return;
    this._spin = undefined;
    tween(this)
      .run(SETTLE, share => this.moveTo(spin.goal - left * (1 - share)))
      .call(spin.done)
      .start();
  }

  private placeOf(symbol: string): number {
    return CELL * Math.max(this._allShow.indexOf(symbol), 0);
  }

  private moveTo(offset: number): void {
    this._offset = offset;
    const half = this.length / 2;
    for (const [index, cell] of this.par1.children.entries())
      cell.y = modulo(offset - CELL * index + half, this.length) - half;
  }
}

export const reel = prefab(SYDTXianYuanDongFuRaffleItems, f => (
  <Box width={132} height={294} add={<Mask />}>
    <Box bindNode={f.par1} scale={4 / 3} />
  </Box>
));
