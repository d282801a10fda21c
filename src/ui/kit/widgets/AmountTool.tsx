import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { Label, prefab, Row, Sprite } from '#engine';
import type { MeskButton } from '../button/MeskButton';
import { SmallButton } from '../look/buttons';
import { SignButton } from '../look/SignButton';
import { UIBaseWindow } from '../UIBaseWindow';

export enum UseType {
  SUBTEN = 0,
  SUBONE = 1,
  ADDONE = 2,
  ADDMAX = 3,
}

export interface AmountData {
  /** What it starts with. */
  readonly currentAmount: number;
  readonly max: number;
  /** Called with the amount after each step. */
  readonly onClick?: (amount: number) => unknown;
}

/** Lets the player choose a number: ten or one less, one more, or as many as there can be. */
export class AmountTool extends UIBaseWindow {
  subTen!: MeskButton;
  subOne!: MeskButton;
  addOne!: MeskButton;
  addMax!: MeskButton;
  amount!: Label;
  private _currentAmount = -1;
  /** Up to this amount, the button for ten less is grey. */
  private _subTenGreyUpTo = 10;
  private _data: AmountData | undefined;

  get currentAmount(): number {
    return this._currentAmount;
  }

  setData(data: AmountData): void {
    // A panel that is drawn anew passes the amount that the player has chosen: that is no new beginning.
    if (data.currentAmount !== this._currentAmount) this._subTenGreyUpTo = 10;
    this._data = data;
    this._currentAmount = data.currentAmount;
    this.showAmount();
  }

  onClick_SubTen(): void {
    this.step(UseType.SUBTEN);
  }
  onClick_SubOne(): void {
    this.step(UseType.SUBONE);
  }
  onClick_AddOne(): void {
    this.step(UseType.ADDONE);
  }
  onClick_AddMax(): void {
    this.step(UseType.ADDMAX);
  }

  /** Changes the amount. One more or less needs no limit here: at the limits its button is grey and takes no taps. */
  private step(type: UseType): void {
    const { _data: data, _currentAmount: amount } = this;
    if (!data) return;
    this._currentAmount = {
      [UseType.SUBTEN]: Math.max(amount - 10, 1),
      [UseType.SUBONE]: amount - 1,
      [UseType.ADDONE]: amount + 1,
      [UseType.ADDMAX]: data.max,
    }[type];
    this._subTenGreyUpTo = 1;
    this.showAmount();
    data.onClick?.(this._currentAmount);
  }

  private showAmount(): void {
    const { _currentAmount: amount, _data: data } = this;
    this.amount.text = String(amount);
    this.subTen.grayscale = amount <= this._subTenGreyUpTo;
    this.subOne.grayscale = amount <= 1;
    this.addOne.grayscale = this.addMax.grayscale = amount >= data!.max;
  }
}

export const amountTool = prefab(AmountTool, f => (
  <Row gap={space.small} justify="center">
    <SmallButton bind={f.subTen} name="SubTen" text="-10" width={92} />
    <SignButton bind={f.subOne} name="SubOne" sign="minus" />
    <Sprite path={piece.control.input} width={120} height={50}>
      <Label bind={f.amount} fontSize={textSize.body} bold={true} color={color.ink} />
    </Sprite>
    <SignButton bind={f.addOne} name="AddOne" sign="plus" />
    <SmallButton bind={f.addMax} name="AddMax" text="#common.max" width={92} />
  </Row>
));
