import { Component, engine, type Node, type Sprite, type Touch, type Vec2 } from '#engine';
import type { SYDTMapLayer } from './SYDTMapLayer';

export interface MapPoint {
  readonly id: number;
  readonly connectPoint: readonly number[];
  readonly pos: Vec2;
}

export abstract class SYDTBaseMapPoint extends Component {
  touchNode!: Node;
  info: MapPoint = { id: 0, connectPoint: [], pos: { x: 0, y: 0 } };
  private _target!: SYDTMapLayer;
  private _onTap!: (view: SYDTBaseMapPoint) => void;

  init(info: MapPoint, target: SYDTMapLayer, onTap: (view: SYDTBaseMapPoint) => void): void {
    this.info = info;
    this._target = target;
    this._onTap = onTap;
    this.touchNode.on('touchEnd', this.touchEnd, this);
    this.updateView();
  }

  abstract updateView(): void;

  /** For signs that must be read from afar. */
  showZoom(_zoom: number): void {}

  private touchEnd({ isDrag }: Touch): void {
    if (!isDrag && !this._target.isPinched) engine.input.onTap(this.node, () => this._onTap(this), 'once');
  }
}

export abstract class SYDTBaseMapLine extends Component {
  mineLine!: Sprite;
  connectPointList: readonly number[] = [];

  /** `key`: the ids of its ends, joined by "_". */
  init(key: string): void {
    this.connectPointList = key.split('_').map(Number);
    this.updateView();
  }

  abstract updateView(): void;
}
