import { Button, type Color, Component, type Label, Sprite } from '#engine';

const PRESSED = 0.95;

/**
 * The game's button: it shrinks under the finger, and `grayscale` makes it grey and unavailable in one step. With
 * `grayscaleCanClick` a grey button still takes taps, so that its handler can say why it is grey.
 */
export class MeskButton extends Component {
  static override readonly single = true;
  static override readonly needs = [Button];

  /** Its colour follows the grey state. */
  buttonText: Label | undefined;
  /** Whether a grey button still takes taps. Takes effect at the next change of `grayscale`. */
  grayscaleCanClick = false;
  normalLabelColor: Color = 0x000000;
  disabledLabelColor: Color = 0x505050;
  /** Path of the picture that a grey button shows. Without it, the button's own picture turns grey. */
  buttonSpriteFrame = '';
  /** Path of the picture that the button shows otherwise. Needed only with `buttonSpriteFrame`. */
  buttonSpriteFrameNormal = '';
  private _grayscale = false;
  private _oldScale: { readonly x: number; readonly y: number } | undefined;

  get button(): Button {
    return this.getComponent(Button)!;
  }

  get grayscale(): boolean {
    return this._grayscale;
  }
  set grayscale(value: boolean) {
    if (this._grayscale === value) return;
    this._grayscale = value;
    this.updateView();
  }

  updateView(): void {
    const { _grayscale: isGrey, buttonText, buttonSpriteFrame } = this;
    this.button.interactable = !isGrey || this.grayscaleCanClick;
    if (buttonText) buttonText.color = isGrey ? this.disabledLabelColor : this.normalLabelColor;
    const sprite = this.getComponent(Sprite);
    if (!sprite) return;
    if (buttonSpriteFrame) sprite.path = isGrey ? buttonSpriteFrame : this.buttonSpriteFrameNormal;
    else sprite.grayscale = isGrey;
  }

  protected override onLoad(): void {
    const { node } = this;
    // In the capture phase, so that touches on the button's children count, too.
    node.on('touchStart', this.press, this, true);
    node.on('touchEnd', this.release, this, true);
    node.on('touchCancel', this.release, this, true);
    this.updateView();
  }

  private press(): void {
    if (!this.button.interactable) return;
    const { node } = this;
    this._oldScale ??= { x: node.scaleX, y: node.scaleY };
    node.scaleX = this._oldScale.x * PRESSED;
    node.scaleY = this._oldScale.y * PRESSED;
  }

  /** A button that became unavailable meanwhile stays small until its next press. */
  private release(): void {
    if (!this.button.interactable || !this._oldScale) return;
    this.node.scaleX = this._oldScale.x;
    this.node.scaleY = this._oldScale.y;
  }
}
