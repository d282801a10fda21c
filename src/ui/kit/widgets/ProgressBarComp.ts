import { Component, type Label, type Mask, type Node, type Sprite, type Vec2 } from '#engine';

export enum EProgressBarMode {
  HORIZONTAL = 0,
  VERTICAL = 1,
  CIRCULAR = 2,
}

export interface ProgressBarSettings {
  /** The bar lies in its node, which crops it. */
  barMask: Mask | undefined;
  barSprite: Sprite | undefined;
  barLabel: Label | undefined;
  /** The label shows `labelNow` of `labelMax`, whatever the progress is. */
  useLabelNow: boolean;
  /** The label shows the progress itself. Without either it shows the same share of `labelMax`. */
  useLabelPercent: boolean;
  labelNow: number;
  labelMax: number;
  mode: EProgressBarMode;
  /** The middle of a ring, in the sprite's unit square. */
  fillCenter: Vec2;
  /** Where a ring begins, in turns. */
  fillStart: number;
  /** 0 to 100. */
  progress: number;
  /** Grows from the other end; a ring is mirrored. */
  reverse: boolean;
}

type Update = 'takeSprite' | 'updateTotalLength' | 'updateProgress' | 'updateCircular' | 'updateLabel';

/** The initial value of each setting, and the method that runs after it was set. */
const settings: { readonly [K in keyof ProgressBarSettings]: readonly [ProgressBarSettings[K], Update] } = {
  barMask: [undefined, 'updateTotalLength'],
  barSprite: [undefined, 'takeSprite'],
  barLabel: [undefined, 'updateLabel'],
  useLabelNow: [false, 'updateLabel'],
  useLabelPercent: [false, 'updateLabel'],
  labelNow: [0, 'updateLabel'],
  labelMax: [100, 'updateLabel'],
  mode: [EProgressBarMode.HORIZONTAL, 'updateTotalLength'],
  fillCenter: [{ x: 0.5, y: 0.5 }, 'updateCircular'],
  fillStart: [0, 'updateCircular'],
  progress: [0, 'updateProgress'],
  reverse: [false, 'updateTotalLength'],
};

export interface ProgressBarComp extends ProgressBarSettings {}

/**
 * A bar that its mask uncovers, or a ring that closes. Assigning the mode, the direction or one of the parts empties it,
 * so `progress` comes last.
 */
export class ProgressBarComp extends Component {
  static override readonly single = true;

  /** In pixels; 1 for a ring. */
  totalLength = 0;
  /** Where the bar lies, counted from the middle of its ground. */
  barOffsetPos: Vec2 = { x: 0, y: 0 };
  private readonly _settings: Record<string, unknown> = Object.fromEntries(
    Object.entries(settings).map(([name, [initial]]) => [name, initial]),
  );
  private _spriteScaleY = 1;

  static {
    for (const [name, [, update]] of Object.entries(settings)) {
      Object.defineProperty(ProgressBarComp.prototype, name, {
        get(this: ProgressBarComp) {
          return this._settings[name];
        },
        set(this: ProgressBarComp, value: unknown) {
          this._settings[name] = value;
          this[update]();
        },
      });
    }
  }

  /** Fills the bar by a part of a whole, at most to its end. If the whole is 0, the bar is empty. */
  showShare(part: number, whole = 1): void {
    this.progress = whole > 0 ? Math.min((100 * part) / whole, 100) : 0;
  }

  /** Writes "30/20" on a bar with `text="own"`, and fills it by that share. */
  showCount(count: number, need: number): void {
    this.labelMax = need;
    this.labelNow = count;
    this.showShare(count, need);
  }

  /** Measures the bar, which is empty afterwards. */
  updateTotalLength(): void {
    const { barMask, barSprite, mode } = this;
    if (!barMask || !barSprite) return;
    const { width, height } = barSprite.node;
    const isRing = mode === EProgressBarMode.CIRCULAR;
    barSprite.mode = isRing ? 'filled' : 'sliced';
    if (isRing) this.totalLength = 1;
    else this.totalLength = mode === EProgressBarMode.HORIZONTAL ? width : height;
    barMask.node.setSize(width, height);
    this.progress = 0;
  }

  updateProgress(): void {
    const { barMask, barSprite, mode, barOffsetPos } = this;
    if (!barMask || !barSprite) return;
    barMask.node.position = barOffsetPos;
    barSprite.node.position = { x: 0, y: 0 };
    barSprite.node.scaleY = this._spriteScaleY;
    if (mode === EProgressBarMode.CIRCULAR) this.updateCircular();
    else this.uncover(barMask.node, barSprite.node, mode === EProgressBarMode.HORIZONTAL);
    if (!this.useLabelNow) this.updateLabel();
  }

  updateCircular(): void {
    const { barSprite, mode, fillCenter, fillStart, progress, reverse } = this;
    if (!barSprite || mode !== EProgressBarMode.CIRCULAR) return;
    Object.assign(barSprite, { fillType: 'radial', fillCenter, fillStart, fillRange: progress / 100 });
    if (reverse) barSprite.node.scaleY = -this._spriteScaleY;
  }

  updateLabel(): void {
    const { barLabel, labelNow, labelMax, progress } = this;
    if (!barLabel) return;
    const reached = Math.min(Math.round((progress * labelMax) / 100), labelMax);
    if (this.useLabelNow) barLabel.text = `${labelNow}/${labelMax}`;
    else if (this.useLabelPercent) barLabel.text = `${progress}%`;
    else barLabel.text = `${reached}/${labelMax}`;
  }

  /** Moves mask and sprite against each other, so that the sprite stands still on the screen. */
  private uncover(mask: Node, sprite: Node, isHorizontal: boolean): void {
    const length = (this.progress / 100) * this.totalLength;
    const shift = ((length - this.totalLength) / 2) * (this.reverse ? -1 : 1);
    if (isHorizontal) {
      mask.width = length;
      mask.x += shift;
      sprite.x = -shift;
    } else {
      mask.height = length;
      mask.y += shift;
      sprite.y = -shift;
    }
  }

  private takeSprite(): void {
    this._spriteScaleY = this.barSprite?.node.scaleY ?? 1;
    this.updateTotalLength();
  }
}
