import { color, space, textSize } from '#art/theme';
import type { ItemIconParamsInfo } from '#config/values';
import { Locale } from '#core/text/Locale';
import { loadImgText } from '#core/text/loadImgText';
import { UIRoot } from '#core/UIRoot';
import { Fill, type Label, Nested, type Node, prefab, RichText, Row } from '#engine';
import type { EUILayers } from '#enums';
import type { MeskButton } from '../button';
import { PrimaryButton, SecondaryButton } from '../look/buttons';
import { Shade, Sheet } from '../look/Sheet';
import { Text } from '../look/Text';
import { type ToggelComp, toggelComp } from '../tab/ToggelComp';
import { UIBasePanel } from '../UIBasePanel';
import { addItemIcons } from '../widgets/addItemIcons';
import { closeWithTween } from './closeWithTween';

export interface ConfirmOptions {
  title?: string;
  /** Pictures stand in it as "#img#" path "#img_end#". */
  content?: string;
  /** A text with marks, in place of `content`. */
  richContent?: string;
  /** A second, smaller text. */
  extraContent?: string;
  costList?: readonly ItemIconParamsInfo[];
  okBtnStr?: string;
  cancelBtnStr?: string;
  hideCancel?: boolean;
  hideClose?: boolean;
  /** The OK button leaves the dialog open. */
  notAutoClose?: boolean;
  /** To learn how the dialog ended in any case, pass the same function as all three. */
  onOK?: () => unknown;
  onCancel?: () => unknown;
  onClose?: () => unknown;
  /** A check mark that stops the question until the next login. */
  loginStateChange?: { getLoginState(): boolean; setLoginState(isOn: boolean): unknown };
}

/** Characters that fit into one line. */
const LONG_LINE = 24;
const PICTURE = /#img#.*?#img_end#/g;

/** Asks the player: `ConfirmWindow.open({ content, onOK })`. */
export class ConfirmWindow extends UIBasePanel {
  okButton!: MeskButton;
  cancelButton!: MeskButton;
  closeBtn!: Node;
  titleLabel!: Label;
  contentText!: RichText;
  extraLabel!: Label;
  costs!: Node;
  reminder!: ToggelComp;
  private _options: ConfirmOptions = {};

  /** Without a layer it lies above all windows and tips. */
  static open(options: ConfirmOptions, layer?: EUILayers): ConfirmWindow {
    const window = confirmWindow.make();
    window.init(options);
    const { instance } = UIRoot;
    const parent = layer === undefined ? instance.tipsUILayer : instance.getLayerNode(layer);
    parent.addChild(window.node);
    return window;
  }

  /** The guide points at it. */
  get okBtn(): Node {
    return this.okButton.node;
  }

  init(options: ConfirmOptions): void {
    this._options = options;
    const { content = '', richContent, extraContent = '', costList = [], loginStateChange } = options;
    this.titleLabel.text = options.title ?? Locale('common.titleTips');
    // Without a title there is no board to write it on.
    this.titleLabel.node.parent!.active = this.titleLabel.text !== '';
    if (richContent) this.contentText.text = richContent;
    else loadImgText(this.contentText, content);
    // Paragraphs of several lines are hard to read when they are centred.
    this.contentText.align = content.split('\n').some(line => line.replace(PICTURE, '').length > LONG_LINE)
      ? 'left'
      : 'center';
    this.extraLabel.text = extraContent;
    this.extraLabel.node.active = extraContent !== '';
    this.costs.active = costList.length > 0;
    if (costList.length > 0) addItemIcons(this.costs, costList);
    this.okButton.buttonText!.text = options.okBtnStr ?? Locale('common.ok');
    this.cancelButton.buttonText!.text = options.cancelBtnStr ?? Locale('common.cancel');
    this.cancelButton.node.active = !options.hideCancel;
    this.closeBtn.active = !options.hideClose;
    this.reminder.node.active = loginStateChange !== undefined;
    if (loginStateChange) this.showReminder(loginStateChange);
  }

  onClick_BtnOK(): void {
    const { onOK, notAutoClose } = this._options;
    onOK?.();
    if (!notAutoClose) this.close();
  }

  onClick_BtnCancel(): void {
    this._options.onCancel?.();
    this.close();
  }

  onClick_BtnClose(): void {
    this._options.onClose?.();
    this.close();
  }

  private showReminder({ getLoginState, setLoginState }: NonNullable<ConfirmOptions['loginStateChange']>): void {
    const { reminder } = this;
    const flip = () => setLoginState(reminder.selectedState);
    reminder.setState(Locale('confirm.noReminder'), getLoginState(), flip);
  }

  private close(): void {
    closeWithTween(this.node);
  }
}

export const confirmWindow = prefab(ConfirmWindow, f => (
  <Fill>
    <Shade />
    <Sheet bindTitle={f.titleLabel} bindClose={f.closeBtn}>
      <RichText bind={f.contentText} fontSize={textSize.body} color={color.ink} align="center" />
      <Text bind={f.extraLabel} size="small" tone="soft" align="center" />
      <Row bindNode={f.costs} gap={space.small} justify="center" />
      <Row justify="center">
        <Nested of={toggelComp} bind={f.reminder} />
      </Row>
      <Row gap={space.large} justify="center">
        <SecondaryButton bind={f.cancelButton} name="BtnCancel" />
        <PrimaryButton bind={f.okButton} name="BtnOK" />
      </Row>
    </Sheet>
  </Fill>
));
