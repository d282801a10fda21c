import { engine } from '../current';
import type { Touch } from '../input/Touch';
import { Align } from '../layout/Align';
import type { TextField, TextFieldOptions } from '../platform/Platform';
import type { Color } from '../scene/geometry';
import { Node } from '../scene/Node';
import { withSettings } from '../scene/settings';
import { Label } from '../visuals/Label';

export interface EditBoxSettings {
  text: string;
  placeholder: string;
  kind: TextFieldOptions['kind'];
  /** In characters. */
  maxLength: number;
  fontSize: number;
  color: Color;
  placeholderColor: Color;
  interactable: boolean;
}

const DEFAULTS: EditBoxSettings = {
  text: '',
  placeholder: '',
  kind: 'text',
  maxLength: Number.POSITIVE_INFINITY,
  fontSize: 24,
  color: 0x2b2620,
  placeholderColor: 0x8e8779,
  interactable: true,
};

const MARGIN = 10;

/**
 * A text that the player writes. While it is edited, the system's own text field lies over it, with the system's
 * keyboard and its Chinese input; otherwise a label shows the text, or the placeholder where there is none.
 */
export class EditBox extends withSettings(DEFAULTS) {
  static override readonly single = true;

  onBegin: ((box: EditBox) => unknown) | undefined;
  /** Called for what the player changes, not for what code does. */
  onChange: ((box: EditBox) => unknown) | undefined;
  /** `confirmed` is true when the player pressed the enter key. */
  onEnd: ((box: EditBox, confirmed: boolean) => unknown) | undefined;
  private _label: Label | undefined;
  private _field: TextField | undefined;
  private _written = '';

  /** Begins to edit, as a tap does. */
  edit(): void {
    if (this._field || !this._label) return;
    this.openField(this._label);
    this.onBegin?.(this);
  }

  protected override onLoad(): void {
    const node = new Node('text');
    const align = node.addComponent(Align);
    align.left = align.right = MARGIN;
    this._label = node.addComponent(Label);
    this._label.overflow = 'clamp';
    this.node.addChild(node);
    this.settingsChanged();
  }

  protected override onEnable(): void {
    this.node.on('touchEnd', this.tap, this);
  }

  protected override onDisable(): void {
    this.node.off('touchEnd', this.tap, this);
    this.closeField();
  }

  protected override settingsChanged(): void {
    const label = this._label;
    if (!label) return;
    const { text, placeholder, kind, fontSize, color, placeholderColor } = this;
    label.text = kind === 'password' ? '•'.repeat([...text].length) : text;
    if (!text) label.text = placeholder;
    label.color = text ? color : placeholderColor;
    label.fontSize = fontSize;
    label.wrap = kind === 'multiline';
    label.verticalAlign = kind === 'multiline' ? 'top' : 'center';
    const align = label.getComponent(Align)!;
    align.top = align.bottom = kind === 'multiline' ? MARGIN : 0;
    // The system's field takes a text only when it opens: open a new one.
    if (!this._field || text === this._written) return;
    this.closeField();
    this.openField(label);
  }

  private tap(touch: Touch): void {
    if (this.interactable && !touch.isDrag) this.edit();
  }

  private openField(label: Label): void {
    const { text, kind, maxLength, color } = this;
    const { fontSize: size, face, bold, italic } = label;
    const place = () => label.node.worldBox;
    const field = engine.platform.edit({ text, kind, maxLength, color, place, font: { size, face, bold, italic } });
    field.onChange = written => this.write(written);
    field.onEnd = (written, confirmed) => {
      this.write(written);
      this.closeField();
      this.onEnd?.(this, confirmed);
    };
    this._field = field;
    this._written = text;
    label.node.opacity = 0;
  }

  private closeField(): void {
    this._field?.close();
    this._field = undefined;
    if (this._label) this._label.node.opacity = 255;
  }

  private write(text: string): void {
    if (text === this.text) return;
    this._written = text;
    this.text = text;
    this.onChange?.(this);
  }
}
